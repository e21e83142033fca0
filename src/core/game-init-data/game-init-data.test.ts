/*
 * Checks how the start data is stored, restored and announced. Each `start()` builds another
 * interactor over the same localStorage and the app's secure storage, which stands for a restart
 * of the app. What one interactor synced must therefore be found by the next, while a change kept
 * in memory must not.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { startApp } from '#test/start-app.ts';
import { GameInitDataInteractor } from './game-init-data-interactor.ts';

const key = 'GAME_INIT_DATA_KEY';
const start = () =>
  new GameInitDataInteractor(new SharedPrefsService(localStorage), getIt.get(SecureStorage));

beforeEach(async () => void (await startApp()));
const fresh = { serverPort: 7766, countryCode: 'bra', language: 'pt-rBR', isGuestMode: null };

// An empty text gives the defaults of a new installation, port 7766 among them. A text that merely
// lacks fields gets the schema's own defaults instead, so its port is 65535 and its address is
// empty. The number 1 among the file names fails the schema, and the whole text is dropped:
// `serverId` becomes -1, not 12.
test.each([
  ['', fresh],
  ['{"server_id":12}', { ...fresh, serverId: 12, serverPort: 65_535, serverIp: '' }],
  [
    '{"server_port":7777.9,"game_map":null,"is_guest_mode":true}',
    { serverPort: 7777, gameMap: null, isGuestMode: true },
  ],
  ['{"server_id":12,"file_names_to_check":["a",1]}', { ...fresh, serverId: -1 }],
])('stored %s', async (text, expected) => {
  // The text has to be stored first, because `data` is read as soon as the interactor is built.
  await new SharedPrefsService(localStorage).save(key, text);
  expect(start().data).toMatchObject(expected);
});

test('a restart finds what was synced, but never the password', async () => {
  const interactor = start();
  await interactor.updateServerData(
    { nickname: 'Ana', gender: 'female', serverId: 3, serverPassword: 'hush' },
    { syncData: true },
  );
  // Without `syncData` the change stays in memory, so the restart below finds server 3 and not 4.
  // An undefined field leaves the old value alone.
  await interactor.updateServerData({ nickname: undefined, serverId: 4 });
  expect(interactor.data).toMatchObject({ nickname: 'Ana', serverId: 4, serverPassword: 'hush' });
  expect(JSON.stringify(localStorage)).not.toContain('hush');
  const stored = JSON.parse(new SharedPrefsService(localStorage).get(key, String, ''));
  // The password keeps its key in the stored text, with an empty value.
  expect(Object.keys(Object(stored)).join(' ')).toBe(
    'server_id region_server_id server_ip server_port server_password country_code nickname ' +
      'file_names_to_check file_hashes_to_check language is_guest_mode account_key game_map gender',
  );

  const restarted = start();
  const restored = { nickname: 'Ana', gender: 'female', serverId: 3, serverPassword: '' };
  expect(restarted.data).toMatchObject(restored);
  await restarted.updateServerData({ serverId: 5 });
  // `reset` goes back to what is stored: server 5 was never synced, so 3 returns.
  await restarted.reset();
  expect(restarted.data).toMatchObject(restored);
});

test('the account key outlives a restart in secure storage, and goes at sign-out', async () => {
  // This has to be the container's own interactor, since the sign-out listener clears that one.
  const interactor = getIt.get(GameInitDataInteractor);
  await interactor.updateServerData({ nickname: 'Ana' });
  await interactor.updateAccountKey('hush');
  expect(JSON.stringify(localStorage)).not.toContain('hush');
  const restarted = start();
  // The key comes from secure storage some time after construction, hence the polling.
  await expect.poll(() => restarted.data.accountKey).toBe('hush');

  await getIt.get(AuthRepository).logout();
  await expect.poll(() => getIt.get(SecureStorage).read('game_account_key')).toBeUndefined();
  expect(interactor.data).toMatchObject({ nickname: '', accountKey: '' });
});

test('of a burst of changes the last one is told', async () => {
  // The clock is replaced before the interactor exists, so that its timers run on the fake one.
  vi.useFakeTimers();
  const interactor = start();
  const languages: string[] = [];
  const pairs: unknown[] = [];
  interactor.languageChangedStream.subscribe((language) => languages.push(language));
  interactor.watchLanguageAndGender().subscribe((pair) => pairs.push(pair));
  await vi.advanceTimersByTimeAsync(1000);
  interactor.updateLanguageInMemory('en');
  interactor.updateLanguageInMemory('ru');
  await interactor.updateGender('male');
  await vi.advanceTimersByTimeAsync(1000);
  // The language is 'ru' already, so neither stream tells anything more.
  await interactor.updateLanguage('ru');
  await vi.advanceTimersByTimeAsync(1000);
  expect(languages).toEqual(['ru']);
  expect(pairs).toEqual([{ language: 'ru', gender: 'male' }]);
});
