import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ClientPlatformDomainService } from './client-platform-domain-service.ts';

export class GameClientPauseNonFatalException extends NonFatalException {
  constructor(original: unknown, requestedPause: boolean) {
    super({ requestedPause, original });
  }
}

/** Pauses the client while a screen that hides the world is open. */
export class GameClientInteractor extends Loggable {
  protected override readonly logSource = 'clientLifecycle';
  #isPaused = false;
  #requests = 0;

  constructor(private readonly platform: ClientPlatformDomainService) {
    super();
  }

  /** Sends changes only. A failure is taken back, unless a newer request was made meanwhile. */
  async setPaused(isPaused: boolean): Promise<void> {
    if (isPaused === this.#isPaused) return;
    this.#isPaused = isPaused;
    const request = ++this.#requests;
    this.logDebug(`game client paused=${isPaused} → setClientPaused(${isPaused})`);
    try {
      await this.platform.setClientPaused(isPaused);
    } catch (error) {
      const isLatest = request === this.#requests;
      if (isLatest) this.#isPaused = !isPaused;
      this.logWarning(
        `failed to ${isPaused ? 'pause' : 'resume'} the game client, rolled back: ${isLatest} — ` +
          `${new GameClientPauseNonFatalException(error, isPaused)}`,
      );
    }
  }
}
