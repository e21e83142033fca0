/*
 * Declares the feature's page and its error modal as routes, each with a component that is
 * imported on demand.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const createCharacterRoutes = {
  page: appRoute(
    'CreateCharacterRoute',
    lazy(() => import('./create-character-page.tsx')),
    { initial: true },
  ),
  error: appModalRoute(
    'CreateCharacterErrorModalRoute',
    lazy(() => import('#shared/pages/error-modal-page.tsx')),
  ),
};
