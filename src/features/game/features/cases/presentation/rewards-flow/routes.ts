import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

/** Modals of the shop, whose state holders their pages read. */
export const rewardsFlowRoutes = {
  sprayConfirmation: appModalRoute(
    'SprayConfirmationRoute',
    lazy(() => import('./spray-confirmation-page.tsx')),
  ),
  specialCaseReceived: appModalRoute(
    'SpecialCaseReceivedRoute',
    lazy(() => import('./special-case-received-page.tsx')),
  ),
  flow: appModalRoute(
    'CaseRewardsFlowWrapperRoute',
    lazy(() => import('./case-rewards-flow-wrapper-page.tsx')),
  ),
};
