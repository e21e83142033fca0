import { appRoute } from '#core/routing/app-route.ts';
import { fade } from '#core/routing/route-transition.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { mainFlowRoute } from '#features/main-flow/main-flow-route.ts';

function AuthenticatedFlowPage() {
  return <RouterOutlet router={useNestedRouter()} />;
}

/** Everything that needs an account. */
export const authenticatedFlowRoute = appRoute(
  'AuthenticatedFlowRouteWrapper',
  AuthenticatedFlowPage,
  {
    trackInAnalytics: false,
    transition: fade(100),
    routes: [{ ...mainFlowRoute, initial: true }],
  },
);
