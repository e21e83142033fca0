/**
 * For what the player asks of the client and the client answers with its next state: further taps
 * ask for nothing until then, or for two seconds.
 */
export class SingleMove {
  #endsAt = 0;

  /** Whether this tap counts. */
  begin(): boolean {
    if (performance.now() < this.#endsAt) return false;
    this.#endsAt = performance.now() + 2000;
    return true;
  }

  end(): void {
    this.#endsAt = 0;
  }
}
