const maxSpeedSamples = 5;
const minIntervalMs = 800;

/** A speed that changes smoothly, however often pieces arrive. */
export class DownloadSpeedDomainService {
  readonly #samples: number[] = [];
  #last: { at: number; bytes: number } | undefined;
  #speed = 0;

  setBaseline(bytes: number): void {
    this.#last = { at: Date.now(), bytes };
  }

  /** In bytes a second; 0 until there is a baseline. */
  speedAt(bytes: number): number {
    if (!this.#last) return 0;
    const elapsed = Date.now() - this.#last.at;
    if (elapsed < minIntervalMs) return this.#speed;
    const samples = this.#samples;
    samples.push(Math.trunc((Math.max(0, bytes - this.#last.bytes) * 1000) / elapsed));
    if (samples.length > maxSpeedSamples) samples.shift();
    this.#speed = Math.trunc(samples.reduce((sum, sample) => sum + sample) / samples.length);
    this.setBaseline(bytes);
    return this.#speed;
  }
}
