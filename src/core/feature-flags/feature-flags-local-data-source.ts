/*
 * Stores the flags document as JSON text with the time of saving, and validates it again when
 * reading. Stored text that is malformed makes `read` throw.
 */
import * as v from 'valibot';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { type FeatureFlagsDocument, featureFlagsDocument } from './feature-flags-document.ts';

const documentKey = 'feature_flags_cache';
const timestampKey = 'feature_flags_timestamp';

interface CachedFeatureFlags {
  document: FeatureFlagsDocument;
  /** In milliseconds since the epoch. */
  savedAt: number;
}

/** Keeps the last downloaded document. */
export class FeatureFlagsLocalDataSource {
  constructor(private readonly prefs: SharedPrefsService) {}

  read(): CachedFeatureFlags | undefined {
    const text = this.prefs.get(documentKey, String);
    if (text === undefined) return undefined;
    // Parsing turns `generatedAt` back into a date. Without a timestamp the document counts as
    // saved at the epoch.
    return {
      document: v.parse(featureFlagsDocument, JSON.parse(text)),
      savedAt: this.prefs.get(timestampKey, Number, 0),
    };
  }

  async save(document: FeatureFlagsDocument): Promise<void> {
    // The document goes first: if the second write fails, it looks older than it is, never newer.
    await this.prefs.save(documentKey, JSON.stringify(document));
    await this.prefs.save(timestampKey, Date.now());
  }
}
