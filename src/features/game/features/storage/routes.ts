/*
 * Defines the routes of the storage page and of its dusting confirmation, a modal, each importing
 * its page on demand.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const shopStorageRoute = appRoute(
  'ShopStorageRoute',
  lazy(() => import('./presentation/shop-storage-page.tsx')),
);

export const dustConfirmationRoute = appModalRoute(
  'StorageDustConfirmationRoute',
  lazy(() => import('./presentation/storage-dust-confirmation-page.tsx')),
);
