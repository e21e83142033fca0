/*
 * Lists the splash flow's pages: the splash page is imported directly, as it must be there at
 * once, while the modals load when needed.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { SplashPage } from './splash-page.tsx';

/**
 * A type-only import, which pulls no modal code into the first bundle.
 */
type Modals = typeof import('./splash-modals.tsx');

/**
 * Wraps a named export as the default one. The modals share one module, so loading the first
 * brings the others along, and a name that isn't exported there fails to compile.
 */
const modal =
  <Name extends keyof Modals>(name: Name) =>
  async () => ({
    default: (await import('./splash-modals.tsx'))[name],
  });

export const splashRoutes = {
  splash: appRoute('SplashRoute', SplashPage),
  installError: appModalRoute('InstallApkErrorModalRoute', lazy(modal('InstallApkErrorModalPage'))),
  insufficientStorage: appModalRoute(
    'InsufficientStorageApkModalRoute',
    lazy(modal('InsufficientStorageApkModalPage')),
  ),
  error: appModalRoute('SplashErrorModalRoute', lazy(modal('SplashErrorModalPage'))),
  forceUpdate: appModalRoute('ForceUpdateModalRoute', lazy(modal('ForceUpdateModalPage'))),
  softUpdate: appModalRoute('SoftUpdateModalRoute', lazy(modal('SoftUpdateModalPage'))),
  versionSelect: appModalRoute(
    'ApkVersionSelectModalRoute',
    lazy(() => import('./apk-version-select-modal-page.tsx')),
  ),
  notifications: appModalRoute(
    'NotificationPermissionModalRoute',
    lazy(modal('NotificationPermissionModalPage')),
  ),
};
