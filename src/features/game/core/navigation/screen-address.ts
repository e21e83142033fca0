/*
 * Pairs a screen id with the parameters and payload of one opening, and reads the parameters,
 * which are kept as text, into typed values.
 */
import { type ScreenId, type ScreenSpec, screenSpecs } from './screen-id.ts';

/** One opening of a screen. */
export class ScreenAddress {
  constructor(
    readonly screenId: ScreenId,
    readonly params: ReadonlyMap<string, string> = new Map(),
    readonly payload?: Readonly<Record<string, unknown>>,
  ) {}

  get spec(): ScreenSpec {
    return screenSpecs[this.screenId];
  }

  integer(key: string): number | undefined {
    const value = this.params.get(key);
    // Text such as `12px`, `1.5` or an empty string gives undefined. `0` still gives 0, as a
    // non-empty string is truthy.
    return value && /^[+-]?\d+$/.test(value) ? Number(value) : undefined;
  }

  flag(key: string): boolean {
    return this.params.get(key) === 'true';
  }

  /** For logs. */
  toString(): string {
    if (this.params.size === 0) return this.spec.path;
    const params = [...this.params].map(([key, value]) => `${key}: ${value}`);
    return `${this.spec.path}?{${params.join(', ')}}`;
  }
}
