import { EventsBloc } from '#core/bloc/events-bloc.ts';
import { SingleMove } from '#game/core/client-interaction/single-move.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { type CasinoSound, casinoSoundIds } from '../domain/casino-sound.ts';

/** The state holder of one game. It has no state until the client has described the game. */
export abstract class CasinoGameCubit<S, E> extends EventsBloc<S | undefined, E> {
  /** A table stays on the screen until the client closes it, but is no longer heard. */
  protected hasLeft = false;
  readonly #move = new SingleMove();

  constructor(private readonly sounds: SoundInteractor) {
    super(undefined);
  }

  /** Sends what the player does at a table. */
  protected move(send: () => void): void {
    if (this.#move.begin()) send();
  }

  protected endMove(): void {
    this.#move.end();
  }

  protected play(name: CasinoSound): void {
    if (this.hasLeft || this.isClosed) return;
    void this.sounds.play({ name, soundId: casinoSoundIds[name] });
  }
}
