/*
 * Gathers the server, the player's name, the time and the versions into one state for display. The
 * server's country and number come from the init data, the name and client version from one
 * stream, and the time from another. Until those streams speak, their fields are empty strings.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { BuildConfig } from '#core/build-config/build-config.ts';
import { CountryRepository } from '#core/country/country-repository.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import type { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';
import type { HudServerInfoService } from '../data/hud-server-info-service.ts';

/**
 * Turns the three-letter country code into the two-letter one that the flag is drawn from.
 */
const serverOf = ({ data }: GameInitDataInteractor) => ({
  countryCode: CountryRepository.getCountryByCodeIso3166A3(data.countryCode).alpha2,
  regionServerId: data.regionServerId,
});

interface HudServerInfoState extends ReturnType<typeof serverOf> {
  readonly displayUsername: string;
  /** Changes only when the client tells the time. */
  readonly currentTime: string;
  readonly launcherVersion: string;
  readonly clientVersion: string;
}

export class HudServerInfoCubit extends BaseBloc<HudServerInfoState> {
  constructor(
    service: HudServerInfoService,
    initData: GameInitDataInteractor,
    build: BuildConfig,
    time: ServerTimeInteractor,
  ) {
    super({
      ...serverOf(initData),
      displayUsername: '',
      currentTime: '',
      launcherVersion: build.diagnosticLabel,
      clientVersion: '',
    });
    // With the name Ann, an id of 7 shows "Ann (7)" and an id of -1 shows just "Ann". The server
    // is read again here, so the state follows the init data as it stands at that message.
    this.listen('serverInfo', service.serverInfoStream, ({ username, playerId, clientVersion }) =>
      this.change({
        ...serverOf(initData),
        displayUsername: playerId === -1 ? username : `${username} (${playerId})`,
        clientVersion,
      }),
    );
    this.listen('serverTime', time.timeStream, (now) =>
      this.change({ currentTime: TimeFormatter.formatDateTime(now) }),
    );
  }
}
