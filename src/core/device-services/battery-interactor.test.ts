import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { BatteryInteractor } from './battery-interactor.ts';

test('the status waits for a level, follows the charger at once, and never repeats', async () => {
  vi.useFakeTimers();
  const chargingChanges = new Subject<boolean>();
  const getLevel = vi.fn(async () => 0.37).mockRejectedValueOnce(new Error('unknown'));
  const seen: unknown[] = [];
  const watch = new BatteryInteractor({ chargingChanges, getLevel, isCharging: async () => false })
    .watchStatus()
    .subscribe((status) => seen.push(status));
  await vi.advanceTimersByTimeAsync(29_000);
  expect(seen).toEqual([]);
  await vi.advanceTimersByTimeAsync(61_000);
  chargingChanges.next(true);
  watch.unsubscribe();
  expect(seen).toEqual([
    { level: 0.37, isCharging: false },
    { level: 0.37, isCharging: true },
  ]);
});
