import { firstValueFrom } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CountryRepository } from '#core/country/country-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { AppError } from '#core/error/app-error.ts';
import { PingService } from '#core/server/ping-service.ts';
import { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { listedServer, testServer } from '#test/test-server.ts';
import { ChooseServerBloc, listedServers } from './choose-server-bloc.ts';

const usa = { country_code: 'usa' };
/**
 * Server 1 keeps the default country, which the first test reaches as "bra". Server 5 is offline
 * and is expected to go without a ping.
 */
const list = [
  listedServer(1),
  listedServer(4, usa),
  listedServer(5, { ...usa, is_online: false }),
  listedServer(6, usa),
];

async function open({ hasList = true, characters = (_: Request): unknown => [] } = {}) {
  const pinged: string[] = [];
  // push returns the new length, so each latency is the running number of the ping: the first
  // measured server gets 1, the second 2. The recorded character is the server's digit in its
  // address.
  const pings = { getHttpLatency: async (address: string) => pinged.push(address.charAt(13)) };
  await startApp({
    prefs: { country_code_alpha3: 'bra' },
    standIns: [[PingService, pings]],
    backEnd: { 'GET /api/v1/servers': () => list, 'GET /api/v1/characters': characters },
  });
  if (hasList) await getIt.get(ServerSyncInteractor).updateServerInfos();
  // Set before the bloc exists, so that its intervals start on the fake clock. setTimeout stays
  // real, because the wait below uses it to let the bloc's start finish.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const bloc = getIt.get(ChooseServerBloc);
  onTestFinished(() => bloc.close());
  await new Promise((resolve) => setTimeout(resolve));
  return { bloc, pinged, listed: () => listedServers(bloc.state).map(({ serverId }) => serverId) };
}

test("it opens on the current server's country, measures all once, then those that are shown", async () => {
  const { bloc, pinged, listed } = await open();
  expect([listed(), bloc.state.selectedServerId]).toEqual([[4, 5, 6], 4]);
  await vi.advanceTimersByTimeAsync(5000);
  bloc.changeCountry(CountryRepository.getCountryByCodeIso3166A3(' BRA '));
  expect(bloc.state).toMatchObject({ selectedServerId: undefined, currentServerId: 4 });
  await vi.advanceTimersByTimeAsync(5000);
  // Opening pings 1, 4 and 6 with latencies 1, 2 and 3. The first rotation step pings 4 again for
  // 4, and after the change of country the next step pings 1 for 5. By server the pings end as 5,
  // 4, 0 and 3, where 0 belongs to the offline server 5.
  expect(pinged.join('')).toBe('14641');
  expect(bloc.state.servers.map(({ ping }) => ping)).toEqual([5, 4, 0, 3]);
});

test('a measurement that is under way when the rotation begins anew still counts', async () => {
  const { bloc } = await open();
  const latency = Promise.withResolvers<number>();
  vi.spyOn(getIt.get(PingService), 'getHttpLatency').mockReturnValue(latency.promise);
  await vi.advanceTimersByTimeAsync(5000);
  // Restarts the rotation while the ping of server 4 is still pending. Its late answer must reach
  // servers[1] all the same.
  bloc.changeCountry(CountryRepository.getCountryByCodeIso3166A3('bra'));
  latency.resolve(77);
  await expect.poll(() => bloc.state.servers[1]?.ping).toBe(77);
});

test('opened without a list, it is filled by the refresh', async () => {
  const { bloc, listed } = await open({ hasList: false });
  expect([bloc.state.requestState, listed()]).toEqual(['success', []]);
  await vi.advanceTimersByTimeAsync(10_000);
  await expect.poll(listed).toEqual([4, 5, 6]);
});

test('each server shows its own character, or that it could not be asked', async () => {
  // Keyed by the Server-Number header. Server 1 gets an empty list, which counts as loaded without
  // a name, while the sex "other" on server 6 makes its answer end as an error.
  const answers: Record<string, unknown> = {
    4: [{ username: 'Ana_Lima', sex: 'female', account_key: 'hush' }],
    6: [{ username: 'Ivo_Reis', sex: 'other', account_key: 'hush' }],
  };
  const { bloc } = await open({
    characters: ({ headers }) => answers[headers.get('Server-Number') ?? ''] ?? [],
  });
  await expect
    .poll(() => bloc.state.characters)
    .toMatchObject({
      1: { syncStatus: 'loaded', username: undefined },
      4: { syncStatus: 'loaded', username: 'Ana_Lima', gender: 'female' },
      6: { syncStatus: 'error' },
    });
});

test('a choice without an account ends in an error', async () => {
  const { bloc } = await open();
  await getIt.get(AccountStoreRepository).clearCache();
  // Subscribes before the choice is made, since an event sent earlier than the subscription could
  // be missed.
  const outcome = firstValueFrom(bloc.eventStream);
  await bloc.select(testServer);
  expect(await outcome).toBeInstanceOf(AppError);
  expect(bloc.state.isSelecting).toBe(false);
});
