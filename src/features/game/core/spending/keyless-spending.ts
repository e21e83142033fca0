import { dequal } from 'dequal';
import { type Outcome, outcomeOf } from '#core/http/outcome.ts';

/**
 * Spends by a request without an idempotency key. After an unknown outcome only the figures tell
 * whether it was carried out, so they are loaded at once, and again before the next attempt: if they
 * have changed by then, that attempt sends nothing and only shows them.
 */
export class KeylessSpending<Figures> {
  /** What stood before the attempt whose outcome is unknown. */
  #before: { figures: Figures } | undefined;

  /** `load` also shows the figures to whoever draws them. */
  constructor(private readonly load: () => Promise<Figures>) {}

  /**
   * `figures` are those that the player decides by; without any they are loaded first. `send` makes
   * its request `sentOnce`.
   */
  async attempt<T>(figures: Figures | undefined, send: () => Promise<T>): Promise<Outcome<T>> {
    let before = figures;
    if (this.#before || before === undefined) {
      const loaded = await outcomeOf(this.load());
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
      this.load().catch(() => {});
    }
    return outcome;
  }
}
