/*
 * Reads a JSON list of ids from remote config on each access and gives the built-in list when the
 * text is blank, broken, empty or not made of integers alone.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

const defaultIds: readonly number[] = [217, 218, 223, 225, 230, 231];

/** The skins offered when a character is created. */
export class StarterSkinIdsProvider extends Loggable {
  protected override readonly logSource = 'remoteConfig';

  constructor(private readonly remoteConfig: FirebaseRemoteConfigCustom) {
    super();
  }

  get ids(): readonly number[] {
    const text = this.remoteConfig.getString('ftue_start_skin_ids').trim();
    if (!text) return defaultIds;
    try {
      const ids: unknown = JSON.parse(text);
      if (!Array.isArray(ids) || ids.length === 0) return defaultIds;
      // The list is taken whole or not at all. Order and duplicates stay as they were sent, and
      // the ids are checked only for being integers.
      if (ids.every((id): id is number => Number.isInteger(id))) return ids;
      this.logWarning(
        '[StarterSkinIdsProvider] ftue_start_skin_ids holds a non-integer, using defaults',
      );
    } catch (error) {
      this.logHandle(error, '[StarterSkinIdsProvider] Failed to parse ftue_start_skin_ids JSON');
    }
    // Reached after a non-integer or a failed parse, both of which have been logged by then.
    return defaultIds;
  }
}
