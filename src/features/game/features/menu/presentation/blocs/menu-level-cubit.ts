/*
 * Mirrors the player's progress into bloc state for the menu; undefined until the first value
 * arrives.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type {
  PlayerProgressEntity,
  PlayerProgressInteractor,
} from '#game/core/player/player-progress-interactor.ts';

export class MenuLevelCubit extends BaseBloc<PlayerProgressEntity | undefined> {
  constructor(player: PlayerProgressInteractor) {
    super(undefined);
    this.mirror(player.progress, 'progress');
  }
}
