/*
 * Passes the client's materials delivery reports to the service unchanged; two texts enclose two
 * numbers, and the kinds must keep that order to fit the parameters.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { MaterialsDeliveryService } from '../materials-delivery-service.ts';

@ClientCallableClass('materialsDelivery')
export class MaterialsDeliveryWrapper {
  @ClientCallable(text, int, int, text)
  update(statusText: string, count: number, materials: number, notifyText: string) {
    getIt.get(MaterialsDeliveryService).update(statusText, count, materials, notifyText);
  }
}
