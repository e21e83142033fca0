import { dequal } from 'dequal';
import { type Outcome, outcomeOf } from '#core/http/outcome.ts';
import { inTime, patience } from '#core/time/in-time.ts';

interface Attempt<Figures, Answer> {
  /** By which the player decides; without any they are loaded first. */
  figures: Figures | undefined;
  /** Loads the figures, also for whoever draws them. */
  load: () => Promise<Figures>;
  /** Makes its request `sentOnce`. */
  send: () => Promise<Answer>;
}

type Look<Figures> = Omit<Attempt<Figures, unknown>, 'send'>;

/**
 * Spends by requests without an idempotency key. After an unknown outcome only the figures tell
 * whether it was carried out, so they are loaded at once, and again before the next attempt: if they
 * have changed by then, that attempt sends nothing and only shows them. It outlives the screen.
 */
export class KeylessSpending<Figures> {
  /** What stood before an attempt of unknown outcome, and whether that was seen to change. */
  #open: { figures: Figures | undefined; hasChanged: boolean } | undefined;
  #running: Promise<unknown> | undefined;

  async attempt<T>({ figures, load, send }: Attempt<Figures, T>): Promise<Outcome<T>> {
    const { promise: running, resolve: end } = Promise.withResolvers<void>();
    const former = this.#running;
    this.#running = running;
    try {
      const looked = await outcomeOf(this.#settle(former, { figures, load }));
      if (looked.kind !== 'done') return { kind: 'unknown', error: looked.error };
      const outcome = await outcomeOf(send());
      if (outcome.kind === 'unknown') this.#leaveOpen(looked.answer, load);
      return outcome;
    } finally {
      if (this.#running === running) this.#running = undefined;
      end();
    }
  }

  /** Before a press that spends something else on its way to the attempt: whether it may go on. */
  async isSettled(look: Look<Figures>): Promise<boolean> {
    if (!this.#open && !this.#running) return true;
    return (await outcomeOf(this.#settle(this.#running, look))).kind === 'done';
  }

  /** For who knows by other signs what became of the last attempt. */
  forget(): void {
    this.#open = undefined;
  }

  /** Gives the figures that hold now. Fails unless nothing was carried out that the player hasn't seen. */
  async #settle(running: Promise<unknown> | undefined, { figures, load }: Look<Figures>) {
    if (running) {
      await running;
      // The player has left the screen and pressed again, by figures from before its end.
      this.#open ??= { figures, hasChanged: false };
    }
    const open = this.#open;
    if (!open && figures !== undefined) return figures;
    const loaded = await inTime(load(), patience, 'The figures have not come');
    this.#open = undefined;
    if (open && (open.hasChanged || !dequal(loaded, open.figures))) {
      throw new Error('The figures have changed');
    }
    return loaded;
  }

  #leaveOpen(figures: Figures, load: () => Promise<Figures>): void {
    const open = { figures, hasChanged: false };
    this.#open = open;
    // Nobody's cover waits for it. Later something else may bring the figures back to what they were.
    load().then(
      (loaded) => {
        open.hasChanged = !dequal(loaded, figures);
      },
      () => {},
    );
  }
}
