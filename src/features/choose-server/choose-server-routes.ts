/*
 * Declares the server choice as a flow with its page and an error modal. The page imports this
 * module for the error route, so loading the page by dynamic import also keeps the two from
 * importing each other statically.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { FlowOutlet } from '#core/routing/flow-outlet.tsx';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';

/**
 * Declared before the flow because the flow's routes array reads it as soon as the module runs.
 */
export const chooseServerErrorRoute = appModalRoute(
  'ChooseServerErrorModalRoute',
  lazy(() => import('#shared/pages/error-modal-page.tsx')),
);

export const chooseServerFlowRoute = appRoute('ChooseServerRouteWrapper', FlowOutlet, {
  trackInAnalytics: false,
  opensByLink: true,
  transition: fade(200),
  routes: [
    appRoute(
      'ChooseServerRoute',
      lazy(() => import('./choose-server-page.tsx')),
      { initial: true },
    ),
    chooseServerErrorRoute,
  ],
});
