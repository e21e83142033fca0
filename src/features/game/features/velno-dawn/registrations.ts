/*
 * Adds a subscription offer with daily rewards to the game. The repository is built on the
 * authorized HTTP client, the interactor on the repository and on the purchase, storage and
 * account services, and the cubit on the interactor. The host gets the cubit among its blocs, a
 * status flag that says whether its state holds a pending daily reward, the reward modal's route
 * and a listener component.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import { VelnoDawnRepository } from './data/velno-dawn-repository.ts';
import { VelnoDawnInteractor } from './domain/velno-dawn-interactor.ts';
import { VelnoDawnActionLabelListener } from './presentation/velno-dawn-action-label-listener.tsx';
import { VelnoDawnCubit } from './presentation/velno-dawn-cubit.ts';

export const velnoDawn: GameFeature = {
  // This can run more than once in the life of the application: `installGame` passes
  // `registerFeatures`, which calls it, to `getIt.build` and again to `getIt.renew` when a launch
  // starts in another session. Keep out of it what may happen only once.
  register(it) {
    it.lazySingleton(VelnoDawnRepository, [
      named.masterAuthorizedDio,
      named.shopUrl,
      named.platformType,
    ]);
    it.lazySingleton(VelnoDawnInteractor, [
      VelnoDawnRepository,
      PurchaseInteractor,
      CountryCodeRepository,
      GameInitDataInteractor,
      FirebaseRemoteConfigCustom,
      StorageInteractor,
      AccountStoreRepository,
      GainsInteractor,
    ]);
    it.factory(VelnoDawnCubit, [
      VelnoDawnInteractor,
      AnalyticsInteractor,
      GameInitDataInteractor,
      PurchaseInteractor,
    ]);
  },
  routes: [
    appModalRoute(
      'VelnoDawnRewardModalRoute',
      lazy(() => import('./presentation/velno-dawn-reward-modal-page.tsx')),
    ),
  ],
  gameBlocs: [{ place: 5, bloc: VelnoDawnCubit }],
  status: [
    statusOf(VelnoDawnCubit, (state) => ({ isDailyRewardPending: !!state.pendingDailyReward })),
  ],
  surrounds: VelnoDawnActionLabelListener,
};
