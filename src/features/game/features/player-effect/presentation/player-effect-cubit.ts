/*
 * Joins the current effect with whether its details card is open. Each value from the interactor's
 * stream maps to a state with the card closed, so a new effect doesn't inherit the open card of
 * the last one.
 */
import { map } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerEffect } from '../domain/player-effect.ts';
import type { PlayerEffectInteractor } from '../domain/player-effect-interactor.ts';

export class PlayerEffectCubit extends BaseBloc<{
  effect?: PlayerEffect;
  detailsVisible: boolean;
}> {
  constructor(private readonly effects: PlayerEffectInteractor) {
    super({ detailsVisible: false });
    this.mirror(
      effects.currentStream.pipe(map((effect) => ({ effect, detailsVisible: false }))),
      'effect',
    );
  }

  toggleDetails(): void {
    this.change({ detailsVisible: !this.state.detailsVisible });
  }

  hideDetails(): void {
    this.change({ detailsVisible: false });
  }

  /**
   * Changes no state itself: the interactor decides whether the effect is over, and the stream
   * brings the result.
   */
  expire(effect: PlayerEffect): void {
    this.effects.expire(effect);
  }
}
