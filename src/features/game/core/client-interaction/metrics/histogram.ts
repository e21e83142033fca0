/** Counts values by size; one counter more than there are bounds takes what is above them all. */
export class Histogram {
  readonly #counts: Uint32Array;
  count = 0;
  total = 0;
  max = 0;

  constructor(private readonly bounds: readonly number[]) {
    this.#counts = new Uint32Array(bounds.length + 1);
  }

  add(value: number): void {
    let slot = 0;
    while (value > (this.bounds[slot] ?? Infinity)) slot++;
    this.#counts[slot] = (this.#counts[slot] ?? 0) + 1;
    this.count++;
    this.total += value;
    this.max = Math.max(this.max, value);
  }

  /** How many values were above one of the bounds. */
  countAbove(bound: number): number {
    return this.#counts.subarray(this.bounds.indexOf(bound) + 1).reduce((sum, n) => sum + n, 0);
  }

  /** The bound that this share of the values keeps to. */
  percentile(percent: number): number {
    let missing = Math.ceil((this.count * percent) / 100);
    const bound = this.bounds.find((_, slot) => {
      missing -= this.#counts[slot] ?? 0;
      return missing <= 0;
    });
    return Math.min(bound ?? this.max, this.max);
  }
}
