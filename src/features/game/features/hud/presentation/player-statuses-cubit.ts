import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerService } from '../data/player-service.ts';

interface PlayerStatusesState {
  /** Nothing until the client has told it. */
  health?: number;
}

export class PlayerStatusesCubit extends BaseBloc<PlayerStatusesState> {
  constructor(player: PlayerService) {
    super({});
    this.cancelOnDispose(
      player.hpStream.subscribe((health) => this.safeEmit({ health })),
      'hp',
    );
  }
}
