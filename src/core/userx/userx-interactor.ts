import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';

class UserXInitNonFatalException extends NonFatalException {}
class UserXSetUserIdNonFatalException extends NonFatalException {}
class UserXScreenNameNonFatalException extends NonFatalException {}
class UserXScreenRecordingNonFatalException extends NonFatalException {}

/** Records the launcher's screens and taps, never the game. Nobody waits for it. */
export class UserXInteractor extends Loggable {
  protected override readonly logSource = 'userx';
  readonly #sdk = new MethodChannel('userx');
  #isStarted = false;
  #lastScreen: string | undefined;

  constructor(
    private readonly apiKey: string,
    private readonly flavor: string,
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
  }

  start(): void {
    if (!this.#isEnabled) return void this.logDebug('UserX is disabled, skipping start');
    if (this.#isStarted) return void this.logDebug('UserX SDK already started, skipping');
    this.#isStarted = true;
    Promise.all([
      this.#sdk.invoke('start', { apiKey: this.apiKey }),
      this.#sdk.invoke('setCatchExceptions', { enabled: false }),
    ]).then(
      () => this.logInfo('UserX SDK started successfully'),
      (original: unknown) => {
        this.#isStarted = false;
        this.logHandle(new UserXInitNonFatalException({ original }), 'UserX SDK start error');
      },
    );
    this.syncUserId();
  }

  syncUserId(): void {
    if (!this.#isRunning) return;
    const id = this.accountStore.getAccountUuid();
    if (!id)
      return void this.logDebug('Account UUID is not available yet, skipping UserX setUserId');
    this.#call('setUserId', { id }, `UserX setUserId: ${id}`, UserXSetUserIdNonFatalException, {});
  }

  trackScreen(screenName: string): void {
    if (!this.#isRunning || !screenName || screenName === this.#lastScreen) return;
    this.#lastScreen = screenName;
    const done = `UserX addScreenName: ${screenName}`;
    this.#call('addScreenName', { name: screenName }, done, UserXScreenNameNonFatalException, {
      screenName,
    });
  }

  onGameLaunched(): void {
    if (!this.#isRunning) return;
    this.logDebug('Game client launched, stopping UserX screen recording');
    const done = 'UserX screen recording stopped';
    this.#call('stopScreenRecording', null, done, UserXScreenRecordingNonFatalException, {
      isStart: false,
    });
  }

  onGameStopped(): void {
    if (!this.#isRunning) return;
    this.logDebug('Game client stopped, resuming UserX screen recording');
    const done = 'UserX screen recording started';
    this.#call('startScreenRecording', null, done, UserXScreenRecordingNonFatalException, {
      isStart: true,
    });
  }

  get #isEnabled(): boolean {
    const toggle =
      this.flavor === 'dev' ? featureToggles.userxHeatmapDev : featureToggles.userxHeatmap;
    return this.apiKey !== '' && toggle.isEnabled;
  }

  get #isRunning(): boolean {
    return this.#isStarted && this.#isEnabled;
  }

  #call(
    method: string,
    args: unknown,
    done: string,
    Failure: typeof UserXInitNonFatalException,
    fields: object,
  ): void {
    this.#sdk.invoke(method, args).then(
      () => this.logDebug(done),
      (original: unknown) =>
        this.logHandle(new Failure({ ...fields, original }), `UserX ${method} error`),
    );
  }
}
