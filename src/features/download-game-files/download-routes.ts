import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const downloadRoutes = {
  page: appRoute(
    'DownloadRoute',
    lazy(() => import('./download-page.tsx')),
  ),
  error: appModalRoute(
    'DownloadErrorModalRoute',
    lazy(() => import('./download-error-modal-page.tsx')),
  ),
  insufficientStorage: appModalRoute(
    'InsufficientStorageModalRoute',
    lazy(() => import('./insufficient-storage-modal-page.tsx')),
  ),
};
