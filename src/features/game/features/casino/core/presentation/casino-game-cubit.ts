import { timer } from 'rxjs';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { type CasinoSound, casinoSoundIds } from '../domain/casino-sound.ts';

/** The state holder of one game. It has no state until the client has described the game. */
export abstract class CasinoGameCubit<S, E> extends EventsBloc<S | undefined, E> {
  /** A table stays on the screen until the client closes it, but is no longer heard. */
  protected hasLeft = false;
  #isMoving = false;

  constructor(private readonly sounds: SoundInteractor) {
    super(undefined);
  }

  /**
   * Sends what the player does at a table. Further taps send nothing until the table has answered
   * with its next state, or for two seconds.
   */
  protected move(send: () => void): void {
    if (this.#isMoving) return;
    this.#isMoving = true;
    this.listen('move', timer(2000), () => this.endMove());
    send();
  }

  protected endMove(): void {
    this.#isMoving = false;
  }

  protected play(name: CasinoSound): void {
    if (this.hasLeft || this.isClosed) return;
    void this.sounds.play({ name, soundId: casinoSoundIds[name] });
  }
}
