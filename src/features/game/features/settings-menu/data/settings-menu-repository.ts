import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { codeOf, type SettingsRowEnum } from '../domain/settings-row.ts';
import type { SettingsMenuService } from './settings-menu-service.ts';

const storageKeys = new Map<SettingsRowEnum, string>([
  ['frameLimitValue', 'frame_limit_value'],
  ['musicVolume', 'music_volume'],
]);

/** The client owns every setting; the player's choice for two of them is kept here as well. */
export class SettingsMenuRepository extends Loggable {
  protected override readonly logSource = 'settingsMenu';

  constructor(
    private readonly service: SettingsMenuService,
    private readonly prefs: SharedPrefsService,
  ) {
    super();
  }

  async onClickSettingItem(row: SettingsRowEnum, value: number): Promise<void> {
    await this.#store(row, (key) => this.prefs.save(key, value));
    await this.service.onClickSettingItem(codeOf(row), value);
  }

  async onRestoreDefaultParams(row: SettingsRowEnum): Promise<void> {
    await this.#store(row, (key) => this.prefs.remove(key));
    await this.service.onRestoreDefaultParams(codeOf(row));
  }

  /** Tells the kept values to the client, and to the menu as if the client had pushed them. */
  async loadFromStorage(): Promise<void> {
    for (const [row, key] of storageKeys) {
      const value = this.prefs.get(key, Number);
      if (value === undefined) continue;
      await this.service.onClickSettingItem(codeOf(row), value);
      this.service.setSettings(codeOf(row), value);
    }
  }

  /** A full disk doesn't keep the change from the client. */
  async #store(row: SettingsRowEnum, write: (key: string) => Promise<void>): Promise<void> {
    const key = storageKeys.get(row);
    if (!key) return;
    await write(key).catch((error) => this.logHandle(error, `[gameMenu] error storing ${key}`));
  }
}
