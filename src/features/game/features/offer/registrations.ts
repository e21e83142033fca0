/*
 * Registers the pack loader as a lazy singleton, made on first use. The list follows the order of
 * the constructor's parameters: HTTP client, base URL, launch data, game client.
 */
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { OfferInteractor } from './offer-interactor.ts';

export const offer: GameFeature = {
  register(it) {
    it.lazySingleton(OfferInteractor, [
      named.masterAuthorizedDio,
      named.shopUrl,
      GameInitDataInteractor,
      PlayerClient,
    ]);
  },
};
