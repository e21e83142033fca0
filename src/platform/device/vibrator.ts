/** The device's vibration motor. */
export class Vibrator {
  get exists(): boolean {
    return 'vibrate' in navigator;
  }

  /** @param pattern milliseconds of vibration and of rest, in turn */
  vibrate(pattern: readonly number[]): void {
    navigator.vibrate([...pattern]);
  }
}
