import { appRoute } from '#core/routing/app-route.ts';
import { fade } from '#core/routing/route-transition.ts';
import { MainFlowPage } from './main-flow-page.tsx';
import { mainFlowRoutes } from './main-flow-routes.ts';

export const mainFlowRoute = appRoute('MainFlowRouteWrapper', MainFlowPage, {
  trackInAnalytics: false,
  transition: fade(900),
  routes: mainFlowRoutes,
});
