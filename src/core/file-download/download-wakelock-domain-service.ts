/*
 * Holds the platform wake lock through a set of group numbers: the first holder switches it on and
 * the last one to leave switches it off. Groups may overlap in time, and a rejected switch is
 * logged so that the caller carries on.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { WakeLock } from '#platform/device/wake-lock.ts';

/** Keeps the device awake while any group downloads. */
export class DownloadWakelockDomainService extends Loggable {
  protected override readonly logSource = 'downloads';
  readonly #holders = new Set<number>();

  constructor(private readonly lock: WakeLock) {
    super();
  }

  async acquire(group: number): Promise<void> {
    // Read before the add, with no await between, so of two overlapping first calls just one
    // enables the lock.
    const wasFree = this.#holders.size === 0;
    this.#holders.add(group);
    if (wasFree) await this.#switch('enable');
  }

  async release(group: number): Promise<void> {
    if (this.#holders.delete(group) && this.#holders.size === 0) await this.#switch('disable');
  }

  async releaseAll(): Promise<void> {
    await Promise.all([...this.#holders].map((group) => this.release(group)));
  }

  #switch(way: 'enable' | 'disable'): Promise<void> {
    return this.lock[way]().catch((error: unknown) =>
      this.logWarning(`[DownloadWakelockDomainService] Failed to ${way} wakelock`, error),
    );
  }
}
