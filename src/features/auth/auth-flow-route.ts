import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { zoomPage } from '#core/routing/route-transition.ts';

/** Its pages come with its code: a player who is signed in never loads them. */
export const authFlowRoute = appRoute(
  'AuthRouteWrapper',
  lazy(() => import('./presentation/auth-flow-page.tsx')),
  { trackInAnalytics: false, transition: zoomPage(300) },
);
