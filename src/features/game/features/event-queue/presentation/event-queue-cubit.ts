/*
 * Mirrors the interactor's queue list into bloc state, starting from an empty list.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { EventQueueEntry, EventQueueInteractor } from '../domain/event-queue-interactor.ts';

export class EventQueueCubit extends BaseBloc<readonly EventQueueEntry[]> {
  constructor(queues: EventQueueInteractor) {
    super([]);
    this.mirror(queues.entriesStream, 'entries');
  }
}
