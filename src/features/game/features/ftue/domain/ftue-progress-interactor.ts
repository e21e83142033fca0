/*
 * Writes tutorial steps and statuses to the character's record through a single send, which logs a
 * failed write instead of rejecting. Ordinary steps wait in a timed window where the newest
 * replaces the one before, while control points and statuses go at once. A control point also
 * closes the window and drops the waiting step; a plain status leaves it open.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { FtueStatus } from '#core/character/character-entity.ts';
import type { CharacterRepository, GameApi } from '#core/character/character-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { FtueProgressRemoteConfig } from '#core/remote-config/remote-settings.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { completionMarker } from './ftue-step.ts';

class FtueProgressWriteNonFatalException extends NonFatalException {}

const tag = '[FtueProgressInteractor]';

/** Decides what of the tutorial's progress goes into the character's record, and when. */
export class FtueProgressInteractor extends Loggable {
  protected override readonly logSource = 'ftue';
  /** With whose step it is: another character may be selected by the time it is written. */
  #pending: { step: number; server?: GameApi; uid?: string } | undefined;
  /**
   * Set while a window is open, and cleared together with the pending step.
   */
  #window: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly characters: CharacterRepository,
    private readonly servers: ServerSelectRepository,
    private readonly accountStore: AccountStoreRepository,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
  ) {
    super();
  }

  /** The first step opens a window, and the last one in it is written at its end. */
  sendStep(step: number): void {
    // Returns before the pending step is touched, so step 1094 arriving while step 5 waits still
    // lets 5 be written.
    if (step > completionMarker) {
      this.logDebug(`${tag} step ${step} is owned by ZIR, not sending`);
      return;
    }
    if (step === completionMarker) {
      void this.sendControlPointStep(step);
      return;
    }
    const uid = this.accountStore.getAccountUuid();
    // Replaced before the window is checked, and the timer is not restarted: with a window of 60
    // s, step 5 at 0 s and step 3 at 59 s give one write of 3 at 60 s.
    this.#pending = { step, server: this.servers.getSelectedServer(), uid };
    if (this.#window !== undefined) {
      this.logDebug(`${tag} step ${step} joined the open write window`);
      return;
    }
    const length = FtueProgressRemoteConfig.ftueStepWriteWindow(this.remoteConfig);
    this.logDebug(`${tag} step ${step} opened a ${length / 1000}s write window`);
    this.#window = setTimeout(() => this.#writePending(), length);
  }

  async sendControlPointStep(step: number): Promise<void> {
    if (step > completionMarker) {
      this.logDebug(`${tag} control point ${step} is owned by ZIR, not sending`);
      return;
    }
    // Without this, an older waiting step would be written after the control point and replace it.
    this.#closeWindow();
    this.logInfo(`${tag} control point step ${step}, sending immediately`);
    await this.#send(this.servers.getSelectedServer(), { step });
  }

  sendSkippedAtStart(): Promise<void> {
    this.#closeWindow();
    return this.sendStatus('skipped');
  }

  /** A waiting step keeps waiting. */
  sendStatus(status: FtueStatus): Promise<void> {
    return this.#send(this.servers.getSelectedServer(), { status });
  }

  /**
   * Writes a waiting step now instead of losing it, and leaves no timer running.
   */
  dispose(): void {
    this.#writePending();
  }

  #closeWindow(): void {
    clearTimeout(this.#window);
    this.#window = this.#pending = undefined;
  }

  #writePending(): void {
    const pending = this.#pending;
    // The step is copied first because closing the window clears it.
    this.#closeWindow();
    if (!pending) return;
    // After a change of account the step is dropped, as send refuses an undefined server. After a
    // change of server alone it still goes to the server it was made on.
    const isSameAccount = pending.uid === this.accountStore.getAccountUuid();
    void this.#send(isSameAccount ? pending.server : undefined, { step: pending.step });
  }

  async #send(server: GameApi | undefined, progress: { status?: FtueStatus; step?: number }) {
    // The nulls serve the log and the exception; the repository gets the progress as it was passed
    // in.
    const { status = null, step = null } = progress;
    const what = `(status: ${status}, step: ${step})`;
    if (server?.apiUrl === undefined) {
      this.logWarning(`${tag} no selected server to write progress to ${what}`);
      return;
    }
    try {
      await this.characters.updateFtueProgress(server, progress);
      this.logInfo(`${tag} progress written ${what}`);
    } catch (cause) {
      const exception = new FtueProgressWriteNonFatalException({ status, step, cause });
      this.logHandle(exception, `${tag} Failed to write tutorial progress`);
    }
  }
}
