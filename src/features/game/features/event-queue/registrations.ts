/*
 * Registers the queue interactor and cubit and hooks them into the game's status, HUD and overlay
 * resets.
 */
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { EventQueueInteractor } from './domain/event-queue-interactor.ts';
import { EventQueueCubit } from './presentation/event-queue-cubit.ts';
import { EventQueueHud } from './presentation/event-queue-hud.tsx';

export const eventQueue: GameFeature = {
  register(it) {
    // One shared instance, so the client's calls, the overlay reset and the cubit all work on the
    // same list.
    it.singleton(EventQueueInteractor, [GameLaunchInteractor]);
    it.factory(EventQueueCubit, [EventQueueInteractor]);
  },
  blocs: [EventQueueCubit],
  status: [statusOf(EventQueueCubit, ({ length }) => ({ hasEventQueue: length > 0 }))],
  hudBlocks: { eventQueue: EventQueueHud },
  overlayOwners: [{ place: 15, owner: EventQueueInteractor }],
};
