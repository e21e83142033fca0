/*
 * Registers the repository, interactor and cubit of the bonus and adds the cubit to the game's
 * blocs. The lists of dependencies follow the order of the constructor parameters.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { FtubRepository } from './data/ftub-repository.ts';
import { FtubInteractor } from './domain/ftub-interactor.ts';
import { FtubCubit } from './presentation/ftub-cubit.ts';

export const firstTopUpBonus: GameFeature = {
  register(it) {
    it.factory(FtubRepository, [named.masterAuthorizedDio, named.shopUrl]);
    // One instance for all, so the cubit and other readers share the same novelty. It also holds
    // on to one repository, and with it one #claims across attempts.
    it.lazySingleton(FtubInteractor, [FtubRepository, GameInitDataInteractor]);
    it.factory(FtubCubit, [
      FtubInteractor,
      AnalyticsInteractor,
      GameInitDataInteractor,
      PurchaseInteractor,
      GainsInteractor,
    ]);
  },
  gameBlocs: [{ place: 4, bloc: FtubCubit }],
};
