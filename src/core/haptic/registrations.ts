/*
 * Shares one manager, made at first need over the device's vibrator, and builds a new cubit for
 * each request.
 */
import type { Registry } from '#core/di/locator.ts';
import { Vibrator } from '#platform/device/vibrator.ts';
import { HapticCubit } from './haptic-cubit.ts';
import { HapticManager } from './haptic-manager.ts';

export function registerHaptic(it: Registry) {
  it.lazySingleton(HapticManager, () => new HapticManager(new Vibrator()));
  it.factory(HapticCubit, [HapticManager]);
}
