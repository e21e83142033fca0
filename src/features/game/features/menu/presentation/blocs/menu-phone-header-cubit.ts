/*
 * Gathers the server time, ping and battery for the phone's header into one state. Each source has
 * its own subscription and changes just its own field.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type {
  BatteryInteractor,
  BatteryStatusEntity,
} from '#core/device-services/battery-interactor.ts';
import type {
  GamePingInteractor,
  Ping,
} from '#game/features/game-ping/domain/game-ping-interactor.ts';
import type { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';

export interface MenuPhoneHeaderState {
  /** Changes once a minute. */
  readonly serverTime: Date;
  /**
   * Undefined when the ping is unavailable, which the header shows as no bars.
   */
  readonly pingMs: Ping;
  readonly battery: BatteryStatusEntity;
}

/** From 0 to 4. */
export const signalBars = (pingMs: Ping) =>
  pingMs === undefined ? 0 : 1 + [200, 120, 60].filter((limit) => pingMs <= limit).length;

/**
 * Whole minutes since the epoch, so equal times of different hours or days don't match.
 */
const minuteOf = (time: Date) => Math.floor(time.getTime() / 60_000);

export class MenuPhoneHeaderCubit extends BaseBloc<MenuPhoneHeaderState> {
  protected override readonly logSource = 'menu';

  constructor(clock: ServerTimeInteractor, ping: GamePingInteractor, battery: BatteryInteractor) {
    // Until the sources report, the header shows the clock's current time, no ping and a full
    // battery that isn't charging.
    super({ serverTime: clock.time, pingMs: undefined, battery: { level: 1, isCharging: false } });
    this.listen('serverTime', clock.tickingTimeStream, (serverTime) => {
      // Ticks within the shown minute are dropped: 12:00:59 after 12:00:00 changes nothing,
      // 12:01:00 does. Without this, each tick would emit a new state.
      if (minuteOf(serverTime) === minuteOf(this.state.serverTime)) return;
      this.change({ serverTime });
    });
    this.listen('ping', ping.watchPing(), (pingMs) => {
      this.logDebug(`[MenuPhoneHeaderCubit] ping: ${pingMs ?? 'unavailable'}`);
      this.change({ pingMs });
    });
    this.listen('battery', battery.watchStatus(), (battery) => this.change({ battery }));
  }
}
