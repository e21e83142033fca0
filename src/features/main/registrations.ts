/*
 * Tells the registry how to build the main screen's objects by pairing a class with the keys of
 * what its constructor receives. The access interactor is a lazy singleton, while the two cubits
 * are factories. The main cubit takes that singleton as its last dependency, so both registrations
 * belong together.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { GameAccessInteractor } from '#core/game-access/game-access-interactor.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { StarterSkinsInteractor } from '#features/create-character/starter-skins-interactor.ts';
import { MainCubit } from './main-cubit.ts';
import { SocialNetworksCubit } from './social-networks-cubit.ts';

export function registerMain(it: Registry) {
  // The first two keys are names rather than classes, since a base URL is a plain value with no
  // class to be found by.
  it.lazySingleton(GameAccessInteractor, [
    named.masterAuthorizedDio,
    named.apiBaseUrl,
    FirebaseRemoteConfigCustom,
  ]);
  it.factory(MainCubit, [
    AccountStoreRepository,
    ServerSyncInteractor,
    FileIntegrityInteractor,
    CharacterRepository,
    GameInitDataInteractor,
    AnalyticsInteractor,
    AnalyticsUserDataRepository,
    StarterSkinsInteractor,
    ImageLoadInteractor,
    GameAccessInteractor,
  ]);
  // The keys follow the constructor's parameters: config, analytics, launchUrl, isPlay. A
  // parameter added or moved there needs the same change here.
  it.factory(SocialNetworksCubit, [
    ServerConfigRepository,
    AnalyticsInteractor,
    LaunchUrlUtil,
    named.isPlay,
  ]);
}
