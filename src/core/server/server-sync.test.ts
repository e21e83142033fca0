import { expect, test } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { accountUid, startApp } from '#test/start-app.ts';
import { listedServer, testServer } from '#test/test-server.ts';
import { SelectedServerDao } from './selected-server-dao.ts';
import { ServerSyncInteractor } from './server-sync-interactor.ts';

const refusal = (status: number) => new Response(null, { status });

async function start(list: unknown, recommended: unknown, options = {}) {
  const app = await startApp({
    server: null,
    prefs: { country_code_alpha3: 'bra' },
    backEnd: {
      'GET /api/v1/servers': () => list,
      'GET /api/v1/servers/recommended': () => recommended,
      [`POST /api/v1/servers/${accountUid}`]: () => '',
      'GET /api/v1/characters': () => [],
    },
    ...options,
  });
  const sync = getIt.get(ServerSyncInteractor);
  return { app, sync, run: () => sync.syncSelectedServer(() => {}) };
}

const players = (count: number, rest = {}) => ({ players_online_count: count, ...rest });
const abroad = { country_code: 'usa' };

test.each([
  ['the recommended one', [players(10), players(5)], 1, 1],
  [
    'instead of one in maintenance, the later of the emptiest nearby',
    [{ is_online: false }, players(5), players(5), players(1, abroad)],
    1,
    3,
  ],
  ['one abroad before one with a character', [{ character_exists: true }, abroad], 9, 2],
  ["the back end's own record when none is online", [{ is_online: false }], 9, 9],
])('a first start selects and stores %s', async (_, servers, recommended, expected) => {
  const list = servers.map((server, index) => listedServer(index + 1, server));
  const { sync, run } = await start(list, listedServer(recommended));
  expect(await run()).toBe(true);
  expect(sync.selection.getSelectedServer()?.serverId).toBe(expected);
  expect(await getIt.get(SelectedServerDao).getServerId(accountUid)).toBe(expected);
});

test('a failed list is survived by a recommendation; without one its failure is thrown', async () => {
  expect(await (await start(refusal(404), listedServer(2))).run()).toBe(false);
  await expect((await start(refusal(404), refusal(400))).run()).rejects.toMatchObject({
    response: { status: 404 },
  });
});

test('the list of the first start stands in when the next one gets none', async () => {
  const lists = [Response.json([listedServer(1)], { headers: { ETag: '"1"' } })];
  const { run } = await start(undefined, listedServer(1), {
    backEnd: {
      'GET /api/v1/servers': () => lists.shift() ?? refusal(403),
      'GET /api/v1/servers/recommended': () => listedServer(1),
    },
  });
  expect([await run(), await run()]).toEqual([true, true]);
});

test("a refresh keeps the server's ping and character, and no other account sees it", async () => {
  const { sync, run } = await start([listedServer(4, players(77))], refusal(400), {
    server: { ping: 42 },
  });
  await run();
  expect(sync.selection.getSelectedServer()).toMatchObject({
    playersOnline: 77,
    ping: 42,
    character: testServer.character,
    characterExists: true,
  });
  await getIt.get(AccountStoreRepository).saveAccountUuid('another');
  expect([sync.selection.getSelectedServer(), sync.getServers()]).toEqual([undefined, undefined]);
});

test('only one server is the main one', async () => {
  const { sync, run } = await start(
    [listedServer(1, { is_primary: true }), listedServer(2)],
    listedServer(1),
  );
  await run();
  await sync.setServerPrimaryStatus(true, 2);
  await sync.setServerPrimaryStatus(false, 1);
  expect(sync.getServers()?.map(({ isPrimary }) => isPrimary)).toEqual([false, true]);
  expect(sync.selection.getSelectedServer()?.isPrimary).toBe(false);
});

test('the token goes only to listed servers, and only encrypted', async () => {
  const list = [listedServer(1), listedServer(2, { api_url: 'http://game-2.tavermo.example' })];
  const { app, sync, run } = await start(list, listedServer(1));
  await run();
  const tokens = [];
  for (const server of [...(sync.getServers() ?? []), testServer]) {
    await getIt.get(CharacterRepository).getCharacter(server);
    tokens.push(app.requests.at(-1)?.headers.has('Authorization'));
  }
  expect(tokens).toEqual([true, false, false]);
});
