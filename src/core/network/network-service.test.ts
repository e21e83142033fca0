/*
 * Checks that states follow changes, not events: three browser events give two states, the first
 * being the current one on subscription.
 */
import { expect, test, vi } from 'vitest';
import { Connectivity } from '#platform/device/connectivity.ts';
import { NetworkService, type NetworkState } from './network-service.ts';

test('a lost connection is told once', () => {
  const states: NetworkState[] = [];
  new NetworkService(new Connectivity()).states.subscribe((state) => states.push(state));
  window.dispatchEvent(new Event('online'));
  // The event itself carries no state, so `onLine` has to change before it is dispatched.
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  window.dispatchEvent(new Event('offline'));
  expect(states).toEqual([
    expect.objectContaining({ isConnected: true, name: expect.any(String) }),
    { isConnected: false, kind: 'none' },
  ]);
});
