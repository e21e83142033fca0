/*
 * Holds the leaderboard and the player's own standing as one value, although the client sends them
 * in separate messages: each setter replaces its half and keeps the other. Bad rows are dropped
 * singly, whereas a bad player message is dropped whole. Whether a claim is sent depends on the
 * reward status in the latest accepted standing.
 */
import { BehaviorSubject } from 'rxjs';
import * as v from 'valibot';
import type { HalloweenActivityService } from '../data/halloween-activity-service.ts';
import { ClaimInteractor, excerpt } from './claim-interactor.ts';

// By their codes on the wire.
const rewardStatuses = ['none', 'claimable', 'claimed'] as const;
const results = ['success', 'alreadyClaimed', 'notEligible', 'unavailable'] as const;

export type HalloweenRatingClaimResult = (typeof results)[number];

export interface HalloweenRatingEntry {
  readonly place: number;
  readonly name: string;
  readonly score: number;
  /** From 1 to 6, where the place earns a reward. */
  readonly tier?: number;
}

export interface HalloweenRatingBoard {
  /** In the client's order. */
  readonly rows: readonly HalloweenRatingEntry[];
  readonly player?: {
    readonly name: string;
    /** Absent until the player has a place. */
    readonly entry?: HalloweenRatingEntry;
    readonly status: (typeof rewardStatuses)[number];
  };
}

/**
 * Place, name, score and tier. Elements after the fourth are tolerated, but a place below 1, such
 * as 0.5, or one given as text fails the row.
 */
const rawRow = v.tuple([v.pipe(v.number(), v.minValue(1)), v.string(), v.number(), v.number()]);

/**
 * Fractions are cut, so place 2.7 becomes 2 and score 99.9 becomes 99. A tier outside the six is
 * left out rather than failing the entry: 9 gives undefined.
 */
const entryOf = (place: number, name: string, score: number, tier: number) => ({
  place: Math.trunc(place),
  name,
  score: Math.trunc(score),
  tier: tier >= 1 && tier < 7 ? Math.trunc(tier) : undefined,
});

/** The event's leaderboard, which the client computes. */
export class HalloweenRatingInteractor extends ClaimInteractor<HalloweenRatingClaimResult> {
  protected override readonly logSource = 'halloweenRating';
  readonly #board = new BehaviorSubject<HalloweenRatingBoard>({ rows: [] });

  readonly boardStream = this.#board.asObservable();

  constructor(private readonly service: HalloweenActivityService) {
    super('HalloweenRatingInteractor', results);
  }

  setTable(raw: readonly unknown[]): void {
    const rows = raw.flatMap((row) => (v.is(rawRow, row) ? entryOf(...row) : []));
    if (rows.length < raw.length) this.warn(`sendTable: malformed rows skipped: ${excerpt(raw)}`);
    this.info(`sendTable: rows=${rows.length}`);
    this.#board.next({ ...this.#board.value, rows });
  }

  setPlayer(place: number, name: string, score: number, tier: number, code: number): void {
    const status = rewardStatuses[code];
    if (!status || place < 0) {
      this.warn(`sendPlayer: malformed, ignored: place=${place}, status=${code}`);
      return;
    }
    this.debug(`sendPlayer: place=${place}, score=${score}, tier=${tier}, status=${status}`);
    // Place 0 means that there is no entry, but the name and status are still published.
    const entry = place > 0 ? entryOf(place, name, score, tier) : undefined;
    this.#board.next({ ...this.#board.value, player: { name, entry, status } });
  }

  claim(): Promise<boolean> {
    const isReady = this.#board.value.player?.status === 'claimable';
    return this.request('claim', undefined, isReady ? () => this.service.call('claim') : undefined);
  }

  override dispose(): void {
    this.#board.complete();
    super.dispose();
  }
}
