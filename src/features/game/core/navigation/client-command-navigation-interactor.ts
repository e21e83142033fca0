import type { Observable, Subscription } from 'rxjs';
import type { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { ScreenAddress } from './screen-address.ts';
import type { ScreenId } from './screen-id.ts';

/** Opens and closes the camera editor and the map as the client commands. */
export class ClientCommandNavigationInteractor {
  readonly #subscriptions: readonly Subscription[];

  constructor(
    private readonly navigation: GameNavigationInteractor,
    cameraToggles: Observable<boolean>,
    mapToggles: Observable<boolean>,
  ) {
    this.#subscriptions = [this.#follow('camera', cameraToggles), this.#follow('map', mapToggles)];
  }

  dispose(): void {
    for (const subscription of this.#subscriptions) subscription.unsubscribe();
  }

  #follow(screenId: ScreenId, toggles: Observable<boolean>): Subscription {
    return toggles.subscribe((isOpen) => {
      if (isOpen) this.navigation.pushAddress(new ScreenAddress(screenId));
      else this.navigation.closeScreen(screenId);
    });
  }
}
