/*
 * Lists the pages that `MainFlow` stacks, each with its own code loaded on demand and, except for
 * the game, its own nested routes. Character creation needs no page of its own and uses
 * `FlowOutlet` directly. The game page is not opaque, so what lies beneath it can stay visible.
 */
import { appRoute } from '#core/routing/app-route.ts';
import { FlowOutlet } from '#core/routing/flow-outlet.tsx';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade, zoomPage } from '#core/routing/route-transition.ts';
import { createCharacterRoutes } from '#features/create-character/create-character-routes.ts';
import { downloadRoutes } from '#features/download-game-files/download-routes.ts';
import { gameStartRoutes } from '#features/game-start/game-start-routes.ts';
import { mainRoutes } from '#features/main/main-routes.ts';

/**
 * The keys `loading`, `game` and `createCharacter` have to match the values of `NavigationStep`,
 * because `MainFlow` finds the page with `routes[step]`.
 */
export const mainFlowRoutes = {
  main: appRoute(
    'MainRouteWrapper',
    lazy(() => import('#features/main/main-page-wrapper.tsx')),
    {
      trackInAnalytics: false,
      transition: zoomPage(300),
      routes: mainRoutes,
    },
  ),
  loading: appRoute(
    'DownloadRouteWrapper',
    lazy(() => import('#features/download-game-files/download-page-wrapper.tsx')),
    { trackInAnalytics: false, transition: fade(300), routes: downloadRoutes },
  ),
  gameStart: appRoute(
    'GameStartRouteWrapper',
    lazy(() => import('#features/game-start/game-start-page-wrapper.tsx')),
    { trackInAnalytics: false, transition: fade(300), routes: gameStartRoutes },
  ),
  createCharacter: appRoute('CreateCharacterRouteWrapper', FlowOutlet, {
    trackInAnalytics: false,
    transition: zoomPage(300),
    routes: createCharacterRoutes,
  }),
  game: appRoute(
    'GameRouteWrapper',
    lazy(() => import('#game/core/host/game-page.tsx')),
    { opaque: false, trackInAnalytics: false, transition: fade(300) },
  ),
};
