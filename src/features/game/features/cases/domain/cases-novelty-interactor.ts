/*
 * Keeps one shared answer to whether new cases exist and asks the repository again on session
 * entry, on request and after a case is marked as seen. Requests run one at a time in a loop, and
 * a flag tells the loop to go round once more. A generation number, raised by each reset, marks
 * the answers that have become outdated.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { ServerSessionInteractor } from '#core/server/server-session-interactor.ts';
import { CasesLoadNonFatalException } from '#game/core/catalogue/shop-exceptions.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { CasesRepository } from '../data/cases-repository.ts';

/** Whether there are cases that the player hasn't looked at. Nothing here fails its caller. */
export class CasesNoveltyInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'shop';
  readonly #hasNew = new BehaviorSubject<boolean | undefined>(undefined);
  readonly #entries: Subscription;
  #running: Promise<void> | undefined;
  #isRequested = false;
  /** An answer that was asked for before a reset is dropped. */
  #generation = 0;

  /** Nothing while it is not known. */
  readonly stream: Observable<boolean | undefined> = this.#hasNew.asObservable();

  constructor(
    private readonly repository: Pick<CasesRepository, 'getNewBadge' | 'markCasesSeen'>,
    session: ServerSessionInteractor,
  ) {
    super();
    // The reset has to come first, since it clears the request flag that refresh sets.
    this.#entries = session.enteredStream.subscribe(() => {
      this.resetOverlay();
      void this.refresh();
    });
  }

  /** Any number of calls during a request cost one more. */
  async refresh(): Promise<void> {
    // A closed subscription doubles as the sign that dispose has run.
    if (this.#entries.closed) return;
    this.#isRequested = true;
    // A call during a running loop joins its promise, and the flag set above makes that loop ask
    // again.
    this.#running ??= this.#askWhileRequested();
    await this.#running;
  }

  /** False when it failed, or a reset came between. */
  async markSeen(caseId: string): Promise<boolean> {
    if (this.#entries.closed) return false;
    const generation = this.#generation;
    try {
      await this.repository.markCasesSeen([caseId]);
    } catch (error) {
      this.#report(error, 'Mark seen failed');
      return false;
    }
    // After a reset the badge belongs to a new generation, so it is not asked for on behalf of
    // this call.
    if (generation === this.#generation) await this.refresh();
    // Compared again because a reset may have come during the refresh. A failed refresh still
    // gives true, as the case itself was marked.
    return generation === this.#generation;
  }

  /**
   * Clearing the flag ends a running loop after its current request, unless refresh is called
   * again before that.
   */
  resetOverlay(): void {
    this.#generation++;
    this.#isRequested = false;
    this.#hasNew.next(undefined);
  }

  dispose(): void {
    this.#entries.unsubscribe();
    // Completed before the reset, so subscribers get the completion and not a last undefined.
    this.#hasNew.complete();
    this.resetOverlay();
  }

  async #askWhileRequested(): Promise<void> {
    while (this.#isRequested) {
      this.#isRequested = false;
      const generation = this.#generation;
      try {
        const hasNew = await this.repository.getNewBadge();
        // An answer is published only when nobody has asked since and no reset came. On a failure
        // the previous value stays.
        if (!this.#isRequested && generation === this.#generation) this.#hasNew.next(hasNew);
      } catch (error) {
        this.#report(error, 'Badge refresh failed');
      }
    }
    this.#running = undefined;
  }

  #report(error: unknown, problem: string): void {
    this.logHandle(new CasesLoadNonFatalException(error), `[CasesNoveltyInteractor] ${problem}`);
  }
}
