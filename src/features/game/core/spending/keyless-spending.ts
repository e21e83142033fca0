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

/**
 * Spends by requests without an idempotency key. After an unknown outcome only the figures tell
 * whether it was carried out, so they are loaded at once, and again before the next attempt: if they
 * have changed by then, that attempt sends nothing and only shows them. It outlives the screen.
 */
export class KeylessSpending<Figures> {
  /** What stood before the attempt whose outcome is unknown. */
  #before: { figures: Figures | undefined } | undefined;
  #running: Promise<unknown> | undefined;

  async attempt<T>({ figures, load, send }: Attempt<Figures, T>): Promise<Outcome<T>> {
    const { promise: running, resolve: end } = Promise.withResolvers<void>();
    const former = this.#running;
    this.#running = running;
    try {
      if (former) {
        await former;
        // The player has left the screen and pressed again, by figures from before its end.
        this.#before ??= { figures };
      }
      return await this.#spend({ figures, load, send });
    } finally {
      if (this.#running === running) this.#running = undefined;
      end();
    }
  }

  async #spend<T>({ figures, load, send }: Attempt<Figures, T>): Promise<Outcome<T>> {
    let before = figures;
    if (this.#before || before === undefined) {
      const loaded = await outcomeOf(inTime(load(), patience, 'The figures have not come'));
      if (loaded.kind !== 'done') return { kind: 'unknown', error: loaded.error };
      const hasChanged = this.#before && !dequal(loaded.answer, this.#before.figures);
      this.#before = undefined;
      if (hasChanged) return { kind: 'unknown', error: new Error('The figures have changed') };
      before = loaded.answer;
    }
    const outcome = await outcomeOf(send());
    if (outcome.kind === 'unknown') {
      this.#before = { figures: before };
      // Nobody's cover waits for it.
      load().catch(() => {});
    }
    return outcome;
  }
}
