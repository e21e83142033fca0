/*
 * Tells the locator how to build the server choice bloc and the ping service it uses. Both are
 * factories, so a new instance is made for each request.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { ServerCharacterInteractor } from '#core/character/server-character-interactor.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PingService } from '#core/server/ping-service.ts';
import { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import { ChooseServerBloc } from './choose-server-bloc.ts';
import { ServerPingUpdateService } from './server-ping-update-service.ts';

export function registerChooseServer(it: Registry) {
  // The classes in brackets are the constructor's arguments, so their order has to follow its
  // parameters.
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
