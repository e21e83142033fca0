/*
 * Gives the location that `PlayerService` holds, and asks the client to send it anew. It keeps no
 * copy, so the stream and the getters rest on the same value.
 */
import type { Observable } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerLocation, PlayerService } from './player-service.ts';

class PlayerLocationRequestNonFatalException extends NonFatalException {}

export class PlayerLocationInteractor extends Loggable {
  protected override readonly logSource = 'playerInfo';

  constructor(private readonly player: PlayerService) {
    super();
  }

  /**
   * Skips an unknown location: a listener still has `casino` from before when `current` is already
   * undefined.
   */
  get locationStream(): Observable<PlayerLocation> {
    return this.player.locationStream;
  }

  get current(): PlayerLocation | undefined {
    return this.player.currentLocation;
  }

  /**
   * False is also the answer while the location is unknown, so it doesn't prove `world`.
   */
  get isInCasino(): boolean {
    return this.current === 'casino';
  }

  /** Never fails; the answer comes through `locationStream`. */
  async request(): Promise<void> {
    try {
      await this.player.requestPlayerLocation();
    } catch (original) {
      this.logHandle(
        new PlayerLocationRequestNonFatalException({ original }),
        'Не удалось запросить локацию игрока',
      );
    }
  }
}
