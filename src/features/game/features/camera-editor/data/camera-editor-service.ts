/*
 * Carries the camera editor's traffic with the client in both directions. The client's toggle
 * becomes a stream, and the player's choices become calls to the client. A dismissed camera screen
 * is reported as onExit, without the page taking part.
 */
import { type Observable, Subject, type Subscription } from 'rxjs';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';

/**
 * These numbers are what the client receives: onSwitch('horizontal') sends [2]. The keys may be
 * renamed here, but the numbers are agreed with the client.
 */
const movementCodes = { none: 0, depth: 1, horizontal: 2, vertical: 3 };

export type CameraMovementType = keyof typeof movementCodes;

export class CameraEditorService extends ClientService {
  protected override readonly logSource = 'cameraEditor';
  /**
   * A plain Subject replays nothing, so a toggle that comes before anyone subscribes is lost.
   */
  readonly #toggles = new Subject<boolean>();
  readonly #dismissals: Subscription;

  /** The client opens the editor with true and closes it with false. */
  readonly toggleStream: Observable<boolean> = this.#toggles.asObservable();

  constructor(client: PlayerClient, navigation: GameNavigationInteractor) {
    super(client, 'cameraMovement');
    this.#dismissals = navigation.screenDismissedStream.subscribe((screenId) => {
      if (screenId !== 'camera') return;
      this.logDebug('[CameraEditorService] onExit (user)');
      void this.callClient('onExit');
    });
  }

  toggle(isOpen: boolean): void {
    this.#toggles.next(isOpen);
  }

  onSwitch(type: CameraMovementType): void {
    void this.callClient('onSwitch', [movementCodes[type]]);
  }

  onChangeSpeed(speed: number): void {
    void this.callClient('onChangeSpeed', [speed]);
  }

  onInverse(isEnabled: boolean): void {
    void this.callClient('onInverse', [isEnabled]);
  }

  /**
   * Ends both directions: no more onExit calls, and followers of toggleStream see it complete.
   */
  dispose(): void {
    this.#dismissals.unsubscribe();
    this.#toggles.complete();
  }
}
