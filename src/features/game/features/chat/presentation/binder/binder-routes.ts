import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

/** What the binder opens on top of itself. */
export const binderRoutes = {
  message: appModalRoute(
    'BinderMessageModalRoute',
    lazy(() => import('./binder-message-modal-page.tsx')),
  ),
  colorPicker: appModalRoute(
    'BinderColorPickerModalRoute',
    lazy(() => import('./binder-color-picker-modal-page.tsx')),
  ),
};
