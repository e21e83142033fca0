import * as v from 'valibot';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

class DebugSettingsNonFatalException extends NonFatalException {}

const flag = v.nullish(v.boolean());
const stored = v.object({
  server_port: v.nullish(v.number(), 7766),
  server_i_p: v.nullish(v.string(), 'game.tavermo.example'),
  nickname: v.nullish(v.string(), ''),
  is_debug_mode_enabled: flag,
  is_check_game_update: flag,
  is_check_app_update: flag,
  is_check_tutorial_cache_update: flag,
  is_modeller_mode: flag,
});

export type DebugSettings = ReturnType<DebugRepository['getSettings']>;

/** A developer's switches. No screen edits them: they are put into the preferences by hand. */
export class DebugRepository extends Loggable {
  protected override readonly logSource = 'debug';
  #isReported = false;

  constructor(
    private readonly prefs: SharedPrefsService,
    private readonly checkGameUpdate: boolean,
    private readonly checkAppUpdate: boolean,
  ) {
    super();
  }

  getSettings() {
    const dto = this.#read();
    return {
      serverPort: Math.trunc(dto.server_port),
      serverIP: dto.server_i_p,
      nickname: dto.nickname,
      isDebugModeEnabled: dto.is_debug_mode_enabled ?? false,
      isCheckGameUpdate: dto.is_check_game_update ?? this.checkGameUpdate,
      isCheckAppUpdate: dto.is_check_app_update ?? this.checkAppUpdate,
      isCheckTutorialCacheUpdate: dto.is_check_tutorial_cache_update ?? true,
      /** Switches all three checks off. */
      isModellerMode: dto.is_modeller_mode ?? false,
    };
  }

  #read() {
    try {
      return v.parse(stored, JSON.parse(this.prefs.get('debug_settings', String, '{}')));
    } catch (original) {
      if (!this.#isReported) this.logHandle(new DebugSettingsNonFatalException({ original }));
      this.#isReported = true;
      return v.parse(stored, {});
    }
  }
}
