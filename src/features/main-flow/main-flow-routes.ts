import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade, zoomPage } from '#core/routing/route-transition.ts';
import { MainPage } from '#features/main/main-page.tsx';

export const mainFlowRoutes = {
  // The first screen does not wait for code of its own.
  main: appRoute('MainRoute', MainPage, { transition: zoomPage(300) }),
  mainError: appModalRoute(
    'MainErrorModalRoute',
    lazy(() => import('#features/main/main-error-modal-page.tsx')),
  ),
  download: appRoute(
    'DownloadRoute',
    lazy(() => import('#features/game-loading/game-loading-page.tsx')),
    { transition: fade(300) },
  ),
  game: appRoute(
    'GameRouteWrapper',
    lazy(() => import('#game/core/host/game-page.tsx')),
    { opaque: false, trackInAnalytics: false, transition: fade(300) },
  ),
};
