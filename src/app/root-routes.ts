import { appRoute } from '#core/routing/app-route.ts';
import { zoomPage } from '#core/routing/route-transition.ts';
import { mainFlowRoute } from '#features/main-flow/main-flow-route.ts';
import { SplashPage } from '#features/splash/splash-page.tsx';

/** The root of the route tree; each flow lists what can be opened in it. */
export const rootRoutes = {
  splash: appRoute('SplashRoute', SplashPage, { initial: true, transition: zoomPage(300) }),
  mainFlow: mainFlowRoute,
};
