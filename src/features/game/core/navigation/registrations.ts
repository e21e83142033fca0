import type { Registry } from '#core/di/locator.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ActionsMenuService } from '#game/features/actions-menu/data/actions-menu-service.ts';
import { CameraEditorService } from '#game/features/camera-editor/data/camera-editor-service.ts';
import { HudService } from '#game/features/hud/data/hud-service.ts';
import { MapOverlayService } from '#game/features/map-overlay/data/map-overlay-service.ts';
import { ClientCommandNavigationInteractor } from './client-command-navigation-interactor.ts';
import { GameNavigationCubit } from './game-navigation-cubit.ts';
import { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { GameNavigationService } from './game-navigation-service.ts';

export function registerNavigation(it: Registry) {
  it.lazySingleton(ActionsMenuService, [ClientInteraction]);
  it.singleton(CameraEditorService);
  it.singleton(MapOverlayService);
  it.singleton(GameNavigationService, [ClientInteraction]);
  it.singleton(
    GameNavigationInteractor,
    (get) =>
      new GameNavigationInteractor(
        get(GameNavigationService),
        get(HudService),
        get(ActionsMenuService),
        get(GameLaunchInteractor).phaseStream,
      ),
  );
  it.singleton(
    ClientCommandNavigationInteractor,
    (get) =>
      new ClientCommandNavigationInteractor(
        get(GameNavigationInteractor),
        get(CameraEditorService).toggleStream,
        get(MapOverlayService).toggleStream,
      ),
  );
  it.factory(GameNavigationCubit, [GameNavigationInteractor]);
}
