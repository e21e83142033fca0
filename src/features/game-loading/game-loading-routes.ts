/*
 * Ties the loading page and its error modal to routes, each importing its page through `lazy`.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const gameLoadingRoutes = {
  page: appRoute(
    'DownloadRoute',
    lazy(() => import('./game-loading-page.tsx')),
  ),
  error: appModalRoute(
    'DownloadErrorModalRoute',
    lazy(() => import('./game-loading-error-modal-page.tsx')),
  ),
};
