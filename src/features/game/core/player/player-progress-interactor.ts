/*
 * Joins the level and the experience that `PlayerService` replays into one stream.
 */
import { combineLatest, type Observable } from 'rxjs';
import type { PlayerService, PlayerValues } from './player-service.ts';

export type PlayerProgressEntity = Pick<PlayerValues, 'level' | 'exp'>;

export class PlayerProgressInteractor {
  /** Gives nothing until the client has told both. */
  readonly progress: Observable<PlayerProgressEntity>;

  constructor(player: PlayerService) {
    // After the first pair, a change of either emits again with the other's last value.
    this.progress = combineLatest({ level: player.levelStream, exp: player.stream('exp') });
  }
}
