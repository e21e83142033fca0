/*
 * Starts from the interactor's current session and then mirrors its session stream, so widgets can
 * read it as bloc state.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CinematicInteractor } from '../domain/cinematic-interactor.ts';
import type { CinematicSession } from '../domain/cinematic-session.ts';

export class CinematicCubit extends BaseBloc<CinematicSession> {
  constructor(interactor: CinematicInteractor) {
    super(interactor.session);
    this.mirror(interactor.sessionStream, 'session');
  }
}
