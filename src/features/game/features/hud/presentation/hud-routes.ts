/*
 * Declares the pages that can stand over the running game, as a table of names, lazily loaded
 * pages and options. Shared option sets are spread into each entry, and a later key wins over an
 * earlier one, so the order within an entry matters. The main HUD is also exported by itself, for
 * code that has to refer to that one route.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade, passThrough } from '#core/routing/route-transition.ts';

/** Stands in for the screens whose features come later. */
const unbuilt = lazy(() => import('./unbuilt-screen-page.tsx'));

/**
 * The base for the screens of the stack. SpawnSelectRoute spreads it first and then sets its own
 * transition, so it fades with 500 instead of 100.
 */
const stackScreen = { isStackScreen: true, transition: fade(100) };
/**
 * Takes over the stack flag and the fade, and turns analytics tracking off for the wrapper route.
 */
const flow = { ...stackScreen, trackInAnalytics: false };
/**
 * For pages that leave what is under them in view.
 */
const seeThrough = { opaque: false };
/**
 * Combined with flow below, and in no entry with seeThrough: a page that pauses the client isn't
 * declared see-through.
 */
const pauses = { pausesGameClient: true };

/**
 * Carries no isStackScreen, unlike the screens that open above it.
 */
export const mainHudRoute = appRoute(
  'MainHudRoute',
  lazy(() => import('./main-hud-page.tsx')),
  { ...seeThrough, transition: fade(100) },
);

/** Every page that can stand over the running game. */
export const hudRoutes = [
  mainHudRoute,
  appRoute('CameraEditorRoute', unbuilt, { ...stackScreen, ...seeThrough }),
  appRoute('SpawnSelectRoute', unbuilt, { ...stackScreen, ...seeThrough, transition: fade(500) }),
  appRoute('TireServiceRouteWrapper', unbuilt, { ...flow, ...seeThrough }),
  appRoute('StylingCenterRouteWrapper', unbuilt, { ...flow, ...seeThrough }),
  appRoute('ShopRootRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('VelnoPassRootRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('HalloweenHubRootRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('HalloweenShopRootRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('CasinoWheelFlowRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('CasinoDiceFlowRouteWrapper', unbuilt, flow),
  appRoute('CasinoBlackjackFlowRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('SlotsFlowRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('CarDealerRouteWrapper', unbuilt, { ...flow, ...seeThrough }),
  appRoute('VelnoPassSubscriptionsStandaloneRouteWrapper', unbuilt, { ...flow, ...pauses }),
  appRoute('ActionsMenuRoute', unbuilt, { ...stackScreen, ...seeThrough }),
  appRoute('MenuPhoneRoute', unbuilt, { ...seeThrough, transition: passThrough(453) }),
  appRoute('MapOverlayRoute', unbuilt, { ...stackScreen, ...seeThrough }),
  appModalRoute('PlayerListModalRoute', unbuilt, { isStackScreen: true }),
  appModalRoute('BinderModalRoute', unbuilt, { isStackScreen: true }),
  appModalRoute('ChipsPurchaseModalRoute', unbuilt, { isStackScreen: true }),
  appModalRoute('ChipsSellModalRoute', unbuilt, { isStackScreen: true }),
  appModalRoute(
    'FileIntegrityErrorModalRoute',
    lazy(
      () => import('#game/features/file-check/presentation/file-integrity-error-modal-page.tsx'),
    ),
  ),
];
