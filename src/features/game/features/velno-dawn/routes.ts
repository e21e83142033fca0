import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

/** Pushed over the shop. */
export const velnoDawnRoutes = {
  info: appModalRoute(
    'VelnoDawnInfoModalRoute',
    lazy(() => import('./presentation/velno-dawn-info-modal-page.tsx')),
  ),
  purchase: appModalRoute(
    'VelnoDawnPurchaseModalRoute',
    lazy(() => import('./presentation/velno-dawn-purchase-modal-page.tsx')),
  ),
};
