/*
 * Turns sound requests into calls of the client's `game` service, each logged before it goes out.
 * It keeps no state and checks no ids: leaving out sounds without an id and repeated pauses is up
 * to `SoundInteractor`.
 */
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { type ClientValue, real } from '#game/core/client-interaction/client-json.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

/** The client plays the game's sounds; the application asks for them by number. */
export class SoundService extends ClientService {
  protected override readonly logSource = 'sound';

  constructor(client: ClientInteraction) {
    super(client, 'game');
  }

  playSound(soundId: number, isLoop: boolean): Promise<void> {
    // `real` makes the zeros go out as `0.0`; a plain 0 would be written as an integer.
    return this.#call('playScriptSound', [soundId, real(0), real(0), real(0), isLoop]);
  }

  stopSound(soundId: number): Promise<void> {
    return this.#call('stopScriptSound', [soundId]);
  }

  setAudioPaused(isPaused: boolean): Promise<void> {
    return this.#call('setAudioPaused', [isPaused]);
  }

  #call(method: string, args: readonly ClientValue[]): Promise<void> {
    this.logDebug(`[game] ${method} [${args.join(', ')}]`);
    return this.callClient(method, args);
  }
}
