/*
 * Declares the splash flow as the application's initial route, untracked in analytics, with its
 * pages and modals nested under it.
 */
import { appRoute } from '#core/routing/app-route.ts';
import { zoomPage } from '#core/routing/route-transition.ts';
import { SplashFlowPage } from './presentation/splash-flow-page.tsx';
import { splashRoutes } from './presentation/splash-routes.ts';

export const splashFlowRoute = appRoute('SplashRouteWrapper', SplashFlowPage, {
  initial: true,
  trackInAnalytics: false,
  transition: zoomPage(300),
  routes: splashRoutes,
});
