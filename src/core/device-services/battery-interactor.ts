import { dequal } from 'dequal';
import {
  catchError,
  combineLatest,
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  interval,
  type Observable,
  startWith,
  switchMap,
} from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { Battery } from '#platform/device/battery.ts';

const readingIntervalMs = 30_000;

class BatteryReadNonFatalException extends NonFatalException {}

export interface BatteryStatusEntity {
  /** From 0 to 1. */
  level: number;
  isCharging: boolean;
}

export class BatteryInteractor extends Loggable {
  protected override readonly logSource = 'battery';

  constructor(private readonly battery: Battery) {
    super();
  }

  /** Says nothing while no level is known, and never fails. */
  watchStatus(): Observable<BatteryStatusEntity> {
    return combineLatest({
      level: interval(readingIntervalMs).pipe(
        startWith(0),
        switchMap(() => this.#read('level', 'getLevel')),
        filter((level) => level !== undefined),
      ),
      isCharging: concat(
        defer(async () => (await this.#read('state', 'isCharging')) ?? false),
        this.battery.chargingChanges.pipe(catchError(() => EMPTY)),
      ),
    }).pipe(distinctUntilChanged(dequal));
  }

  async #read<M extends 'getLevel' | 'isCharging'>(operation: string, method: M) {
    try {
      return (await this.battery[method]()) as Awaited<ReturnType<Battery[M]>>;
    } catch (original) {
      this.logHandle(
        new BatteryReadNonFatalException({ operation, original }),
        `[BatteryRepositoryImpl] ${method} failed`,
      );
      return undefined;
    }
  }
}
