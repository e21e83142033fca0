/*
 * Keeps which HUD elements are on, and whether the whole HUD is hidden, and tells listeners when
 * that changes. The two are separate, so restore brings back the same elements that hide covered.
 * Changes go through #command, which compares the state before and after, counts the outcome and
 * gathers a burst into one snapshot on a timer. A second timer logs the counts.
 */
import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { DisplayFrameTimingInteractor } from '#core/performance/display-frame-timing-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';

/** The client numbers these from 1; its 0 stands for all of them. */
export const hudElements = [
  'playerBlock',
  'buttons',
  'serverInfo',
  // The shop's button.
  'velnoCoins',
  'speedometer',
  'gpsActive',
  'greenArea',
  'specialOffer',
  'guaranaDelivery',
  'materialsDelivery',
  'familyWar',
  'actionButton',
  'eventButton',
  'velnoPass',
  'questWidget',
] as const;

export type HudElementType = (typeof hudElements)[number];

export interface HudVisibilitySnapshot {
  readonly visibleElements: ReadonlySet<HudElementType>;
  readonly isHidden: boolean;
}

/**
 * Turns the client's number into a name: 4 gives hudElements[3], which is velnoCoins. Numbers
 * outside 0 to 15 throw before anything is changed or counted.
 */
function elementOf(elementIndex: number): HudElementType | 'all' {
  const element = elementIndex === 0 ? 'all' : hudElements[elementIndex - 1];
  if (!element) throw new RangeError(`No HudElementType with elementIndex ${elementIndex}`);
  return element;
}

const noCounts = () => ({ applied: 0, deduplicated: 0, snapshots: 0 });

/** What the client has switched on. It belongs to the process, and outlives a game. */
export class HudInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'hud';
  readonly #visible = new Set<HudElementType>();
  readonly #snapshots = new Subject<HudVisibilitySnapshot>();
  #isHidden = false;
  #counts = noCounts();
  #snapshotTimer: number | undefined;
  #diagnosticsTimer: number | undefined;

  /** At most one snapshot a frame, and no replay: read `currentVisibility` first. */
  readonly visibilityStream = this.#snapshots.asObservable();

  constructor(private readonly frames: DisplayFrameTimingInteractor) {
    super();
  }

  get currentVisibility(): HudVisibilitySnapshot {
    // The copy keeps a snapshot as it was when later commands alter the set.
    return { visibleElements: new Set(this.#visible), isHidden: this.#isHidden };
  }

  setElementVisibility(elementIndex: number, isVisible: boolean): void {
    const named = elementOf(elementIndex);
    this.#command(() => {
      for (const element of named === 'all' ? hudElements : [named]) {
        this.#visible[isVisible ? 'add' : 'delete'](element);
      }
    });
  }

  isElementVisible(elementIndex: number): boolean {
    const element = elementOf(elementIndex);
    // No single element answers to 0, so it gives false.
    return element !== 'all' && this.#visible.has(element);
  }

  hide(): void {
    this.#command(() => (this.#isHidden = true));
  }

  restore(): void {
    this.#command(() => (this.#isHidden = false));
  }

  resetOverlay(): void {
    this.logDebug('[HudInteractor] reset overlay to default');
    this.#command(() => {
      this.#visible.clear();
      this.#isHidden = false;
    });
  }

  dispose(): void {
    clearTimeout(this.#snapshotTimer);
    clearTimeout(this.#diagnosticsTimer);
    this.#snapshots.complete();
  }

  /** No command both adds and removes, so the size of the set tells whether it has changed. */
  #command(apply: () => unknown): void {
    // Taken before the command is applied, since the set is changed in place.
    const [size, wasHidden] = [this.#visible.size, this.#isHidden];
    apply();
    const isChange = size !== this.#visible.size || wasHidden !== this.#isHidden;
    this.#counts[isChange ? 'applied' : 'deduplicated']++;
    // Starts with the first command, even one that changes nothing; further ones within the second
    // are added to the same line of the log.
    this.#diagnosticsTimer ??= window.setTimeout(() => this.#logCounts(), 1000);
    if (!isChange) return;
    // The first change starts the timer and later ones join it. The state is read when it fires,
    // so hiding and restoring within one frame still sends a snapshot, with the final state. The
    // interval is in microseconds: 16,667 becomes about 16.7 ms.
    this.#snapshotTimer ??= window.setTimeout(() => {
      this.#snapshotTimer = undefined;
      this.#counts.snapshots++;
      this.#snapshots.next(this.currentVisibility);
    }, this.frames.current.frameInterval / 1000);
  }

  #logCounts(): void {
    const { applied, deduplicated, snapshots } = this.#counts;
    // Cleared so that the next command can start a new period.
    this.#diagnosticsTimer = undefined;
    this.#counts = noCounts();
    this.logDebug(
      `[HudInteractor] visibility commands: received=${applied + deduplicated}, applied=${applied}, deduplicated=${deduplicated}, snapshots=${snapshots}`,
    );
  }
}
