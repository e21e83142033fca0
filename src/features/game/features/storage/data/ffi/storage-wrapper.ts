/*
 * Takes the client's calls under 'storage' and passes them on to StorageService, which is looked
 * up at each call. Nothing is kept or decided here.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int } from '#game/core/client-interaction/parameter.ts';
import { StorageService } from '../storage-service.ts';

@ClientCallableClass('storage')
export class StorageWrapper {
  /**
   * The parsers stand in the order of the method's arguments, so a change to one list needs the
   * same change to the other.
   */
  @ClientCallable(int, int, flag)
  isValidItemMove(itemId: number, quantity: number, isValid: boolean) {
    getIt.get(StorageService).isValidItemMove(itemId, quantity, isValid);
  }

  @ClientCallable(int, int)
  onMaxTakeQuantity(itemId: number, maxQuantity: number) {
    getIt.get(StorageService).onMaxTakeQuantity(itemId, maxQuantity);
  }

  /**
   * The three count calls end in one onCount, and the kind given here is what keeps equal ids of
   * different kinds apart.
   */
  @ClientCallable(int, int)
  sendItemCount(itemId: number, quantity: number) {
    getIt.get(StorageService).onCount('Item', itemId, quantity);
  }

  @ClientCallable(int, int)
  sendVehicleCount(gameObjectId: number, quantity: number) {
    getIt.get(StorageService).onCount('Vehicle', gameObjectId, quantity);
  }

  @ClientCallable(int, int)
  sendSkinCount(gameObjectId: number, quantity: number) {
    getIt.get(StorageService).onCount('Skin', gameObjectId, quantity);
  }
}
