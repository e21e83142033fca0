import { sessionFlowRoute } from '#features/session-flow/session-flow-route.ts';
import { splashFlowRoute } from '#features/splash/splash-flow-route.ts';

/** The root of the route tree; each flow lists what can be opened in it. */
export const rootRoutes = {
  splash: splashFlowRoute,
  session: sessionFlowRoute,
};
