/*
 * Serves the feature flags as a read-only map, from the local cache or from the API. A read takes
 * the cached document while it is younger than its own ttlSeconds; otherwise it downloads a
 * document, saves it and answers from that. Failures on the way are logged as non-fatal and not
 * thrown, so a caller gets older flags or undefined.
 */
import { Loggable } from '#core/log/loggable.ts';
import { FeatureFlagsRefreshNonFatalException } from './feature-flag-exceptions.ts';
import type { FeatureFlagsApiDataSource } from './feature-flags-api-data-source.ts';
import type { FeatureFlag, FeatureFlagsDocument } from './feature-flags-document.ts';
import type { FeatureFlagsLocalDataSource } from './feature-flags-local-data-source.ts';

export type FeatureFlags = ReadonlyMap<string, FeatureFlag>;

const flagsOf = (document: FeatureFlagsDocument): FeatureFlags =>
  new Map(Object.entries(document.flags));

export class FeatureFlagsRepository extends Loggable {
  protected override readonly logSource = 'featureFlags';

  constructor(
    private readonly api: FeatureFlagsApiDataSource,
    private readonly local: FeatureFlagsLocalDataSource,
  ) {
    super();
  }

  /** The cached flags while they are fresh, else new ones; old ones are better than none. */
  async getFeatureFlags(): Promise<FeatureFlags | undefined> {
    const cached = this.#readCache();
    // With a ttlSeconds of 60, a document saved 50 s ago is used (50000 < 60000); at exactly 60 s
    // it is stale, and 0 makes each call download.
    if (cached && Date.now() - cached.savedAt < cached.document.ttlSeconds * 1000) {
      this.logDebug('[FeatureFlagsRepository] Used old feature flags');
      return flagsOf(cached.document);
    }
    try {
      const document = await this.api.getFeatureFlags();
      this.logDebug('[FeatureFlagsRepository] Get new feature flags success');
      await this.local.save(document);
      this.logDebug('[FeatureFlagsRepository] Saved new feature flags');
      return flagsOf(document);
    } catch (error) {
      this.#report(error);
      // Still undefined when there was no cache to fall back on.
      return cached && flagsOf(cached.document);
    }
  }

  /** An unreadable cache counts as none: the next download replaces it. */
  #readCache() {
    try {
      return this.local.read();
    } catch (error) {
      this.#report(error);
      return undefined;
    }
  }

  #report(error: unknown): void {
    this.logHandle(
      new FeatureFlagsRefreshNonFatalException({ original: error }),
      '[FeatureFlagsRepository] Unexpected error',
    );
  }
}
