/*
 * Tells the client which spawn place was chosen, as a number from `spawnSystemIds`: `house` goes
 * out as 2. A failed call is logged and turned into a result.
 */
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { type SpawnPlaceId, spawnSystemIds } from '../domain/spawn-place.ts';

class SpawnSelectPlaceNonFatalException extends NonFatalException {}

export class SpawnSelectService extends Loggable {
  protected override readonly logSource = 'spawnSelect';

  constructor(private readonly client: PlayerClient) {
    super();
  }

  /** Whether the client was told. */
  async selectPlace(id: SpawnPlaceId): Promise<boolean> {
    this.logDebug(`[spawnSelect] selectPlace: spawnPlaceId=${spawnSystemIds[id]}`);
    try {
      await this.client.callMethod('spawnSelect:selectPlace', [spawnSystemIds[id]]);
      return true;
    } catch (original) {
      this.logHandle(
        new SpawnSelectPlaceNonFatalException({ original }),
        '[spawnSelect] error selectPlace',
      );
      // The caller gets `false` rather than a rejection, so it can let the player choose again
      // without a `catch`.
      return false;
    }
  }
}
