/*
 * Listens to the app's lifecycle and reacts to two of its states: 'detached' logs the exit event,
 * and 'resumed' refreshes the remote configuration. Nothing happens until start is called.
 */
import type { Subscription } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import type { AppLifecycle } from '#platform/device/app-lifecycle.ts';

/** Counts the launcher's end, and renews remote configuration whenever the player comes back. */
export class AppLifecycleObserver extends Loggable {
  protected override readonly logSource = 'analytics';

  constructor(
    private readonly lifecycle: AppLifecycle,
    private readonly analytics: AnalyticsInteractor,
    private readonly game: GameLifecycleInteractor,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
  ) {
    super();
  }

  /**
   * The caller owns the subscription and ends the listening by unsubscribing. A second call would
   * add a second listener, and the exit would be logged twice.
   */
  start(): Subscription {
    return this.lifecycle.changes.subscribe((state) => {
      if (state === 'detached') this.#logExitLauncher();
      if (state === 'resumed') void this.remoteConfig.refresh();
    });
  }

  #logExitLauncher(): void {
    // With the game running, a detached launcher doesn't count as an exit, so no event is sent.
    if (this.game.isGameRunning) {
      this.logDebug('Game is running, skipping ExitLauncher event');
      return;
    }
    this.analytics.logEvent(AnalyticsEventType.exitLauncher);
    this.logDebug('ExitLauncher event logged');
  }
}
