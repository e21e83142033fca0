/*
 * Sends questions about the player to the client and turns the answers into values that can be
 * read later. The promise of a request carries no answer: that comes through `playerInfoStream`,
 * and goes to a subject or, for `sex`, to the start data. The source doesn't replay, so an answer
 * that came before this object was made is lost to it.
 */
import { BehaviorSubject, type Subscription } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { type PlayerInfoType, type PlayerService, playerInfoTypes } from './player-service.ts';

/** What the client tells only when it is asked. Each stream replays, and is 0 until the answer. */
export class PlayerInfoInteractor extends Loggable {
  protected override readonly logSource = 'playerInfo';
  readonly #values = {
    softBalance: new BehaviorSubject(0),
    velnoCoins: new BehaviorSubject(0),
    vipSeconds: new BehaviorSubject(0),
  };
  readonly #answers: Subscription;

  readonly softBalanceStream = this.#values.softBalance.asObservable();
  readonly velnoCoinsStream = this.#values.velnoCoins.asObservable();
  readonly vipSecondsStream = this.#values.vipSeconds.asObservable();

  constructor(
    private readonly player: PlayerService,
    initData: GameInitDataInteractor,
  ) {
    super();
    this.#answers = player.playerInfoStream.subscribe(({ type, count }) => {
      // Past this line only `sex` is left. The other types must each have a subject of the same
      // name in `#values`.
      if (type !== 'sex') return this.#values[type].next(count);
      // Anything but 1 counts as female, 0 included.
      const gender = count === 1 ? 'male' : 'female';
      this.logDebug(`Gender update from ZIR: ${gender}`);
      initData.updateGender(gender).catch((error: unknown) => this.logHandle(error));
    });
  }

  requestInfo(type: PlayerInfoType): Promise<void> {
    return this.player.requestPlayerInfo(type);
  }

  async requestAllInfo(): Promise<void> {
    await Promise.all(playerInfoTypes.map((type) => this.requestInfo(type)));
  }

  dispose(): void {
    // The source belongs to `PlayerService`, so it is only left; the subjects are owned here, and
    // completing them ends their listeners.
    this.#answers.unsubscribe();
    for (const value of Object.values(this.#values)) value.complete();
  }
}
