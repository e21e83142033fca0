/*
 * Takes raw rewards from the client, looks up their content and queues them as presentations, of
 * which the first is the one on display. Whoever draws them follows `currentStream` and calls
 * `dismiss` when the player closes one; this brings up the next and reports the closed one to the
 * client. Failed lookups and failed reports are logged and do not stop the queue.
 */
import { BehaviorSubject } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { parseListInBackground } from '#core/http/background-json-parser.ts';
import type { RequestOptions } from '#core/http/dio.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameObjectContentDatasource } from '#game/core/omp-content/game-object-content-datasource.ts';
import {
  GameReward,
  type GameRewardContent,
  type GameRewardDetails,
  type GameRewardType,
  gameRewardCodes,
} from './game-reward.ts';

class GameRewardsContentNonFatalException extends NonFatalException {}
class GameRewardsClosedNonFatalException extends NonFatalException {}

const idsPerRequest = 100;

const startParser = () =>
  new Worker(new URL('./game-reward-content.worker.ts', import.meta.url), { type: 'module' });

type Presentation = readonly GameRewardDetails[];

/** Shows what the player was granted: one presentation at a time, in the order they came. */
export class GameRewardsInteractor extends Loggable {
  protected override readonly logSource = 'gameRewards';
  /**
   * The head is what `#current` shows. It stays in the queue until it is dismissed, so an empty
   * queue means that nothing is on display.
   */
  readonly #queue: Presentation[] = [];
  readonly #current = new BehaviorSubject<Presentation | undefined>(undefined);
  /**
   * Each presentation starts its lookups after the one before is queued. Run side by side, a later
   * one with quicker answers could overtake it.
   */
  #chain = Promise.resolve();

  readonly currentStream = this.#current.asObservable();

  constructor(
    private readonly content: GameObjectContentDatasource,
    private readonly initData: GameInitDataInteractor,
    private readonly client: PlayerClient,
  ) {
    super();
  }

  show(raw: readonly unknown[]): void {
    const rewards = GameReward.listFromRaw(raw);
    const call = '[GameRewardsInteractor] rewards:show';
    const dropped = raw.length - rewards.length;
    if (dropped > 0) {
      this.logWarning(
        `${call}: ${dropped} malformed or unknown rewards skipped: ${JSON.stringify(raw)}`,
      );
    }
    if (rewards.length > 0) this.logInfo(`${call} ${rewards.length} rewards`);
    else this.logWarning(`${call} without valid rewards (${JSON.stringify(raw)}), ignored`);
    void this.present(rewards);
  }

  /** Completes when the rewards are in the queue; never fails. */
  present(rewards: readonly GameReward[]): Promise<void> {
    if (rewards.length === 0) return this.#chain;
    this.#chain = this.#chain.then(async () => {
      const details = await this.resolve(rewards);
      // `push` returns the new length: 1 means nothing was on display, so this one is shown now.
      // Otherwise `dismiss` brings it up in its turn.
      if (this.#queue.push(details) === 1) this.#current.next(details);
    });
    return this.#chain;
  }

  /** Never fails: a reward whose lookup does is only without content. */
  async resolve(
    rewards: readonly GameReward[],
    extra?: RequestOptions['extra'],
  ): Promise<GameRewardDetails[]> {
    // VIP times differ by their length, all else by its id.
    const keyOf = ({ type, id, amount }: GameReward) => String(type === 'vip' ? amount : id);
    // Keyed by type and `keyOf`, for instance `item 249` or `vip 259200`, because the same id may
    // occur under several types.
    const found = new Map<string, GameRewardContent | undefined>();
    const lookups: Promise<unknown>[] = [];
    for (const [type, group] of Map.groupBy(rewards, ({ type }) => type)) {
      const keys = [...new Set(group.map(keyOf))];
      while (keys.length > 0) {
        // `splice` also removes the ids from `keys`, which is what ends the loop: 250 ids go out
        // as 100, 100 and 50. VIP goes one by one, since a query holds a single amount.
        const ids = keys.splice(0, type === 'vip' ? 1 : idsPerRequest);
        const query = type === 'vip' ? { amount: Number(ids[0]) } : { ids };
        const lookup = this.#getContent(type, query, extra).then((entries) => {
          // A VIP entry is filed under the amount that was asked for, as its own id says nothing
          // of the length. Other entries are filed by their id, so their order in the answer
          // doesn't matter.
          if (type === 'vip') found.set(`vip ${ids[0]}`, entries[0]);
          else for (const entry of entries) found.set(`${type} ${entry.id}`, entry);
        });
        lookups.push(lookup);
      }
    }
    await Promise.all(lookups);
    // Goes through the rewards as given, so their order and duplicates survive, though each key
    // was looked up once.
    return rewards.map((reward) => ({
      reward,
      content: found.get(`${reward.type} ${keyOf(reward)}`),
    }));
  }

  dismiss(): void {
    const closed = this.#queue.shift();
    if (!closed) return;
    // The next presentation, or `undefined` after the last, is shown without waiting for the
    // client to take the report.
    this.#current.next(this.#queue[0]);
    // Back to the client's `[type code, id, amount]`, with the numbers as they were read: an
    // amount that came as 1500.9 returns as 1500.
    const raw = closed.map(({ reward }) => [
      gameRewardCodes[reward.type],
      reward.id,
      reward.amount,
    ]);
    const rewards = JSON.stringify(raw);
    this.logDebug(`[GameRewardsService] rewards:onClosed: ${rewards}`);
    this.client.callMethod('rewards:onClosed', [raw]).catch((original: unknown) => {
      this.logHandle(
        new GameRewardsClosedNonFatalException({ rewards, original }),
        '[GameRewardsService] rewards:onClosed failed',
      );
    });
  }

  dispose(): void {
    this.#current.complete();
  }

  async #getContent(
    kind: GameRewardType,
    query: { ids?: string[]; amount?: number },
    extra?: RequestOptions['extra'],
  ) {
    const type = gameRewardCodes[kind];
    // Reading the language stands inside the `try` too, so that its failure is also logged and
    // gives an empty list. `resolve` relies on this never rejecting.
    try {
      const { language } = this.initData.data;
      const text = await this.content.getContentEntries(type, language, query, extra);
      return await parseListInBackground<GameRewardContent>(text, startParser);
    } catch (original) {
      const ids = query.ids ? `[${query.ids.join(', ')}]` : null;
      const amount = query.amount ?? null;
      this.logHandle(
        new GameRewardsContentNonFatalException({ type, ids, amount, original }),
        `[GameRewardsRepositoryImpl] getContent failed: type=${type}, ids=${ids}, amount=${amount}`,
      );
      return [];
    }
  }
}
