import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import { ServerCharacterDao } from '#core/character/server-character-dao.ts';
import { ServerCharacterInteractor } from '#core/character/server-character-interactor.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import { AppDatabase } from '#core/database/app-database.ts';
import type { Registry } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PingService } from '#core/server/ping-service.ts';
import { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import { ChooseServerBloc } from './choose-server-bloc.ts';
import { ServerPingUpdateService } from './server-ping-update-service.ts';

export function registerChooseServer(it: Registry) {
  it.lazySingleton(ServerCharacterDao, [AppDatabase]);
  it.lazySingleton(ServerCharacterInteractor, [
    CharacterRepository,
    ServerCharacterDao,
    AccountStoreRepository,
  ]);
  it.factory(ServerPingUpdateService, [PingService]);
  it.factory(ChooseServerBloc, [
    ServerSyncInteractor,
    ServerPingUpdateService,
    CountryCodeRepository,
    GameInitDataInteractor,
    AnalyticsInteractor,
    ServerCharacterInteractor,
  ]);
}
