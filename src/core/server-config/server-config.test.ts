/*
 * Starts the application with chosen preferences and back end answers, then checks which links and
 * backgrounds come out. The cases cover the fallback to built-in addresses, the fetches that are
 * spared, and what a failed or partial answer leaves in storage.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { ServerConfigRepository } from './server-config-repository.ts';
import { TermsInteractor } from './terms-interactor.ts';

// A link with a refused scheme gives way to the built-in address, whose language part is `pt` for
// `pt_BR` and `en` for `ru`.
test.each([
  ['support', 'mailto:help@x.example', 'de', 'mailto:help@x.example'],
  ['support', 'intent://x', 'de', 'mailto:support@tavermo.example'],
  ['privacyPolicy', 'http://x.example/p', 'de', 'http://x.example/p'],
  ['privacyPolicy', 'mailto:help@x.example', 'pt_BR', 'https://tavermo.example/pt/privacy-policy'],
  ['privacyPolicy', 'javascript:alert(1)', 'ru', 'https://tavermo.example/en/privacy-policy'],
  ['privacyPolicy', '', '', 'https://tavermo.example/en/privacy-policy'],
] as const)('%s given as "%s" in "%s" leads to %s', async (terms, link, language, expected) => {
  // Both keys hold the same link, so a row can test either kind of terms.
  await startApp({
    prefs: {
      server_config_support_url: link,
      server_config_privacy_policy_url: link,
      application_language_key: language,
    },
  });
  expect(getIt.get(TermsInteractor).getUrlByType(terms).href).toBe(expected);
});

test('one known link spares the start a request, and a link left out stays', async () => {
  const app = await startApp({
    prefs: { server_config_support_url: 'https://old.example/' },
    backEnd: {
      'GET /api/v1/servers/config/external_links': () => ({
        support_url: null,
        discord_url: 'https://new.example/',
      }),
    },
  });
  const config = getIt.get(ServerConfigRepository);
  config.syncServerConfigData('en');
  await config.forceSyncExternalLinks('de');
  // The single `de` request shows that neither the start nor the sync for `en` fetched anything,
  // as the support link was known.
  expect(app.requests.map(({ url }) => new URL(url).search)).toEqual(['?lang=de']);
  expect([config.getLink('support')?.host, config.getLink('discord')?.host]).toEqual([
    'old.example',
    'new.example',
  ]);
});

// The body is the same in each row and only the status differs. With 200 the missing main picture
// is forgotten, with 404 everything is, and with 400 the stored values stay, less the number in
// the list.
test.each([
  [200, undefined, ['c']],
  [404, undefined, []],
  [400, 'old', ['a', 'b']],
])('backgrounds answered with %i', async (status, main, slides) => {
  await startApp({
    prefs: {
      server_config_main_background_url: 'old',
      server_config_load_files_background_urls: '["a",1,"b"]',
    },
    backEnd: {
      'GET /api/v1/servers/config/backgrounds': () =>
        Response.json({ load_files_background_urls: ['c'] }, { status }),
    },
  });
  const config = getIt.get(ServerConfigRepository);
  await config.forceSyncBackgrounds();
  expect([config.getBackgroundUrl('main'), config.getLoadFilesBackgroundUrls()]).toEqual([
    main,
    slides,
  ]);
});
