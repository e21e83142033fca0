/** Keeps the screen on. A browser lets go when the page is hidden, so it is asked again at each return. */
export class WakeLock {
  #lock: Promise<WakeLockSentinel | undefined> | undefined;

  readonly #renew = () => {
    if (document.hidden) return;
    this.#lock = navigator.wakeLock.request().catch(() => undefined);
  };

  async enable(): Promise<void> {
    document.addEventListener('visibilitychange', this.#renew);
    const lock = navigator.wakeLock.request();
    this.#lock = lock.catch(() => undefined);
    await lock;
  }

  async disable(): Promise<void> {
    document.removeEventListener('visibilitychange', this.#renew);
    await (await this.#lock)?.release();
  }
}
