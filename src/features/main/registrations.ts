import { NEVER } from 'rxjs';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import { Named, type Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameAccessInteractor } from '#core/game-access/game-access-interactor.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { StarterSkinsInteractor } from '#features/create-character/starter-skins-interactor.ts';
import { type GameFilesCheck, MainCubit } from './main-cubit.ts';
import { SocialNetworksCubit } from './social-networks-cubit.ts';

export const gameFilesCheck = new Named<GameFilesCheck>('GameFilesCheck');

export function registerMain(it: Registry) {
  it.lazySingleton(GameAccessInteractor, [
    named.masterAuthorizedDio,
    named.apiBaseUrl,
    FirebaseRemoteConfigCustom,
  ]);
  // Not built yet: FileIntegrityInteractor in place of this
  it.lazySingleton(gameFilesCheck, () => ({
    verifyProgressStream: NEVER,
    invalidateCache() {},
    async fetchFileHashes() {},
    async verifyLocalFiles() {},
    getDownloadListFiles: () => [],
    async deleteCacheFiles() {},
  }));
  it.factory(MainCubit, [
    AccountStoreRepository,
    ServerSyncInteractor,
    gameFilesCheck,
    CharacterRepository,
    GameInitDataInteractor,
    AnalyticsInteractor,
    AnalyticsUserDataRepository,
    StarterSkinsInteractor,
    ImageLoadInteractor,
    GameAccessInteractor,
  ]);
  it.factory(SocialNetworksCubit, [
    ServerConfigRepository,
    AnalyticsInteractor,
    LaunchUrlUtil,
    named.isPlay,
  ]);
}
