import { defer, fromEvent, map, merge, type Observable, switchMap } from 'rxjs';

interface BatteryManager extends EventTarget {
  readonly level: number;
  readonly charging: boolean;
}

declare global {
  interface Navigator {
    getBattery(): Promise<BatteryManager>;
  }
}

/** A browser calls a full battery on the mains charging too. */
const isCharging = ({ charging, level }: BatteryManager) => charging && level < 1;

export class Battery {
  readonly chargingChanges: Observable<boolean> = defer(() => navigator.getBattery()).pipe(
    switchMap((battery) =>
      merge(fromEvent(battery, 'chargingchange'), fromEvent(battery, 'levelchange')).pipe(
        map(() => isCharging(battery)),
      ),
    ),
  );

  /** From 0 to 1. */
  async getLevel(): Promise<number> {
    return Math.min(Math.max((await navigator.getBattery()).level, 0), 1);
  }

  async isCharging(): Promise<boolean> {
    return isCharging(await navigator.getBattery());
  }
}
