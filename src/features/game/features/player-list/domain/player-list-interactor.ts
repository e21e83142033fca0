/*
 * Keeps the players that the client adds one at a time, and publishes a new array on each change,
 * so an array already handed out stays as it was. A late subscriber gets the latest list at once,
 * and a new game launch empties it.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';

export interface PlayerListEntity {
  readonly id: number;
  /** 0xRRGGBBAA */
  readonly color: number;
  readonly nickname: string;
  readonly level: number;
  readonly ping: number;
}

/** The players that the client has named, in the order in which it first named them. */
export class PlayerListInteractor extends Loggable {
  protected override readonly logSource = 'playerList';
  readonly #players = new BehaviorSubject<readonly PlayerListEntity[]>([]);
  readonly #launches: Subscription;

  readonly playersStream: Observable<readonly PlayerListEntity[]> = this.#players.asObservable();

  constructor(launch: GameLaunchInteractor) {
    super();
    this.#launches = launch.launchStartedStream.subscribe(() => this.clearPlayers());
  }

  addPlayer(player: PlayerListEntity): void {
    this.logDebug(`Add player ${player.nickname} to the player list`);
    const players = this.#players.value;
    const index = players.findIndex(({ id }) => id === player.id);
    // A known id is replaced where it stands and an unknown one goes to the end: with ids 5, 7 and
    // 9, a second 7 stays at index 1.
    this.#players.next(index < 0 ? [...players, player] : players.with(index, player));
  }

  clearPlayers(): void {
    this.logDebug('Clear the player list');
    this.#players.next([]);
  }

  dispose(): void {
    // Stopped first, so that no launch tries to clear a completed subject.
    this.#launches.unsubscribe();
    this.#players.complete();
  }
}
