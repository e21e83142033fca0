import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { AppsflyerInteractor } from './appsflyer-interactor.ts';
import { AppsflyerSdkService } from './appsflyer-sdk-service.ts';

test('the id is asked for once and stored on the account until that has worked', async () => {
  let asked = 0;
  const bodies: unknown[] = [];
  await startApp({
    standIns: [[AppsflyerSdkService, new AppsflyerSdkService('key', 'direct')]],
    device: { 'appsflyer getAppsFlyerUID': () => `id-${++asked}` },
    backEnd: {
      'PATCH /api/v1/accounts/me': async (request) =>
        new Response(null, { status: bodies.push(await request.json()) === 1 ? 400 : 204 }),
    },
  });
  await Promise.all([1, 2, 3].map(() => getIt.get(AppsflyerInteractor).updateDataAfterAuth()));
  expect(bodies).toEqual([{ appsflyer_id: 'id-1' }, { appsflyer_id: 'id-1' }]);
});
