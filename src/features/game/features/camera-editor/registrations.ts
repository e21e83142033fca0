import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ClientCommandNavigationInteractor } from '#game/core/navigation/client-command-navigation-interactor.ts';
import { CameraEditorService } from './data/camera-editor-service.ts';

export const cameraEditor: GameFeature = {
  register(it) {
    it.singleton(CameraEditorService, (get) => {
      const service = new CameraEditorService();
      get(ClientCommandNavigationInteractor).follow('camera', service.toggleStream);
      return service;
    });
  },
};
