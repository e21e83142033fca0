import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ClientCommandNavigationInteractor } from '#game/core/navigation/client-command-navigation-interactor.ts';
import { MapOverlayService } from './data/map-overlay-service.ts';

export const mapOverlay: GameFeature = {
  register(it) {
    it.singleton(MapOverlayService, (get) => {
      const service = new MapOverlayService();
      get(ClientCommandNavigationInteractor).follow('map', service.toggleStream);
      return service;
    });
  },
};
