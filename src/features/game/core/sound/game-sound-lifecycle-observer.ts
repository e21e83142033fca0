/*
 * Watches the application's lifecycle and has the client's audio paused or resumed when the
 * application goes to the background or comes back. It does nothing until `start`, and stops
 * following after `dispose`.
 */
import type { Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import {
  type AppLifecycle,
  type AppLifecycleState,
  isBackground,
} from '#platform/device/app-lifecycle.ts';
import type { SoundInteractor } from './sound-interactor.ts';

/** Silences the client while the application is in the background. */
export class GameSoundLifecycleObserver extends Loggable {
  protected override readonly logSource = 'sound';
  #subscription: Subscription | undefined;
  #isBackgrounded = false;

  constructor(
    private readonly sound: SoundInteractor,
    private readonly lifecycle: AppLifecycle,
  ) {
    super();
  }

  start(): void {
    if (this.#subscription) return;
    this.#subscription = this.lifecycle.changes.subscribe((state) => this.#follow(state));
    // The stream may tell only of later changes, so a start in the background has to be followed
    // from the current state.
    if (isBackground(this.lifecycle.state)) this.#follow(this.lifecycle.state);
  }

  dispose(): void {
    this.#subscription?.unsubscribe();
    this.#subscription = undefined;
  }

  #follow(state: AppLifecycleState): void {
    const goesAway = isBackground(state);
    // Moving from one background state to another changes nothing, and `inactive` is passed over:
    // the audio stays as it was.
    if (goesAway === this.#isBackgrounded || state === 'inactive') return;
    this.#isBackgrounded = goesAway;
    const name = goesAway ? `AppLifecycleState.${state}` : state;
    this.logDebug(
      `[GameSoundLifecycleObserver] didChangeAppLifecycleState: ${name} -> setAudioPaused(${goesAway})`,
    );
    void this.sound.setAudioPaused(goesAway);
  }
}
