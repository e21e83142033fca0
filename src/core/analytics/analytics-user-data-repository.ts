import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const authTypeKey = 'analytics_auth_type';
const charIdKey = 'analytics_char_id';

/** What every event says of the player: how they signed in, and as whom they play. */
export class AnalyticsUserDataRepository extends Loggable {
  constructor(private readonly prefs: SharedPrefsService) {
    super();
  }

  readonly getAuthType = () => this.prefs.get(authTypeKey, String);
  readonly saveAuthType = (type: string) => this.prefs.save(authTypeKey, type);
  readonly clearAuthType = () => this.prefs.remove(authTypeKey);
  readonly getCharId = () => this.prefs.get(charIdKey, Number);
  readonly clearAll = () => Promise.all([this.clearAuthType(), this.prefs.remove(charIdKey)]);

  /** A character without an id leaves the last one; a failed write keeps nobody from playing. */
  async saveCharId(id: number | undefined): Promise<void> {
    if (id === undefined) return;
    await this.prefs
      .save(charIdKey, id)
      .catch((error: unknown) => this.logWarning('Character id not stored', error));
  }
}
