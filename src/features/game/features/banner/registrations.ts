/*
 * Plugs banners into the game: it registers their services, routes, status and slot gate. The gate
 * reports a free slot to the cubit, which passes it to the queue; the queue's current banner comes
 * back through the cubit into the game status. Both interactors are shared, so every cubit works
 * on the same queue.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { ServerSessionInteractor } from '#core/server/server-session-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { useBannerSlotGate } from '#game/core/host/banner-slot-gate.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { bannerRoutes } from '#game/core/navigation/game-route-stack-builder.ts';
import { BannerRepository } from './data/banner-repository.ts';
import { BannerInteractor } from './domain/banner-interactor.ts';
import { BannerQueueInteractor } from './domain/banner-queue-interactor.ts';
import { BannerQueueCubit } from './presentation/banner-queue-cubit.ts';

/**
 * One lazy page serves all the banner routes, and its code is loaded apart from this module.
 */
const page = lazy(() => import('./presentation/banner-modal-page.tsx'));

/**
 * Draws nothing. It exists as a component because the gate is a hook and needs a place in the tree
 * below the cubit's provider.
 */
function BannerSlotGate() {
  const queue = useBloc(BannerQueueCubit);
  useBannerSlotGate((isFree) => queue.setSlotFree(isFree));
  return null;
}

export const banner: GameFeature = {
  // The repository is a factory, so the two interactors do not share an instance: state kept in it
  // would not pass from one to the other. What they must share belongs in the queue.
  register(it) {
    it.factory(BannerRepository, [
      named.masterAuthorizedDio,
      named.shopUrl,
      GameInitDataInteractor,
      PlayerClient,
    ]);
    it.lazySingleton(BannerQueueInteractor, [
      BannerRepository,
      ImageLoadInteractor,
      AnalyticsInteractor,
    ]);
    // At once: it listens for server entries.
    it.singleton(BannerInteractor, [
      BannerRepository,
      BannerQueueInteractor,
      AnalyticsInteractor,
      GameInitDataInteractor,
      ServerSessionInteractor,
    ]);
    // A new cubit can come and go with the interface while the queue and the interactor behind it
    // remain.
    it.factory(BannerQueueCubit, [BannerQueueInteractor, BannerInteractor]);
  },
  routes: Object.values(bannerRoutes).map((name) => appModalRoute(name, page)),
  blocs: [BannerQueueCubit],
  status: [statusOf(BannerQueueCubit, (queuedBanner) => ({ queuedBanner }))],
  listeners: [BannerSlotGate],
  overlayOwners: [{ place: 7, owner: BannerQueueInteractor }],
};
