/*
 * Asks each owner in turn to reset its overlay, in one synchronous pass. What an owner throws is
 * wrapped together with the owner's name and logged, and the pass goes on.
 */
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { OverlayResettable } from './overlay-resettable.ts';

export class OverlayResetNonFatalException extends NonFatalException {
  constructor(original: unknown, participant: string) {
    super({ participant, original });
  }
}

/** Takes everything that covers the game back to its default. */
export class GameOverlayResetInteractor extends Loggable {
  /** @param owners are reset in this order. */
  constructor(private readonly owners: readonly OverlayResettable[]) {
    super();
  }

  reset(): void {
    this.logInfo(`[GameOverlayResetInteractor] reset ${this.owners.length} overlay owners`);
    for (const owner of this.owners) {
      // The `try` is inside the loop: around it, the first failure would skip the owners that
      // follow.
      try {
        owner.resetOverlay();
      } catch (error) {
        // For a plain object this is `Object`, which tells little about the owner.
        const { name } = owner.constructor;
        this.logHandle(
          new OverlayResetNonFatalException(error, name),
          `[GameOverlayResetInteractor] ${name} failed to reset`,
        );
      }
    }
  }
}
