/*
 * Registers the classes of the casino for injection and declares its screens. Each entry names a
 * class and what its constructor takes, in the constructor's order. The interactors that receive
 * the client's data are shared, while the cubits are built by factories for the screens that ask.
 * The pages load lazily, so their code is fetched only when a screen is opened.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { GameObjectContentDatasource } from '#game/core/omp-content/game-object-content-datasource.ts';
import { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import { PlayerService } from '#game/core/player/player-service.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { CasinoBlackjackInteractor } from './blackjack/domain/casino-blackjack-interactor.ts';
import { CasinoBlackjackCubit } from './blackjack/presentation/casino-blackjack-cubit.ts';
import { casinoModalRoutes } from './casino-modal-routes.ts';
import { ChipsExchangeInteractor } from './chips-exchange/domain/chips-exchange-interactor.ts';
import {
  ChipsPurchaseCubit,
  ChipsSellCubit,
} from './chips-exchange/presentation/chips-exchange-cubits.ts';
import { CasinoAnalyticsInteractor } from './core/domain/casino-analytics-interactor.ts';
import { CasinoBalanceGateInteractor } from './core/domain/casino-balance-gate-interactor.ts';
import { CasinoChipsInteractor } from './core/domain/casino-chips-interactor.ts';
import {
  CasinoChipsBalanceCubit,
  CasinoRealBalanceCubit,
} from './core/presentation/balance-cubits.ts';
import { casinoFlow } from './core/presentation/casino-flow.tsx';
import { CasinoDiceInteractor } from './dice/domain/casino-dice-interactor.ts';
import { CasinoDiceCubit } from './dice/presentation/casino-dice-cubit.ts';
import { SlotsInteractor } from './slots/domain/slots-interactor.ts';
import { SlotsCubit } from './slots/presentation/slots-cubit.ts';
import { CasinoWheelRepository } from './wheel/data/casino-wheel-repository.ts';
import { CasinoWheelInteractor } from './wheel/domain/casino-wheel-interactor.ts';
import { CasinoWheelCubit } from './wheel/presentation/casino-wheel-cubit.ts';

/**
 * Modal routes that several games share: the exit confirmation belongs to all four game flows, the
 * reward to slots and wheel.
 */
const { exitConfirm, rewardReveal, blackjackRules, wheelInfo } = casinoModalRoutes;
/**
 * Marks the page that a game's flow starts with; the modals beside it don't carry it.
 */
const initial = { initial: true };

/**
 * The screen names are looked up elsewhere as plain strings. The dice cubit pushes casinoChipsBuy,
 * and the slots interactor compares a dismissed screen with casinoSlots, so a rename has to reach
 * those places too. Each game's routes are wrapped in casinoFlow with its cubit, while the two
 * chip screens stand alone.
 */
export const casino: GameFeature = {
  register(it) {
    // Shared, so that all games and the balance displays follow the same chips.
    it.singleton(CasinoChipsInteractor, [PlayerCurrencyInteractor]);
    // Takes no dependencies, but must be one instance: the balance cubits and the cubits of slots
    // and wheel meet in it.
    it.singleton(CasinoBalanceGateInteractor);
    // A factory, so the slots and wheel cubits don't share one.
    it.factory(CasinoAnalyticsInteractor, [
      AnalyticsInteractor,
      PlayerService,
      CasinoChipsInteractor,
    ]);
    it.factory(CasinoRealBalanceCubit, [PlayerInfoInteractor, CasinoBalanceGateInteractor]);
    it.factory(CasinoChipsBalanceCubit, [CasinoChipsInteractor, CasinoBalanceGateInteractor]);

    // Needs only the client, as the dice interactor does; slots and wheel are also given the
    // navigation.
    it.singleton(CasinoBlackjackInteractor, [PlayerClient]);
    it.factory(CasinoBlackjackCubit, [
      CasinoBlackjackInteractor,
      CasinoChipsInteractor,
      SoundInteractor,
    ]);

    // Has to be a singleton: the wrapper pushes the client's data into the instance it resolves,
    // and the cubit reads the streams of its own. With a factory these would be two objects, and
    // the screen would stay without data.
    it.singleton(CasinoDiceInteractor, [PlayerClient]);
    // Unlike blackjack's cubit it takes the navigation, which it needs to open the chip purchase
    // when the player can't afford a bet.
    it.factory(CasinoDiceCubit, [
      CasinoDiceInteractor,
      CasinoChipsInteractor,
      GameNavigationInteractor,
      SoundInteractor,
    ]);

    // Listens for dismissed screens from its construction on, so it has to outlive the slots
    // screen whose closing it reports.
    it.singleton(SlotsInteractor, [PlayerClient, GameNavigationInteractor]);
    it.factory(SlotsCubit, [
      SlotsInteractor,
      CasinoChipsInteractor,
      CasinoAnalyticsInteractor,
      SoundInteractor,
      CasinoBalanceGateInteractor,
    ]);

    // A factory, yet among these entries only the wheel's singleton interactor asks for it.
    it.factory(CasinoWheelRepository, [GameObjectContentDatasource, GameInitDataInteractor]);
    it.singleton(CasinoWheelInteractor, [
      PlayerClient,
      CasinoWheelRepository,
      GameNavigationInteractor,
    ]);
    // The longest list here. The arguments are matched by position, so a new one goes in at the
    // same place as in the constructor.
    it.factory(CasinoWheelCubit, [
      CasinoWheelInteractor,
      CasinoChipsInteractor,
      PlayerInfoInteractor,
      CasinoAnalyticsInteractor,
      GameNavigationInteractor,
      SoundInteractor,
      CasinoBalanceGateInteractor,
    ]);

    // Lazy, so it is built on the first request, which among these entries comes from one of the
    // two cubits below.
    it.lazySingleton(ChipsExchangeInteractor, [PlayerClient]);
    it.factory(ChipsPurchaseCubit, [
      PlayerInfoInteractor,
      ChipsExchangeInteractor,
      GameNavigationInteractor,
    ]);
    // Differs from the purchase only in its first entry: selling starts from the chips, buying
    // from the player info.
    it.factory(ChipsSellCubit, [
      CasinoChipsInteractor,
      ChipsExchangeInteractor,
      GameNavigationInteractor,
    ]);
  },
  routes: [
    screenRoute('casinoBlackjack', casinoFlow(CasinoBlackjackCubit), [
      appRoute(
        'CasinoBlackjackRoute',
        lazy(() => import('./blackjack/presentation/casino-blackjack-page.tsx')),
        initial,
      ),
      blackjackRules,
      exitConfirm,
    ]),
    screenRoute('casinoDice', casinoFlow(CasinoDiceCubit), [
      appRoute(
        'CasinoDiceRoute',
        lazy(() => import('./dice/presentation/casino-dice-page.tsx')),
        initial,
      ),
      exitConfirm,
    ]),
    screenRoute('casinoSlots', casinoFlow(SlotsCubit), [
      appRoute(
        'SlotsRoute',
        lazy(() => import('./slots/presentation/slots-page.tsx')),
        initial,
      ),
      rewardReveal,
      exitConfirm,
    ]),
    screenRoute('casinoWheel', casinoFlow(CasinoWheelCubit), [
      appRoute(
        'CasinoWheelRoute',
        lazy(() => import('./wheel/presentation/casino-wheel-page.tsx')),
        initial,
      ),
      rewardReveal,
      wheelInfo,
      exitConfirm,
    ]),
    screenRoute(
      'casinoChipsBuy',
      lazy(() => import('./chips-exchange/presentation/chips-purchase-modal-page.tsx')),
    ),
    screenRoute(
      'casinoChipsSell',
      lazy(() => import('./chips-exchange/presentation/chips-sell-modal-page.tsx')),
    ),
  ],
};
