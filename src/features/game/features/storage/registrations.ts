/*
 * Wires the storage feature into the container: the service and repository at the bottom, two
 * interactors over them, and the cubit on top. Everything but the cubit is shared, so a take goes
 * on in TakesInteractor whether or not a cubit is there to show it.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { WishesRepository } from '#game/core/spending/wishes-repository.ts';
import { StorageRepository } from './data/storage-repository.ts';
import { StorageService } from './data/storage-service.ts';
import { StorageInteractor } from './domain/storage-interactor.ts';
import { TakesInteractor } from './domain/takes-interactor.ts';
import { StorageCubit } from './presentation/storage-cubit.ts';

/**
 * Each list gives the constructor's arguments by position, so a changed constructor needs the same
 * change here.
 */
export const storage: GameFeature = {
  register(it) {
    it.singleton(StorageService, [PlayerClient]);
    // Built on first use, with the HTTP client and base address found by name rather than by
    // class.
    it.lazySingleton(StorageRepository, [named.masterAuthorizedDio, named.shopUrl]);
    it.lazySingleton(StorageInteractor, [
      StorageRepository,
      StorageService,
      PlayerSlotsInteractor,
      PurchaseInteractor,
      GameInitDataInteractor,
    ]);
    // At once: a take of an earlier run may still wait for its answer.
    it.singleton(TakesInteractor, [
      WishesRepository,
      StorageRepository,
      StorageService,
      ServerSelectRepository,
      GameLaunchInteractor,
      AuthRepository,
    ]);
    // Each request makes a new cubit with a selection of its own, and whoever asked for it has to
    // close it, as the tests do.
    it.factory(StorageCubit, [
      StorageInteractor,
      TakesInteractor,
      AnalyticsInteractor,
      ShopBadgesNotifier,
      GameInitDataInteractor,
      GainsInteractor,
    ]);
  },
};
