const slowSpeed = 50_000;
const slowForMs = 10_000;

/** Tells whether a download has been slow for a while: outright, or against its own recent speed. */
export class DownloadSpeedAnalysisDomainService {
  readonly #samples: number[] = [];
  #slowSince: number | undefined;

  analyzeSpeed(speed: number): boolean {
    const samples = this.#samples;
    if (samples.push(speed) > 15) samples.shift();
    if (samples.length < 5) return false;
    const mean = samples.reduce((sum, sample) => sum + sample) / samples.length;
    if (speed >= 0.3 * mean && speed >= slowSpeed) {
      this.#slowSince = undefined;
      return false;
    }
    this.#slowSince ??= Date.now();
    return Date.now() - this.#slowSince >= slowForMs;
  }
}
