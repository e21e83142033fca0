/*
 * Turns streams of on and off commands into navigation: true pushes the screen's address, false
 * closes the screen.
 */
import { type Observable, Subscription } from 'rxjs';
import type { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { ScreenAddress } from './screen-address.ts';
import type { ScreenId } from './screen-id.ts';

/** Opens and closes the camera editor and the map as the client commands. */
export class ClientCommandNavigationInteractor {
  readonly #subscriptions = new Subscription();

  constructor(private readonly navigation: GameNavigationInteractor) {}

  /**
   * Call it once for each screen, since a second call would push the address twice. After
   * `dispose` a new subscription is ended at once.
   */
  follow(screenId: ScreenId, toggles: Observable<boolean>): void {
    this.#subscriptions.add(
      toggles.subscribe((isOpen) => {
        if (isOpen) this.navigation.pushAddress(new ScreenAddress(screenId));
        else this.navigation.closeScreen(screenId);
      }),
    );
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
  }
}
