/*
 * Loads the page and its installer side by side, but hands the page over only after
 * `installMainFlow` has finished, because rendering it earlier would ask for classes not yet
 * registered.
 */
import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';
import { mainFlowRoutes } from './main-flow-routes.ts';

const page = lazy(async () => {
  const [{ MainFlowPage }, { installMainFlow }] = await Promise.all([
    import('./main-flow-page.tsx'),
    import('./install-main-flow.ts'),
  ]);
  await installMainFlow();
  return { default: MainFlowPage };
});

export const mainFlowRoute = appRoute('MainFlowRouteWrapper', page, {
  trackInAnalytics: false,
  transition: fade(900),
  routes: mainFlowRoutes,
});
