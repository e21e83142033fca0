import { BaseBloc } from '../../../../../core/bloc/base-bloc.ts';
import type { ServerTimeInteractor } from '../domain/server-time-interactor.ts';

export class ServerTimeCubit extends BaseBloc<{ time: Date }> {
  constructor(private readonly serverTime: ServerTimeInteractor) {
    super({ time: serverTime.time });
  }

  init(): void {
    this.cancelOnDispose(
      this.serverTime.timeStream.subscribe((time) => this.safeEmit({ time })),
      'time',
    );
  }
}
