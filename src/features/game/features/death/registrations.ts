/*
 * Plugs the death feature into the game: it registers the service, interactor and cubit, declares
 * four lazily loaded pages and maps the cubit's state to the game status. The interactor is a
 * singleton, so everything that asks for it shares one phase. It is also listed as an overlay
 * owner, which is why it implements `resetOverlay`.
 */
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { DeathService } from './data/death-service.ts';
import { DeathInteractor } from './domain/death-interactor.ts';
import { DeathScreenCubit } from './presentation/death-screen-cubit.ts';

/**
 * Not opaque, so that the game stays visible beneath the two full pages. The popups are modal
 * routes and do not use this.
 */
const overGame = { opaque: false, transition: fade(100) };

/**
 * The status receives just the kind of the phase, not its price or times; pages that need those
 * read `DeathScreenCubit`.
 */
export const death: GameFeature = {
  register(it) {
    it.singleton(DeathService, [PlayerClient]);
    // The dependency lists here follow the order of the constructor parameters, so a change to a
    // constructor has to be repeated in its list.
    it.singleton(DeathInteractor, [DeathService, PlayerCurrencyInteractor, GameLaunchInteractor]);
    // The cubit can be built anew without losing the phase or the tutorial flag, since both come
    // from the interactor's streams; only the insufficient funds flag starts afresh.
    it.factory(DeathScreenCubit, [
      DeathInteractor,
      PlayerCurrencyInteractor,
      GameNavigationInteractor,
      CommandService,
    ]);
  },
  routes: [
    appRoute(
      'DeathScreenRoute',
      lazy(() => import('./presentation/death-screen-page.tsx')),
      overGame,
    ),
    appRoute(
      'DeathUnconsciousRoute',
      lazy(() => import('./presentation/death-unconscious-page.tsx')),
      overGame,
    ),
    appModalRoute(
      'DeathInfoPopupRoute',
      lazy(() => import('./presentation/death-info-popup-page.tsx')),
    ),
    appModalRoute(
      'DeathInsufficientFundsRoute',
      lazy(() => import('./presentation/death-insufficient-funds-page.tsx')),
    ),
  ],
  blocs: [DeathScreenCubit],
  status: [
    statusOf(DeathScreenCubit, ({ phase, isTutorialVisible, isInsufficientFundsVisible }) => ({
      death: phase && { kind: phase.kind },
      isDeathInfoVisible: isTutorialVisible,
      isInsufficientFundsVisible,
    })),
  ],
  overlayOwners: [{ place: 6, owner: DeathInteractor }],
};
