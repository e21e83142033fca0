/*
 * Links the client's map with the overlay above it. Opening and closing requests go out on
 * toggleStream, while the overlay's state and the player's return are reported to the client.
 */
import { type Observable, Subject } from 'rxjs';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class MapOverlayService extends ClientService {
  protected override readonly logSource = 'mapOverlay';
  /**
   * A plain Subject replays nothing, so whoever follows the stream must subscribe before the
   * client opens the map.
   */
  readonly #toggles = new Subject<boolean>();

  /** True opens the overlay over the client's map, false closes it. */
  readonly toggleStream: Observable<boolean> = this.#toggles.asObservable();

  constructor(client: PlayerClient) {
    super(client, 'gameMap');
  }

  onMapOpen(): void {
    this.#toggles.next(true);
  }

  /**
   * Reports what the page did; it doesn't itself open or close anything.
   */
  onOverlayChanged(isOpen: boolean): void {
    this.logDebug(`[gameMap] onOverlayChanged: isOpen=${isOpen}`);
    void this.callClient('onOverlayChanged', [isOpen]);
  }

  /** The player leaves the map. */
  onReturn(): void {
    // The overlay is told to close first, then the client hears of the return.
    this.#toggles.next(false);
    this.logDebug('[gameMap] call onReturn');
    void this.callClient('onReturn', []);
  }

  dispose(): void {
    this.#toggles.complete();
  }
}
