import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

/** Pushed over the shop. */
export const ftubAccessoryPopupRoute = appModalRoute(
  'FtubAccessoryPopupRoute',
  lazy(() => import('./presentation/ftub-accessory-popup-page.tsx')),
);
