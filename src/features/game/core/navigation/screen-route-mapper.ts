/*
 * Ties each screen id to a route name and to the options of its route. `screenRoutes` is the one
 * table behind both directions: an address becomes a name for the router, and a name is searched
 * back to its id. `screenRoute` builds the route from the same row, so the name that navigation
 * asks for and the name that is registered stay equal. `withEveryScreen` then adds a notice page
 * for the ids whose names are not among the given routes.
 */
import { type AppRoute, appRoute, type RouteOptions } from '#core/routing/app-route.ts';
import { type LazyPage, lazy, type Page } from '#core/routing/lazy-page.ts';
import { fade, modalFade, passThrough } from '#core/routing/route-transition.ts';
import type { ScreenAddress } from './screen-address.ts';
import { type ScreenId, screenIds } from './screen-id.ts';

const overGame = { isStackScreen: true, opaque: false, transition: fade(100) };
/**
 * The later key wins in a spread, so a modal keeps the rest of `overGame` and changes the
 * transition alone.
 */
const modal = { ...overGame, transition: modalFade() };
const flow = { isStackScreen: true, trackInAnalytics: false, transition: fade(100) };
const pausingFlow = { ...flow, pausesGameClient: true };
const flowOverGame = { ...flow, opaque: false };

/**
 * `Record` over `ScreenId` makes an id without a row a compile error. The names must differ from
 * each other, since a name is searched back to the first id that has it.
 */
const screenRoutes: Readonly<Record<ScreenId, readonly [name: string, options: RouteOptions]>> = {
  hud: ['MainHudRoute', { opaque: false, transition: fade(100) }],
  shop: ['ShopRootRouteWrapper', pausingFlow],
  casinoWheel: ['CasinoWheelFlowRouteWrapper', pausingFlow],
  casinoDice: ['CasinoDiceFlowRouteWrapper', flow],
  casinoBlackjack: ['CasinoBlackjackFlowRouteWrapper', pausingFlow],
  casinoSlots: ['SlotsFlowRouteWrapper', pausingFlow],
  casinoChipsBuy: ['ChipsPurchaseModalRoute', modal],
  casinoChipsSell: ['ChipsSellModalRoute', modal],
  styling: ['StylingCenterRouteWrapper', flowOverGame],
  tire: ['TireServiceRouteWrapper', flowOverGame],
  dealer: ['CarDealerRouteWrapper', flowOverGame],
  spawnSelect: ['SpawnSelectRoute', { ...overGame, transition: fade(500) }],
  camera: ['CameraEditorRoute', overGame],
  map: ['MapOverlayRoute', overGame],
  velnoPass: ['VelnoPassRootRouteWrapper', pausingFlow],
  velnoPassSubscriptions: ['VelnoPassSubscriptionsStandaloneRouteWrapper', pausingFlow],
  halloweenHub: ['HalloweenHubRootRouteWrapper', pausingFlow],
  halloweenShop: ['HalloweenShopRootRouteWrapper', pausingFlow],
  players: ['PlayerListModalRoute', modal],
  actions: ['ActionsMenuRoute', overGame],
  phone: ['MenuPhoneRoute', { opaque: false, transition: passThrough(453) }],
  binder: ['BinderModalRoute', modal],
};

/** A screen reads its address from the navigation, so its route is no more than a name. */
export const ScreenRouteMapper = {
  toRoute: ({ screenId }: ScreenAddress) => ({ name: screenRoutes[screenId][0] }),

  screenIdOfRouteName: (name: string): ScreenId | undefined =>
    screenIds.find((id) => screenRoutes[id][0] === name),
};

/** Gives a screen of the stack its page, and what can be opened in it when it is a flow. */
export function screenRoute<P>(
  id: ScreenId,
  page: Page<P> | LazyPage<P>,
  routes?: RouteOptions['routes'],
) {
  const [name, options] = screenRoutes[id];
  return appRoute(name, page, { ...options, routes });
}

/**
 * One lazy page serves all the ids that are filled in, and each route still takes its name and
 * options from its own row.
 */
const unavailable = lazy(() => import('./unavailable-screen-page.tsx'));

/** The client may open any screen: one that no feature brings says so, and lets the player out. */
export const withEveryScreen = (routes: readonly AppRoute[]): AppRoute[] => [
  ...routes,
  ...screenIds
    .map((id) => screenRoute(id, unavailable))
    .filter(({ name }) => !routes.some((route) => route.name === name)),
];
