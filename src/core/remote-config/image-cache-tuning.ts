/*
 * Derives the limits of the picture caches from remote config integers, with a default for each.
 * The entry and byte budgets are split into an asset share and a dynamic share, where the second
 * is what the first leaves over, so the two add up to the total.
 */
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

const mebibyte = 1024 * 1024;
const day = 24 * 3600 * 1000;

/** Limits of the picture caches; each is read afresh. Durations are in milliseconds. */
export class ImageCacheTuning {
  constructor(private readonly remoteConfig: Pick<FirebaseRemoteConfigCustom, 'getInt'>) {}

  get memoryEntries(): number {
    const entries = this.#intOr('memory_entries', 400);
    // Below 4 the asset quarter would round down to 0, so the default counts instead. With 10
    // entries the assets get 2 and the dynamic pictures 8.
    return entries < 4 ? 400 : entries;
  }

  get assetMemoryEntries(): number {
    return Math.floor(this.memoryEntries / 4);
  }

  get dynamicMemoryEntries(): number {
    return this.memoryEntries - this.assetMemoryEntries;
  }

  get memoryBytes(): number {
    return this.#intOr('memory_budget_mb', 128) * mebibyte;
  }

  get assetMemoryBytes(): number {
    // With the default of 128 MiB the assets get 48 and the dynamic pictures 80.
    return (this.memoryBytes * 3) / 8;
  }

  get dynamicMemoryBytes(): number {
    return this.memoryBytes - this.assetMemoryBytes;
  }

  get sourceBudgetBytes(): number {
    return this.#intOr('source_budget_mb', 64) * mebibyte;
  }

  get resourceBudgetBytes(): number {
    return this.#intOr('resource_budget_mb', 128) * mebibyte;
  }

  get sourceTtl(): number {
    return this.#intOr('source_ttl_days', 3) * day;
  }

  get resourceTtl(): number {
    return this.#intOr('resource_ttl_days', 30) * day;
  }

  get freshnessWindow(): number {
    return this.#intOr('freshness_window_days', 7) * day;
  }

  #intOr(key: string, defaultValue: number): number {
    const value = this.remoteConfig.getInt(`image_cache_${key}`);
    // getInt gives 0 for an absent key and for unreadable text, so both take the default, as do a
    // set 0 and negative numbers.
    return value > 0 ? value : defaultValue;
  }
}
