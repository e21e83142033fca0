/*
 * Puts a fake host under the service and checks both ways in which its calls end, and the method
 * names it sends. Failures are rejected as plain objects with a code. Each is logged with the
 * method's name, whether or not it reaches the caller.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Talker } from '#core/log/talker.ts';
import { fakeHost } from '#test/fake-host.ts';
import { ClientPlatformDomainService } from './client-platform-domain-service.ts';

test('a host may lack what only it needs, but not what the application asks', async () => {
  const service = new ClientPlatformDomainService();
  const calls = {
    'game:initGame': () => service.initGame('island'),
    'game:directClientPlatform': () => service.directClientPlatform(),
  };
  const outcomes: string[] = [];
  for (const code of ['missing_plugin', 'broken']) {
    fakeHost(() => Promise.reject({ code, message: 'no' }));
    for (const [method, call] of Object.entries(calls)) {
      const outcome = await call().then(
        () => 'goes on',
        (error: Error) => error.name,
      );
      // Read after each call, so that the last entry belongs to the call just made.
      const report = getIt.get(Talker).history.at(-1);
      expect(String(report?.exception)).toContain(`(method: ${method}, original: `);
      outcomes.push(`${outcome}, ${report?.message}`);
    }
  }
  const failed = 'ClientPlatformNonFatalException, [clientLifecycle] platform call failed';
  // The order is by code, then by method. Only `initGame` with 'missing_plugin' goes on, since it
  // needs no answer; `directClientPlatform` has to return one and fails with both codes.
  expect(outcomes).toEqual([
    'goes on, [clientLifecycle] method is not implemented on this platform',
    failed,
    failed,
    failed,
  ]);
});

test('the host loads and starts the client beside the page when it is told to', async () => {
  const asked: unknown[] = [];
  fakeHost(async (...call) => {
    asked.push(call);
    return 'loaded.so';
  });
  // The first toggle renames both loading calls, the second only `initGame`.
  for (const toggle of [
    featureToggles.clientLibsBackgroundLoad,
    featureToggles.clientInitBackground,
  ]) {
    vi.spyOn(toggle, 'isEnabled', 'get').mockReturnValue(true);
  }
  const service = new ClientPlatformDomainService();
  await service.loadAllLibs();
  expect(await service.loadDirectClient('new.so')).toBe('loaded.so');
  await service.initGame('island');
  // A call without arguments reaches the host with null, not an empty list.
  expect(asked).toEqual([
    ['client', 'game:loadAllLibsInBackground', null],
    ['client', 'game:loadDirectClientInBackground', ['new.so']],
    ['client', 'game:initGameInBackground', ['island']],
  ]);
});
