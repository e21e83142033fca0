/*
 * Turns a named mode into a pattern and plays it on the device. Whatever the vibrator throws is
 * wrapped in a non-fatal exception and logged, so neither method passes it on to the caller.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { Vibrator } from '#platform/device/vibrator.ts';
import type { HapticMode } from './haptic-mode.ts';
import { HapticPlatformNonFatalException } from './haptic-platform-non-fatal-exception.ts';

/** Milliseconds of vibration and of rest, in turn. */
const patterns: Readonly<Record<HapticMode, readonly number[]>> = {
  success: [15, 70, 30],
  error: [40, 50, 40, 50, 60],
  warning: [30, 90, 15],
  selection: [8],
  rigid: [12],
  soft: [20],
  heavy: [45],
  medium: [28],
  light: [14],
};

/** Vibrates. A device that fails at it must not disturb whoever asked. */
export class HapticManager extends Loggable {
  protected override readonly logSource = 'haptic';

  constructor(private readonly vibrator: Vibrator) {
    super();
  }

  safeHasVibration(): boolean {
    try {
      return this.vibrator.exists;
    } catch (error) {
      this.logHandle(
        new HapticPlatformNonFatalException('Failed to check vibration support', error),
      );
      // A failed check counts as having no vibrator, so a `HapticCubit` built on it starts
      // disabled.
      return false;
    }
  }

  safeVibrateFeedback(mode: HapticMode): void {
    try {
      // For 'success' this plays 15 ms, rests 70 ms and plays 30 ms.
      this.vibrator.vibrate(patterns[mode]);
    } catch (error) {
      this.logHandle(
        new HapticPlatformNonFatalException('Failed to execute haptic feedback', error),
      );
    }
  }
}
