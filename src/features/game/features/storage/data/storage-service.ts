/*
 * Splits each question to the client from its answer. A question goes out as a method call; the
 * answer comes in later as a separate call, which StorageWrapper hands to the on… methods or
 * isValidItemMove, and leaves through one of three streams. Matching answers to questions is left
 * to the listeners, by the ids in the events.
 */
import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** The client counts each of them by a call of its own. */
export type OwnedKind = 'Item' | 'Skin' | 'Vehicle';

const idName = (kind: OwnedKind) => (kind === 'Item' ? 'itemId' : 'gameObjectId');

/** The storage's questions to the client, and its answers. A failed call reaches the caller. */
export class StorageService extends Loggable {
  protected override readonly logSource = 'storage';
  /**
   * A Subject replays nothing, so a listener has to subscribe before it asks or it may miss the
   * answer.
   */
  readonly #moveValidity = new Subject<{ itemId: number; quantity: number; isValid: boolean }>();
  readonly #maxTake = new Subject<{ itemId: number; maxQuantity: number }>();
  readonly #counts = new Subject<{ kind: OwnedKind; id: number; quantity: number }>();

  readonly moveValidityStream = this.#moveValidity.asObservable();
  readonly maxTakeStream = this.#maxTake.asObservable();
  readonly countStream = this.#counts.asObservable();

  constructor(private readonly client: PlayerClient) {
    super();
  }

  /**
   * Resolves when the call is done, without the verdict; that comes through moveValidityStream.
   */
  async validateItemMove(itemId: number, quantity: number): Promise<void> {
    this.logDebug(`StorageService: validateItemMove: itemId=${itemId} quantity=${quantity}`);
    await this.client.callMethod('storage:validateItemMove', [itemId, quantity]);
  }

  async itemMoved(operationId: string): Promise<void> {
    this.logDebug(`StorageService: itemMoved: operationId=${operationId}`);
    await this.client.callMethod('storage:itemMoved', [operationId]);
  }

  async requestMaxTakeQuantity(itemId: number): Promise<void> {
    this.logDebug(`StorageService: requestMaxTakeQuantity: itemId=${itemId}`);
    await this.client.callMethod('storage:requestMaxTakeQuantity', [itemId]);
  }

  /**
   * The kind is part of the method name: 'Vehicle' calls 'storage:getVehicleCount'. Renaming a
   * kind would change what the client is asked.
   */
  async requestCount(kind: OwnedKind, id: number): Promise<void> {
    this.logDebug(`StorageService: request${kind}Count: ${idName(kind)}=${id}`);
    await this.client.callMethod(`storage:get${kind}Count`, [id]);
  }

  onMaxTakeQuantity(itemId: number, maxQuantity: number): void {
    this.logDebug(`StorageService: onMaxTakeQuantity: itemId=${itemId} maxQuantity=${maxQuantity}`);
    this.#maxTake.next({ itemId, maxQuantity });
  }

  onCount(kind: OwnedKind, id: number, quantity: number): void {
    this.logDebug(`StorageService: onSend${kind}Count: ${idName(kind)}=${id} quantity=${quantity}`);
    this.#counts.next({ kind, id, quantity });
  }

  isValidItemMove(itemId: number, quantity: number, isValid: boolean): void {
    this.logDebug(
      `StorageService: isValidItemMove: itemId=${itemId} quantity=${quantity} isValid=${isValid}`,
    );
    this.#moveValidity.next({ itemId, quantity, isValid });
  }

  /**
   * Completing ends the streams for all listeners; a firstValueFrom still waiting on one rejects,
   * and later answers go nowhere.
   */
  dispose(): void {
    this.#moveValidity.complete();
    this.#maxTake.complete();
    this.#counts.complete();
  }
}
