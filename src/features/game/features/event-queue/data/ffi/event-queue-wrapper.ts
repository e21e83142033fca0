/*
 * Receives the client's halloweenQueue calls and forwards them unchanged to EventQueueInteractor,
 * which does the checking of ids and counts.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int } from '#game/core/client-interaction/parameter.ts';
import { EventQueueInteractor } from '../../domain/event-queue-interactor.ts';

/**
 * Looked up on each call, so loading this module does not need the interactor to be registered
 * yet.
 */
const queues = () => getIt.get(EventQueueInteractor);

@ClientCallableClass('halloweenQueue')
export class EventQueueWrapper {
  /**
   * The parameter kinds stand in the order of the method's arguments.
   */
  @ClientCallable(int, int, int, flag)
  setQueue(gameId: number, joined: number, capacity: number, isJoined: boolean) {
    queues().setQueue(gameId, joined, capacity, isJoined);
  }

  @ClientCallable(int)
  removeQueue(gameId: number) {
    queues().removeQueue(gameId);
  }

  @ClientCallable(int, int)
  teleport(gameId: number, remainingSeconds: number) {
    queues().teleport(gameId, remainingSeconds);
  }

  @ClientCallable()
  clear() {
    queues().clear();
  }
}
