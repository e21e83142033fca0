/*
 * Lets the game client make the device vibrate: the number it sends is turned into a haptic mode
 * and handed to the manager, which is looked up at each call.
 */
import { getIt } from '#core/di/get-it.ts';
import { HapticManager } from '#core/haptic/haptic-manager.ts';
import { hapticModeOfTypeId } from '#core/haptic/haptic-mode.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';

@ClientCallableClass('haptic')
export class HapticWrapper {
  @ClientCallable(int)
  vibrate(typeId: number) {
    getIt.get(HapticManager).safeVibrateFeedback(hapticModeOfTypeId(typeId));
  }
}
