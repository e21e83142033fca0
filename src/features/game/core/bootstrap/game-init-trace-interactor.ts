import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { defaultLibraryPath } from '#game/core/client-interaction/native-library.ts';
import type { FirebaseCrashlytics } from '#platform/firebase/firebase-crashlytics.ts';

/** The stages of a start, in their order, by the names that crash reports know. */
export type GameInitStage = 'prepare_client' | 'load_libs' | 'init_interaction' | 'init_game';

const attemptVersionKey = 'game_init_attempt_version';
const attemptCountKey = 'game_init_attempt_count';
const completedVersionKey = 'game_init_last_completed_version';

export class GameInitTraceNonFatalException extends NonFatalException {
  constructor(original: unknown, operation: string) {
    super({ operation, original });
  }
}

/**
 * Writes into the crash report where the start of the game stands, so that a crash or a hang shows
 * the stage it came in. Its own failures never change the outcome of a start.
 */
export class GameInitTraceInteractor extends Loggable {
  protected override readonly logSource = 'clientLifecycle';

  constructor(
    private readonly crashlytics: FirebaseCrashlytics,
    private readonly prefs: SharedPrefsService,
    private readonly version: string,
  ) {
    super();
  }

  /** Counts the attempts of this version of the application. */
  begin(): Promise<void> {
    return this.#safely('begin', async () => {
      const isSameVersion = this.prefs.get(attemptVersionKey, String) === this.version;
      const attempt = isSameVersion ? this.prefs.get(attemptCountKey, Number, 0) + 1 : 1;
      await this.prefs.save(attemptVersionKey, this.version);
      await this.prefs.save(attemptCountKey, attempt);
      const isFirstLaunch = this.prefs.get(completedVersionKey, String) !== this.version;
      await this.#setKey('first_launch_of_version', isFirstLaunch);
      await this.#setKey('version_attempt', attempt);
    });
  }

  async trace<T>(stage: GameInitStage, action: () => Promise<T>): Promise<T> {
    await this.#safely('stageStarted', async () => {
      await this.#setKey('stage', stage);
      await this.#log(`${stage} started`);
    });
    const start = performance.now();
    const milliseconds = () => Math.trunc(performance.now() - start);
    try {
      const result = await action();
      const ms = milliseconds();
      await this.#safely('stageFinished', async () => {
        await this.#setKey(`${stage}_ms`, ms);
        await this.#log(`${stage} done in ${ms} ms`);
      });
      return result;
    } catch (error) {
      const ms = milliseconds();
      await this.#safely('stageFailed', async () => {
        await this.#setKey('stage', `${stage}_failed`);
        await this.#setKey(`${stage}_ms`, ms);
        await this.#log(`${stage} failed after ${ms} ms`);
      });
      throw error;
    }
  }

  setLibraryPath(path: string | undefined): Promise<void> {
    const isDownloaded = path !== undefined && path !== defaultLibraryPath;
    return this.#safely('setDirectClient', () => this.#setKey('direct_client', isDownloaded));
  }

  finish(): Promise<void> {
    return this.#safely('finish', async () => {
      await this.#setKey('stage', 'done');
      await this.#log('done');
      await this.prefs.save(completedVersionKey, this.version);
    });
  }

  #setKey(name: string, value: string | number | boolean): Promise<void> {
    return this.crashlytics.setCustomKey(`game_init_${name}`, value);
  }

  #log(line: string): Promise<void> {
    return this.crashlytics.log(`game init: ${line}`);
  }

  async #safely(operation: string, step: () => Promise<void>): Promise<void> {
    try {
      await step();
    } catch (error) {
      this.logHandle(
        new GameInitTraceNonFatalException(error, operation),
        'game init trace failed',
      );
    }
  }
}
