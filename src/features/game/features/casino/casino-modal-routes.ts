/*
 * Pairs short keys with the casino's modal routes. A page module is imported when the function
 * given to lazy runs, so importing this map does not by itself load the pages.
 */
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const casinoModalRoutes = {
  exitConfirm: appModalRoute(
    'CasinoExitConfirmModalRoute',
    lazy(() => import('./core/presentation/casino-exit-confirm-modal-page.tsx')),
  ),
  rewardReveal: appModalRoute(
    'CasinoRewardRevealRoute',
    lazy(() => import('./core/presentation/casino-reward-reveal-page.tsx')),
  ),
  blackjackRules: appModalRoute(
    'BlackjackRulesModalRoute',
    lazy(() => import('./blackjack/presentation/blackjack-rules-modal-page.tsx')),
  ),
  wheelInfo: appModalRoute(
    'CasinoWheelInfoModalRoute',
    lazy(() => import('./wheel/presentation/casino-wheel-info-modal-page.tsx')),
  ),
};
