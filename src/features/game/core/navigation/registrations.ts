/*
 * Registers the navigation services, the interactor that owns the stack and the classes built on
 * it. `ClientInteraction` and `GameLaunchInteractor` must be registered elsewhere, as the services
 * and the interactor ask for them.
 */
import type { Registry } from '#core/di/locator.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ActionsMenuService } from './actions-menu-service.ts';
import { ClientCommandNavigationInteractor } from './client-command-navigation-interactor.ts';
import { GameNavigationCubit } from './game-navigation-cubit.ts';
import { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { GameNavigationService } from './game-navigation-service.ts';
import { GameWidgetsService } from './game-widgets-service.ts';

export function registerNavigation(it: Registry) {
  it.lazySingleton(ActionsMenuService, [ClientInteraction]);
  it.lazySingleton(GameWidgetsService, [ClientInteraction]);
  it.singleton(GameNavigationService, [ClientInteraction]);
  // Built by a function because it needs the `phaseStream` of the launch interactor, not the
  // interactor itself, which a plain list of dependencies can't express.
  it.singleton(
    GameNavigationInteractor,
    (get) =>
      new GameNavigationInteractor(
        get(GameNavigationService),
        get(GameWidgetsService),
        get(ActionsMenuService),
        get(GameLaunchInteractor).phaseStream,
      ),
  );
  it.lazySingleton(ClientCommandNavigationInteractor, [GameNavigationInteractor]);
  // Cubits hold only a copy of the state; the stack stays in the one interactor they are given.
  it.factory(GameNavigationCubit, [GameNavigationInteractor]);
}
