/*
 * Polls the battery level and the latency to the selected server on two timers, and publishes the
 * latest of each as a stream. Nothing is measured before start, and dispose ends both the timers
 * and the streams.
 */
import { BehaviorSubject, interval, merge, type Subscription, startWith, tap } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { PingService } from '#core/server/ping-service.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { Battery } from '#platform/device/battery.ts';

/**
 * The startWith runs the action at once on subscribing, not only after the first period.
 */
const every = (ms: number, action: () => void) => interval(ms).pipe(startWith(0), tap(action));

/** Measures the battery and the way to the selected server, while somebody wants to know. */
export class HudDeviceInfoService extends Loggable {
  protected override readonly logSource = 'ping';
  readonly #battery = new BehaviorSubject(-1);
  readonly #ping = new BehaviorSubject<number | undefined>(undefined);
  #timers: Subscription | undefined;

  /** In percent; -1 until the first reading. */
  readonly batteryStream = this.#battery.asObservable();
  /** In milliseconds; nothing after a measurement that failed. */
  readonly pingStream = this.#ping.asObservable();

  constructor(
    private readonly battery: Pick<Battery, 'getLevel'>,
    private readonly ping: PingService,
    private readonly servers: ServerSelectRepository,
  ) {
    super();
  }

  start(): void {
    // A second start replaces the timers, so the measurements don't double.
    this.stop();
    this.#timers = merge(
      every(10_000, () => void this.#measurePing()),
      every(60_000, () => void this.#readBattery()),
    ).subscribe();
  }

  stop(): void {
    this.#timers?.unsubscribe();
  }

  dispose(): void {
    this.stop();
    this.#battery.complete();
    this.#ping.complete();
  }

  async #measurePing(): Promise<void> {
    const apiUrl = this.servers.getSelectedServer()?.apiUrl;
    // Without a selected server nothing is sent, so the last value stands.
    if (apiUrl) this.#ping.next(await this.ping.getHttpLatency(apiUrl));
  }

  async #readBattery(): Promise<void> {
    try {
      // The level is a share of 1: 0.57 times 100 gives 56.99999999999999 in floating point, which
      // rounds to 57. A failed reading is logged and leaves the last level.
      this.#battery.next(Math.round(100 * (await this.battery.getLevel())));
    } catch (error) {
      this.logHandle(error, '[HudBatteryService] Failed to read battery level');
    }
  }
}
