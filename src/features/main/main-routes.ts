/*
 * Maps three names to pages loaded by dynamic import, so a page's module is fetched when needed;
 * the last two open as modals.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const mainRoutes = {
  page: appRoute(
    'MainRoute',
    lazy(() => import('./main-page.tsx')),
  ),
  error: appModalRoute(
    'MainErrorModalRoute',
    lazy(() => import('./main-error-modal-page.tsx')),
  ),
  accessDenied: appModalRoute(
    'GameAccessDeniedModalRoute',
    lazy(() => import('./game-access-denied-modal-page.tsx')),
  ),
};
