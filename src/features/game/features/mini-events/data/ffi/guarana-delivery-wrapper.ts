/*
 * Passes the client's guarana delivery reports to the service, which publishes them as they come;
 * the parameter kinds follow the order of the method's parameters.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { GuaranaDeliveryService } from '../guarana-delivery-service.ts';

@ClientCallableClass('guaranaDelivery')
export class GuaranaDeliveryWrapper {
  @ClientCallable(text, text, int)
  update(hijackerName: string, statusText: string, timeInSeconds: number) {
    getIt.get(GuaranaDeliveryService).update(hijackerName, statusText, timeInSeconds);
  }
}
