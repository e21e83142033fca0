import { Loggable } from '#core/log/loggable.ts';
import type { SoundService } from './sound-service.ts';

/** A sound of the client's; one whose id is not above 0 has none yet. */
export interface GameSound {
  readonly name: string;
  readonly soundId: number;
}

/** Plays the client's sounds and keeps its audio silent while the application is away. */
export class SoundInteractor extends Loggable {
  protected override readonly logSource = 'sound';
  #isPaused = false;
  #lastSent: boolean | undefined;
  #sending: Promise<void> = Promise.resolve();

  constructor(private readonly service: SoundService) {
    super();
  }

  async play({ name, soundId }: GameSound, { isLoop = false } = {}): Promise<void> {
    if (soundId <= 0) {
      this.logDebug(`SoundInteractor.play skipped ${name}: soundId is not assigned`);
      return;
    }
    this.logDebug(`SoundInteractor.play ${name} id=${soundId} isLoop=${isLoop}`);
    await this.service.playSound(soundId, isLoop);
  }

  stop({ soundId }: GameSound): Promise<void> {
    return this.service.stopSound(soundId);
  }

  setAudioPaused(isPaused: boolean): Promise<void> {
    this.#isPaused = isPaused;
    return this.#flush();
  }

  /** A client that has just started knows nothing of what was sent before. */
  syncAudioPausedAfterClientReady(): Promise<void> {
    this.#lastSent = undefined;
    return this.#flush();
  }

  /** One call at a time, each with the state of its own turn, and never the same twice. */
  #flush(): Promise<void> {
    this.#sending = this.#sending.then(async () => {
      if (this.#isPaused === this.#lastSent) return;
      this.#lastSent = this.#isPaused;
      this.logDebug(`SoundInteractor.setAudioPaused paused=${this.#isPaused}`);
      await this.service.setAudioPaused(this.#isPaused);
    });
    return this.#sending;
  }
}
