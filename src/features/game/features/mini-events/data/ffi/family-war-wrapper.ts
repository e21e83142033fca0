/*
 * Passes the client's family war standing on to the service. The lists arrive with elements of
 * unknown type, and it is the service that sorts out what is usable in them.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, list } from '#game/core/client-interaction/parameter.ts';
import { FamilyWarService } from '../family-war-service.ts';

@ClientCallableClass('familyWar')
export class FamilyWarWrapper {
  @ClientCallable(flag, list, list, list, int)
  update(
    showNames: boolean,
    names: unknown[],
    colors: unknown[],
    scores: unknown[],
    timeInSeconds: number,
  ) {
    getIt.get(FamilyWarService).update(showNames, names, colors, scores, timeInSeconds);
  }
}
