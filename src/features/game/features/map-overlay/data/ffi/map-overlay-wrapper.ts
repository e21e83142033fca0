/*
 * Turns the client's gameMap:open call into a request to MapOverlayService to show the overlay.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { MapOverlayService } from '../map-overlay-service.ts';

@ClientCallableClass('gameMap')
export class MapOverlayWrapper {
  @ClientCallable()
  open() {
    getIt.get(MapOverlayService).onMapOpen();
  }
}
