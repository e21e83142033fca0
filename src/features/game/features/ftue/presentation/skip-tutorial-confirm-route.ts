import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { modalFade } from '#core/routing/route-transition.ts';

/** Answers true when the player wants to skip: then call `FtueCubit.onSkipTutorialConfirmed`. */
export const skipTutorialConfirmRoute = appRoute(
  'SkipTutorialConfirmModalRoute',
  lazy(() => import('./skip-tutorial-confirm-modal-page.tsx')),
  { opaque: false, transition: modalFade(250) },
);
