/*
 * Declares the routes of the cases' pages, one full page and two modals, whose code is imported
 * lazily so that it stays out of the initial load.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const shopCasesRoute = appRoute(
  'ShopCasesRoute',
  lazy(() => import('./presentation/page/shop-cases-page.tsx')),
);

export const caseDropRateRoute = appModalRoute(
  'CaseDropRateRoute',
  lazy(() => import('./presentation/page/case-drop-rate-page.tsx')),
);

export const casesHelpRoute = appModalRoute(
  'CasesHelpModalRoute',
  lazy(() => import('./presentation/page/cases-help-modal-page.tsx')),
);
