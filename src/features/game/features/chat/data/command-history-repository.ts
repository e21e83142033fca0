import type { AuthRepository } from '#core/auth/auth-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { ChatHistorySaveNonFatalException } from './exceptions.ts';

const key = 'command_history';
const maxEntries = 15;

/** What the player sent last, as it was typed, oldest first. The next account finds none of it. */
export class CommandHistoryRepository extends Loggable {
  protected override readonly logSource = 'chat';

  constructor(
    private readonly prefs: SharedPrefsService,
    auth: AuthRepository,
  ) {
    super();
    auth.onLogout(() => prefs.remove(key));
  }

  load(): readonly string[] {
    return this.prefs.get(key, Array, []);
  }

  /** Gives the saved list; nothing for a repeat of the newest entry, and when saving fails. */
  async add(text: string): Promise<readonly string[] | undefined> {
    const stored = this.load();
    if (stored.at(-1) === text) return undefined;
    const history = [...stored, text].slice(-maxEntries);
    try {
      await this.prefs.save(key, history);
      return history;
    } catch (error) {
      this.logHandle(new ChatHistorySaveNonFatalException(error), 'Error saving command history');
      return undefined;
    }
  }
}
