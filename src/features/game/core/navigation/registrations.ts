import type { Registry } from '../../../../core/di/locator.ts';
import { ActionsMenuService } from '../../features/actions-menu/data/actions-menu-service.ts';
import { CameraEditorService } from '../../features/camera-editor/data/camera-editor-service.ts';
import { HudService } from '../../features/hud/data/hud-service.ts';
import { MapOverlayService } from '../../features/map-overlay/data/map-overlay-service.ts';
import { GameLaunchInteractor } from '../bootstrap/game-launch-interactor.ts';
import { ClientInteraction } from '../client-interaction/client-interaction.ts';
import { ClientCommandNavigationInteractor } from './client-command-navigation-interactor.ts';
import { GameNavigationCubit } from './game-navigation-cubit.ts';
import { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { GameNavigationService } from './game-navigation-service.ts';

export function registerNavigation(it: Registry) {
  it.lazySingleton(ActionsMenuService, (get) => new ActionsMenuService(get(ClientInteraction)));
  it.singleton(CameraEditorService, () => new CameraEditorService(), {
    dispose: (service) => service.dispose(),
  });
  it.singleton(MapOverlayService, () => new MapOverlayService(), {
    dispose: (service) => service.dispose(),
  });
  it.singleton(GameNavigationService, (get) => new GameNavigationService(get(ClientInteraction)));
  it.singleton(
    GameNavigationInteractor,
    (get) =>
      new GameNavigationInteractor(
        get(GameNavigationService),
        get(HudService),
        get(ActionsMenuService),
        get(GameLaunchInteractor).phaseStream,
      ),
    { dispose: (interactor) => interactor.dispose() },
  );
  it.singleton(
    ClientCommandNavigationInteractor,
    (get) =>
      new ClientCommandNavigationInteractor(
        get(GameNavigationInteractor),
        get(CameraEditorService).toggleStream,
        get(MapOverlayService).toggleStream,
      ),
    { dispose: (interactor) => interactor.dispose() },
  );
  it.factory(GameNavigationCubit, (get) => new GameNavigationCubit(get(GameNavigationInteractor)));
}
