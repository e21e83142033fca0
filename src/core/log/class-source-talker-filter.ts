import type { LogSource } from './log-source.ts';

/** Decides on a record by its key alone, and so also whether an error is reported at all. */
export class ClassSourceTalkerFilter {
  #blocked: ReadonlySet<string>;
  #allowed: ReadonlySet<string> = new Set();

  constructor(blockedSources: readonly LogSource[]) {
    this.#blocked = new Set(blockedSources);
  }

  filter(record: { key?: string }): boolean {
    if (!record.key) return true;
    if (this.#blocked.has(record.key)) return false;
    return this.#allowed.size === 0 || this.#allowed.has(record.key);
  }

  updateBlockedSourcesFromStrings(keys: ReadonlySet<string>): void {
    this.#blocked = new Set(keys);
  }

  updateAllowedSourcesFromStrings(keys: ReadonlySet<string>): void {
    this.#allowed = new Set(keys);
  }

  clearAll(): void {
    this.#blocked = new Set();
    this.#allowed = new Set();
  }
}
