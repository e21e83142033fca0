import { Vibrator } from '../../platform/device/vibrator.ts';
import type { Registry } from '../di/locator.ts';
import { HapticCubit } from './haptic-cubit.ts';
import { HapticManager } from './haptic-manager.ts';

export function registerHaptic(it: Registry) {
  it.lazySingleton(HapticManager, () => new HapticManager(new Vibrator()));
  it.factory(HapticCubit, (get) => new HapticCubit(get(HapticManager)));
}
