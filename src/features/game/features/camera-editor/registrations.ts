/*
 * Registers the camera editor and ties the client's toggle to the camera route. The service is
 * shared, while a cubit is made anew and so starts from its default values.
 */
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ClientCommandNavigationInteractor } from '#game/core/navigation/client-command-navigation-interactor.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { CameraEditorService } from './data/camera-editor-service.ts';
import { CameraEditorCubit } from './presentation/camera-editor-cubit.ts';

export const cameraEditor: GameFeature = {
  register(it) {
    it.singleton(CameraEditorService, (get) => {
      const service = new CameraEditorService(get(PlayerClient), get(GameNavigationInteractor));
      // Followed before the service is handed out, because its toggles are not replayed: one sent
      // before this line would never open the screen.
      get(ClientCommandNavigationInteractor).follow('camera', service.toggleStream);
      return service;
    });
    it.factory(CameraEditorCubit, [CameraEditorService]);
  },
  routes: [
    screenRoute(
      'camera',
      lazy(() => import('./presentation/camera-editor-page.tsx')),
    ),
  ],
};
