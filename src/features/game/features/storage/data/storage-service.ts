import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';

/** The storage's questions to the client, and its answers. A failed call reaches the caller. */
export class StorageService extends Loggable {
  protected override readonly logSource = 'storage';
  readonly #moveValidity = new Subject<{ itemId: number; quantity: number; isValid: boolean }>();

  readonly moveValidityStream = this.#moveValidity.asObservable();

  constructor(private readonly client: ClientInteraction) {
    super();
  }

  async validateItemMove(itemId: number, quantity: number): Promise<void> {
    this.logDebug(`StorageService: validateItemMove: itemId=${itemId} quantity=${quantity}`);
    await this.client.callMethod('storage:validateItemMove', [itemId, quantity]);
  }

  isValidItemMove(itemId: number, quantity: number, isValid: boolean): void {
    this.logDebug(
      `StorageService: isValidItemMove: itemId=${itemId} quantity=${quantity} isValid=${isValid}`,
    );
    this.#moveValidity.next({ itemId, quantity, isValid });
  }

  dispose(): void {
    this.#moveValidity.complete();
  }
}
