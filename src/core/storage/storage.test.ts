import { expect, test } from 'vitest';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { SharedPrefsService } from './shared-prefs-service.ts';

test('preferences survive a restart with their types', async () => {
  const prefs = new SharedPrefsService(localStorage);
  const saving = [prefs.save('names', ['a', 'b']), prefs.save('count', 5), prefs.save('on', false)];
  expect(prefs.get('count', Number)).toBe(5);
  await Promise.all(saving);
  const restarted = new SharedPrefsService(localStorage);
  expect(restarted.get('names', Array)).toEqual(['a', 'b']);
  expect(restarted.get('on', Boolean, true)).toBe(false);
  expect(restarted.get('absent', String, 'x')).toBe('x');
  expect(restarted.get('count', String, 'x')).toBe('x');
  await restarted.remove('count');
  expect(restarted.get('count', Number)).toBeUndefined();
});

test('a fraction can not be saved', async () => {
  const saving = new SharedPrefsService(localStorage).save('x', 0.5);
  await expect(saving).rejects.toThrow('Invalid type in SharedPrefsService.save');
});

test('tokens move from the preferences into the encrypted store, and leave both at sign-out', async () => {
  const prefs = new SharedPrefsService(localStorage);
  await prefs.save('access_token', 'from-before');
  const tokens = new TokenStoreRepository(new SecureStorage(), prefs, { isEnvMismatched: false });
  await tokens.clearTokens();
  expect(await tokens.getAccessToken()).toBeUndefined();

  await prefs.save('access_token', 'from-before');
  expect(await tokens.getAccessToken()).toBe('from-before');
  expect(JSON.stringify(localStorage)).not.toContain('from-before');
  expect(await new SecureStorage().read('access_token')).toBe('from-before');
});
