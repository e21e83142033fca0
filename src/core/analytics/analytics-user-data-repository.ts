import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const authTypeKey = 'analytics_auth_type';
const charIdKey = 'analytics_char_id';

/** What every event says of the player: how they signed in, and as whom they play. */
export class AnalyticsUserDataRepository {
  constructor(private readonly prefs: SharedPrefsService) {}

  readonly getAuthType = () => this.prefs.get(authTypeKey, String);
  readonly saveAuthType = (type: string) => this.prefs.save(authTypeKey, type);
  readonly clearAuthType = () => this.prefs.remove(authTypeKey);
  readonly getCharId = () => this.prefs.get(charIdKey, Number);
  readonly saveCharId = (id: number) => this.prefs.save(charIdKey, id);
  readonly clearAll = () => Promise.all([this.clearAuthType(), this.prefs.remove(charIdKey)]);
}
