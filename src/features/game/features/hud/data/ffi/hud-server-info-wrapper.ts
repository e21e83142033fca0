/*
 * Receives the client's calls about the player's server data and passes them to the service as one
 * object, or clears it. The parameter kinds in the decorator stand in the order of the method's
 * arguments.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { HudServerInfoService } from '../hud-server-info-service.ts';

@ClientCallableClass('serverInfo')
export class HudServerInfoWrapper {
  @ClientCallable(text, int, text)
  refreshServerInfo(username: string, playerId: number, clientVersion: string) {
    getIt.get(HudServerInfoService).refreshServerInfo({ username, playerId, clientVersion });
  }

  @ClientCallable()
  reset() {
    getIt.get(HudServerInfoService).reset();
  }
}
