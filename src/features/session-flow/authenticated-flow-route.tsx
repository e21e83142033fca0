import { appRoute } from '#core/routing/app-route.ts';
import { FlowOutlet } from '#core/routing/flow-outlet.tsx';
import { fade } from '#core/routing/route-transition.ts';
import { chooseServerFlowRoute } from '#features/choose-server/choose-server-routes.ts';
import { mainFlowRoute } from '#features/main-flow/main-flow-route.ts';

/** Everything that needs an account. */
export const authenticatedFlowRoute = appRoute('AuthenticatedFlowRouteWrapper', FlowOutlet, {
  trackInAnalytics: false,
  transition: fade(100),
  routes: [{ ...mainFlowRoute, initial: true }, chooseServerFlowRoute],
});
