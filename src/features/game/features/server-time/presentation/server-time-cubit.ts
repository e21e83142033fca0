/*
 * Holds the last reported server time as state. It follows `timeStream`, not the ticking stream,
 * so no state is emitted each second.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { ServerTimeInteractor } from '../domain/server-time-interactor.ts';

export class ServerTimeCubit extends BaseBloc<{ time: Date }> {
  constructor(serverTime: ServerTimeInteractor) {
    super({ time: serverTime.time });
    this.listen('time', serverTime.timeStream, (time) => this.safeEmit({ time }));
  }
}
