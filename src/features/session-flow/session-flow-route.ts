/*
 * Declares the parent route of the signed-out and signed-in flows, which fades between pages and
 * is itself left out of analytics.
 */
import { appRoute } from '#core/routing/app-route.ts';
import { fade } from '#core/routing/route-transition.ts';
import { authFlowRoute } from '#features/auth/auth-flow-route.ts';
import { authenticatedFlowRoute } from './authenticated-flow-route.tsx';
import { SessionFlowPage } from './session-flow-page.tsx';

export const sessionFlowRoute = appRoute('SessionFlowRouteWrapper', SessionFlowPage, {
  trackInAnalytics: false,
  transition: fade(100),
  routes: [authFlowRoute, authenticatedFlowRoute],
});
