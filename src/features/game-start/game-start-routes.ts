import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';

/** The page of each phase. */
export const gameStartRoutes = {
  introVideo: appRoute(
    'IntroVideoRoute',
    lazy(() => import('./intro-video-page.tsx')),
  ),
  tutorialOffer: appRoute(
    'TutorialOfferRoute',
    lazy(() => import('./tutorial-offer-page.tsx')),
  ),
  prepareTutorial: appRoute(
    'HardTutorialPrepareRouteWrapper',
    lazy(() => import('./hard-tutorial/hard-tutorial-prepare-page-wrapper.tsx')),
    { trackInAnalytics: false, transition: fade(300) },
  ),
};
