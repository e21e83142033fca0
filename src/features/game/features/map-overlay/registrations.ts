/*
 * Registers the map overlay and its lazily loaded screen, and lets the service's stream drive the
 * navigation.
 */
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ClientCommandNavigationInteractor } from '#game/core/navigation/client-command-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { MapOverlayService } from './data/map-overlay-service.ts';

export const mapOverlay: GameFeature = {
  register(it) {
    it.singleton(MapOverlayService, (get) => {
      const service = new MapOverlayService(get(PlayerClient));
      // Linked while the service is being created, before it is handed to anyone. The stream
      // doesn't replay, so an opening sent before this link would be lost.
      get(ClientCommandNavigationInteractor).follow('map', service.toggleStream);
      return service;
    });
  },
  routes: [
    screenRoute(
      'map',
      lazy(() => import('./presentation/map-overlay-page.tsx')),
    ),
  ],
};
