/*
 * Follows the language of the interface from its sources to the texts on show: the device's list,
 * the stored choice and the game server's code. The tests use the real preferences over
 * `localStorage`, so what one controller stores is there for the next one. They also pin what
 * happens when storing fails, when two changes overlap and when a language has no presentation of
 * its own.
 */
import { expect, test, vi } from 'vitest';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { loadAppLocalizations } from '#i18n/app-localizations.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { LanguagePrefRepository } from './language-pref-repository.ts';
import { LanguageSyncService } from './language-sync-service.ts';
import { LocaleController } from './locale-controller.ts';
import { LocalePresentation } from './locale-presentation.ts';

/**
 * Each call builds a new controller over the same storage, so a second call within a test plays
 * the restart of the application.
 */
const start = ({ device = ['en-US'], isDev = false } = {}) => {
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(device);
  const prefs = new SharedPrefsService(localStorage);
  return new LocaleController(new LanguagePrefRepository(prefs), isDev).init();
};

// "pt-AO" has no match by country and takes the first Portuguese locale. In the fifth case Chinese
// is not offered and Russian is only offered in development, so the third tag decides.
test.each([
  [['fr-CA', 'en-US'], false, 'fr'],
  [['pt-BR'], false, 'pt_BR'],
  [['pt-AO'], false, 'pt'],
  [['in-ID'], false, 'id'],
  [['zh-Hant-TW', 'ru-RU', 'de-DE'], false, 'de'],
  [['ru-RU'], false, 'en'],
  [['ru-RU'], true, 'ru'],
])('a device that speaks %s (development: %s) starts in %s', async (device, isDev, name) => {
  expect((await start({ device, isDev })).localizations.localeName).toBe(name);
});

test('the chosen language outlives a restart with its country', async () => {
  const controller = await start();
  await controller.setLocale({ language: 'pt', country: 'BR' });
  expect((await start()).localizations.localeName).toBe('pt_BR');
});

test('a language that can not be stored is shown all the same', async () => {
  const controller = await start();
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  // The change of language runs in a `finally`, so the caller gets the storage error and the new
  // texts are loaded all the same.
  await expect(controller.setLocale({ language: 'de' })).rejects.toThrow('full');
  expect(controller.localizations.cancel).toBe('Abbrechen');
});

// A stored "ru" is accepted although the picker hides it outside development; an unsupported code
// falls back to the device's language.
test.each([
  ['pt', 'pt'],
  ['ru', 'ru'],
  ['tlh', 'en'],
])('"%s", stored by another version, starts in %s', async (stored, name) => {
  await new SharedPrefsService(localStorage).save('application_language_key', stored);
  expect((await start()).localizations.localeName).toBe(name);
});

test('a language is announced with its texts, and the last one wanted wins', async () => {
  const controller = await start();
  const announced: string[] = [];
  controller.changes.subscribe(() => announced.push(controller.localizations.cancel));
  controller.applyLocaleInMemory({ language: 'th' });
  // Loading the start language was request 1, so Thai is 2 and German 3. When the Thai texts
  // arrive, 2 is no longer the last request and the change is dropped without an announcement.
  controller.applyLocaleInMemory({ language: 'de' });
  await expect.poll(() => announced).toEqual(['Abbrechen']);
  await loadAppLocalizations({ language: 'th' });
  expect(controller.locale).toEqual({ language: 'de' });
});

// The server's code is not made canonical before the lookup, so "in" finds no language here and
// ends in Brazilian Portuguese, while the same tag from a device gives "id".
test.each([
  [' PT_BR ', 'pt-br', 'pt_BR'],
  ['pt-AO', 'pt-ao', 'pt'],
  ['ar-SA', 'ar-sa', 'ar'],
  ['en_GB', 'en-gb', 'en'],
  ['in-ID', 'in-id', 'pt_BR'],
  ['', '', 'pt_BR'],
])('the server language "%s" is kept as "%s" and shown as %s', async (code, kept, name) => {
  const controller = await start();
  const gameInitData = new GameInitDataInteractor(
    new SharedPrefsService(localStorage),
    new SecureStorage(),
  );
  new LanguageSyncService(gameInitData, controller).applyServerLanguage(code);
  expect(gameInitData.data.language).toBe(kept);
  await expect.poll(() => controller.localizations.localeName).toBe(name);
  // The server's language was only applied in memory, so a restart goes back to the device's
  // English.
  expect((await start()).localizations.localeName).toBe('en');
});

test.each([
  [{ language: 'pt', country: 'BR' }, 'BR', 'Português (Brasil)', 'pt-br'],
  [{ language: 'de' }, 'DE', 'Deutsch', 'de'],
  [{ language: 'ko' }, '', 'ko', 'ko'],
])('%o is shown as %s %s and sent as %s', (locale, flag, name, code) => {
  expect(LocalePresentation.flagCountry(locale)).toBe(flag);
  expect(LocalePresentation.languageName(locale)).toBe(name);
  expect(LocalePresentation.backendLanguage(locale)).toBe(code);
});
