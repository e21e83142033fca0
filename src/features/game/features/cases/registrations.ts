/*
 * Tells the locator how to build the objects behind the cases and registers them as one game
 * feature. The repository and the novelty interactor are singletons made on first use, so
 * everything that asks for them shares their state. The help repository and both cubits come from
 * factories, so each request gets a fresh one. Dependencies are looked up when an object is built,
 * not at registration.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { Get } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { ServerSessionInteractor } from '#core/server/server-session-interactor.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { CaseTutorialInteractor } from '#game/features/ftue/domain/case-tutorial-interactor.ts';
import { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import { CasesHelpRepository } from './data/cases-help-repository.ts';
import { CasesRepository } from './data/cases-repository.ts';
import { CasesNoveltyInteractor } from './domain/cases-novelty-interactor.ts';
import { CaseRewardsCubit } from './presentation/rewards-flow/case-rewards-cubit.ts';
import { ShopCasesCubit } from './presentation/shop-cases-cubit.ts';

/**
 * The cubit takes one object with named needs where the other classes take positional arguments,
 * hence a function of its own. Of the gains interactor it gets only the stream.
 */
const createShopCasesCubit = (get: Get) =>
  new ShopCasesCubit({
    repository: get(CasesRepository),
    novelty: get(CasesNoveltyInteractor),
    client: get(ShopNewService),
    badges: get(ShopBadgesNotifier),
    initData: get(GameInitDataInteractor),
    navigation: get(GameNavigationInteractor),
    analytics: get(AnalyticsInteractor),
    images: get(ImageLoadInteractor),
    tutorial: get(CaseTutorialInteractor),
    wallet: get(PlayerBalanceInteractor),
    gains: get(GainsInteractor).stream,
  });

export const cases: GameFeature = {
  register(it) {
    // The tokens in each list are matched to the constructor's parameters by position, so their
    // order must follow the constructor.
    it.lazySingleton(CasesRepository, [named.masterAuthorizedDio, named.shopUrl]);
    // Being a singleton matters here: the overlay owner below and the cubits that use the novelty
    // reach the same instance.
    it.lazySingleton(CasesNoveltyInteractor, [CasesRepository, ServerSessionInteractor]);
    it.factory(CasesHelpRepository, [SharedPrefsService, AccountStoreRepository]);
    it.factory(ShopCasesCubit, createShopCasesCubit);
    it.factory(CaseRewardsCubit, [
      StorageInteractor,
      PlayerBalanceInteractor,
      AnalyticsInteractor,
      SoundInteractor,
    ]);
  },
  overlayOwners: [{ place: 17, owner: CasesNoveltyInteractor }],
};
