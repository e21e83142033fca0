/*
 * Merges what the client reports about categories with the player's level into snapshots. Reports
 * and badges are kept apart, so that one can arrive without the other, and a snapshot is computed
 * on demand from both. The same computation feeds the stream and decides whether an action may be
 * sent, so the two agree. Info texts pass through just when their section is the one last asked
 * for.
 */
import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  map,
  type Observable,
  Subject,
  startWith,
} from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { PlayerService } from '#game/core/player/player-service.ts';
import type { HalloweenHubService } from '../data/halloween-hub-service.ts';
import {
  categoryStatuses,
  HalloweenCategory,
  type HalloweenCategorySnapshot,
  type HalloweenCategoryStatus,
  type HalloweenSnapshots,
  halloweenCategories,
} from './halloween-category.ts';

interface Report {
  readonly status: HalloweenCategoryStatus;
  readonly deadline?: Date;
  readonly requiredLevel: number;
}

export interface HalloweenHubInfo {
  readonly title: string;
  readonly content: string;
}

/** A category that the client has not mentioned is open and running. */
const unreported: Report = { status: 'active', requiredLevel: 0 };

/** Keeps what the client has said about the event's categories, across games. */
export class HalloweenHubInteractor extends Loggable {
  protected override readonly logSource = 'halloweenHub';
  readonly #reports = new BehaviorSubject<Partial<Record<HalloweenCategory, Report>>>({});
  readonly #badges = new BehaviorSubject<Partial<Record<HalloweenCategory, boolean>>>({});
  readonly #currency = new BehaviorSubject(0);
  readonly #info = new Subject<HalloweenHubInfo>();
  #awaitedInfoId: number | undefined;

  readonly categoriesStream: Observable<HalloweenSnapshots>;
  readonly currencyStream = this.#currency.asObservable();
  readonly infoStream = this.#info.asObservable();
  /**
   * Tells whether some badge is shown, and stays silent while the answer is unchanged, say when a
   * second badge joins the first.
   */
  readonly hasBadgeStream = this.#badges.pipe(
    map((badges) => Object.values(badges).includes(true)),
    distinctUntilChanged(),
  );

  constructor(
    private readonly service: HalloweenHubService,
    private readonly player: PlayerService,
  ) {
    super();
    // combineLatest emits nothing until all its sources have, so the level stream gets a first
    // value; the snapshots read the level from player.currentLevel themselves.
    const levels = player.levelStream.pipe(startWith(undefined));
    this.categoriesStream = combineLatest([this.#reports, this.#badges, levels]).pipe(
      map(() => this.snapshots),
    );
  }

  get snapshots(): HalloweenSnapshots {
    const entries = halloweenCategories.map((category) => [category, this.snapshotOf(category)]);
    return Object.fromEntries(entries);
  }

  snapshotOf(category: HalloweenCategory): HalloweenCategorySnapshot {
    const { status, deadline, requiredLevel } = this.#reports.value[category] ?? unreported;
    // An unknown level counts as Infinity, so nothing is locked until the level arrives. With 10
    // required, level 9 is locked and level 10 is open.
    const isLocked = requiredLevel >= 1 && (this.player.currentLevel ?? Infinity) < requiredLevel;
    const hasBadge = this.#badges.value[category] ?? false;
    return { status, deadline, lockLevel: isLocked ? requiredLevel : undefined, hasBadge };
  }

  onTab(tabId: number, state: number, seconds: number, requiredLevel: number): void {
    const category = HalloweenCategory.fromId(tabId);
    const status = categoryStatuses[state];
    if (!category || !status) {
      this.#warn(`sendTab: unknown tabId=${tabId} or state=${state}`);
      return;
    }
    const previous = this.#reports.value[category];
    // The old deadline is handed on within one status, so that a second's drift, 3601 after 3600,
    // need not move it. A new status starts its countdown afresh.
    const kept = previous?.status === status ? previous.deadline : undefined;
    // A finished category with -1 seconds has no deadline, whereas upcoming and active ones take
    // negative seconds as 0.
    const isEndless = status === 'hidden' || (status === 'finished' && seconds < 0);
    const deadline = isEndless
      ? undefined
      : CountdownTime.fromRemaining(Math.max(seconds, 0), kept);
    this.#reports.next({ ...this.#reports.value, [category]: { status, deadline, requiredLevel } });
  }

  onTabBadge(tabId: number, show: boolean): void {
    const category = HalloweenCategory.fromId(tabId);
    if (category) this.#badges.next({ ...this.#badges.value, [category]: show });
    else this.#warn(`sendTabBadge: unknown tabId=${tabId}`);
  }

  onCurrency(amount: number): void {
    this.#currency.next(Math.max(amount, 0));
  }

  onInfo(sectionId: number, title: string, content: string): void {
    if (sectionId !== 0 && !HalloweenCategory.fromId(sectionId)) {
      this.#warn(`showInfo: unknown sectionId=${sectionId}`);
    } else if (sectionId === this.#awaitedInfoId) {
      // Cleared before the text goes out, so one request lets one text through; a second answer
      // finds no match.
      this.#awaitedInfoId = undefined;
      this.#info.next({ title, content });
    }
  }

  notifyOpened(): Promise<void> {
    return this.service.call('onOpen');
  }

  notifyCategoryOpened(category: HalloweenCategory): Promise<void> {
    return this.service.call('onTabOpen', HalloweenCategory.idOf(category));
  }

  requestInfo(category?: HalloweenCategory): Promise<void> {
    // Set before the call, so that an answer arriving during it is recognised. A later request
    // replaces the section awaited.
    this.#awaitedInfoId = HalloweenCategory.idOf(category);
    return this.service.call('requestInfo', this.#awaitedInfoId);
  }

  async sendAction(category: HalloweenCategory): Promise<void> {
    const id = HalloweenCategory.idOf(category);
    // An unreported category counts as active with no required level, so its action is sent.
    const { status, lockLevel } = this.snapshotOf(category);
    if (status === 'active' && lockLevel === undefined) return this.service.call('onAction', id);
    this.logDebug(
      `[HalloweenHubInteractor] onAction not sent: id=${id}, status=${status}, lockLevel=${lockLevel ?? null}`,
    );
  }

  dispose(): void {
    for (const subject of [this.#reports, this.#badges, this.#currency, this.#info]) {
      subject.complete();
    }
  }

  #warn(message: string): void {
    this.logWarning(`[HalloweenHubInteractor] ${message}, ignored`);
  }
}
