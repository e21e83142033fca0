/*
 * Runs the repository with a fake store function, fake timers and real local storage, covering the
 * order of sources and the reuse of a stored code.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { CountryCodeRepository } from './country-code-repository.ts';

beforeEach(() => void vi.useFakeTimers());
const withStore = (store: () => Promise<string | undefined>) =>
  new CountryCodeRepository(
    store,
    { ensureAvailable: async () => {} } as never,
    new SharedPrefsService(localStorage),
  );

// BM gives Brazil from the store but bmu from the device, because the two paths use different
// tables. ZR is withdrawn and becomes CD, hence cod.
test.each([
  ['DE', 'en-US', 'deu'],
  ['TUR', 'en-US', 'tur'],
  ['BM', 'en-US', 'bra'],
  ['silence', 'en-BM', 'bmu'],
  [undefined, 'fr-ZR', 'cod'],
  [undefined, 'de', 'bra'],
])('the store says %s on a device in %s: %s', async (answer, locale, expected) => {
  vi.spyOn(navigator, 'language', 'get').mockReturnValue(locale);
  const code = withStore(async () =>
    answer === 'silence' ? new Promise(() => {}) : answer,
  ).getCountryCode();
  // This is the store's time limit, so the silent store gives way to the device.
  await vi.advanceTimersByTimeAsync(6000);
  expect(await code).toBe(expected);
});

test('the store is asked once, and again only by force, for the next call', async () => {
  const answers = ['DE', 'FR'];
  const country = withStore(async () => answers.shift());
  expect(await Promise.all([country.getCountryCode(), country.getCountryCode()])).toEqual([
    'deu',
    'deu',
  ]);
  expect(await country.getCountryCode({ force: true })).toBe('deu');
  // Lets the renewal in the background store FR's code.
  await vi.advanceTimersByTimeAsync(0);
  expect(await country.getCountryCode()).toBe('fra');
});
