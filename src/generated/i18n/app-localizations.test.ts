/*
 * Checks the localization modules from the resolving of a locale to the text on screen: old
 * language codes, fallback to English, capitals, apostrophes, plural forms and, last, the content
 * of each translated catalogue against the English one. Loaded catalogues stay in a map of the
 * module under test, so the tests share that state. The first test must therefore run before the
 * last, which loads all supported locales.
 */
import { expect, test } from 'vitest';
import {
  inCapitals,
  loadAppLocalizations,
  localeNameOf,
  lookupAppLocalizations,
  singleApostrophes,
  supportedLocales,
} from './app-localizations.ts';
import { en } from './app-localizations-en.ts';
import { pluralFor } from './plural.ts';

test('a locale is answered in English until its catalogue is loaded', async () => {
  // No other test loads this one.
  const vietnamese = { language: 'vi' };
  // Looking up is synchronous and fetches nothing: a supported locale that is not in the map yet
  // gets the English object, whose name is 'en'.
  expect(lookupAppLocalizations(vietnamese).localeName).toBe('en');
  await loadAppLocalizations(vietnamese);
  expect(lookupAppLocalizations(vietnamese).gameStart).toBe('CHƠI');
});

// 'in' is the former code of 'id'. Portuguese alone has a second catalogue, for BR; other
// countries are dropped, so even an unknown one such as XX is served by its language.
test.each([
  ['in', undefined, 'id'],
  ['pt', 'BR', 'pt_BR'],
  ['pt', 'PT', 'pt'],
  ['en', 'XX', 'en'],
])('%s with country %s takes the catalogue %s', (language, country, name) => {
  expect(localeNameOf({ language, country })).toBe(name);
});

// The fallback to English is for supported languages alone; others throw. The expected string is a
// part of the message, so the advice after it may change freely.
test('an unsupported locale is named in the error', () => {
  const chinese = { language: 'zh', country: 'TW' };
  expect(() => lookupAppLocalizations(chinese)).toThrow('unsupported locale "zh_TW"');
});

// Turkish capitalises i as İ. The second text counts as English because it equals a value of the
// English catalogue; by Turkish rules it would become 'VELNO COİNS'.
test.each([
  ['Siyah deri', 'SİYAH DERİ'],
  ['Velno Coins', 'VELNO COINS'],
])('in Turkish, "%s" has the capitals %s', async (text, capitals) => {
  expect(inCapitals(text, await loadAppLocalizations({ language: 'tr' }))).toBe(capitals);
});

// With the apostrophes still doubled, the pattern would match the opening pair and capture an
// empty name.
test('the name in a success text can be styled once its apostrophes are single', () => {
  const text = singleApostrophes(en.shopPurchaseSuccessOffer('Beach set'));
  expect(text.match(/'([^']*?)'/)?.[1]).toBe('Beach set');
});

// A form for exactly 0, 1 or 2 wins over the category, as with English 2. Otherwise the category
// decides: Russian 5 is 'many', which is not given, so 'other' steps in; Arabic 2 without 'two'
// falls to 'few'.
test.each([
  ['en', 'one other', 0, 'other'],
  ['en', 'one two other', 2, 'two'],
  ['fr', 'one other', 0, 'one'],
  ['hi', 'one other', 0, 'one'],
  ['pt', 'one other', 0, 'one'],
  ['pt_BR', 'one other', 0, 'one'],
  ['ru', 'one few many other', 21, 'one'],
  ['ru', 'one few many other', 22, 'few'],
  ['ru', 'one few many other', 11, 'many'],
  ['ru', 'one few other', 5, 'other'],
  ['ar', 'zero one two few many other', 0, 'zero'],
  ['ar', 'one two few many other', 0, 'other'],
  ['ar', 'one few many other', 2, 'few'],
  ['ar', 'one two few many other', 99, 'many'],
])('%s picks from "%s" for %i the form %s', (locale, names, count, form) => {
  // Each form has its own name as text, so the result tells which one was picked.
  const forms = Object.fromEntries(names.split(' ').map((name) => [name, name]));
  expect(pluralFor(locale)(count, { other: 'other', ...forms })).toBe(form);
});

/**
 * The last test reads this both ways: these keys must equal the English text, and others must
 * differ from it unless all their words are international. `satisfies` makes a misspelt or removed
 * key a type error.
 */
const sameInEveryLocale = new Set<string>([
  'currencyRealsTopUpCode',
  'id',
  'spawnLocationNewbieVillage',
  'velnoPassTitle',
  'menuLevelCardExpValue',
  'velnoCoins',
  'currencyVelnoGem',
  'gameRewardVipTitle',
  'casinoWheelWinRealsLabel',
  'casinoWheelWinVelnoCoinsLabel',
  'dealerTitle',
  'velnoPassXpProgressLabel',
  'velnoPassWeeklyXpAmount',
  'velnoPassTaskPremiumTag',
  'velnoPassCurrencyName',
  'halloweenHubTitle',
  'halloweenTabEvent',
  'halloweenTabRating',
  'halloweenTabAnomalies',
  'halloweenTabWitchingHours',
  'halloweenTabFamilyWars',
  'halloweenTabNight',
  'halloweenTabAdvent',
  'halloweenEventTitle',
  'halloweenNightTitle',
  'halloweenWitchingHoursTitle',
  'halloweenFamilyWarsTitle',
  'halloweenAdventTitle',
  'halloweenAnomaliesTitle',
  'halloweenRatingTitle',
  'darkDuelFight',
  'hellRaceStart',
  'hellRaceElimination',
  'hellRaceFinish',
  'velnoDawnTotalReward',
] satisfies (keyof typeof en)[]);

// Words that one language or another spells as English does.
const internationalWords = new Set(
  (
    'actions animations audio auto autopilot bank blackjack case chips color confirmation contacts ' +
    'daily dealer drive exp halloween hotel in jackpot km h level lvl mafia magenta manu max ' +
    'maximum messages mode name navigator nickname ok orange ping points police promo s sfx ' +
    'start station status super support test uid vinyl vip'
  ).split(' '),
);
/**
 * Digits and signs are ignored, so 'km/h' passes as 'km' and 'h', and a text without letters
 * passes too. One word outside the list is enough to fail.
 */
const isInternational = (text: string) =>
  (text.toLowerCase().match(/\p{L}+/gu) ?? []).every((word) => internationalWords.has(word));

/**
 * Marks are counted, not located, so a translation may reorder its words. 'tag' counts single
 * brackets and so notices a pair that is broken or empty, which the two patterns above it would
 * miss.
 */
const marks = {
  accent: /<accent>[^<]+<\/accent>/g,
  highlight: /<hl>[^<]+<\/hl>/g,
  tag: /<|>/g,
  asterisk: /\*/g,
  tilde: /~/g,
  quote: /'/g,
  brace: /[{}]/g,
  heading: /^#+ /gm,
  'list item': /^- /gm,
  'outer space': /^ | $/g,
};

const render = (message: unknown, values: number[]): string =>
  typeof message === 'function' ? Reflect.apply(message, undefined, values) : String(message);

/**
 * The pattern needs its `g` flag: without it, the length would count the capture groups of one
 * match.
 */
const occurrences = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

test('every translation keeps the keys, parameters and marks of the English catalogue', async () => {
  // Faults are gathered so that one run shows them all; the set merges those that recur for
  // several counts.
  const faults = new Set<string>();
  for (const locale of supportedLocales) {
    const { localeName, ...messages } = await loadAppLocalizations(locale);
    if (localeName === 'en') continue;
    // The order of the keys has to match as well.
    expect(Object.keys(messages), localeName).toEqual(Object.keys(en));

    const translations = new Map<string, unknown>(Object.entries(messages));
    for (const [key, message] of Object.entries(en)) {
      const fault = (what: string) => faults.add(`${localeName} ${key}: ${what}`);
      // The English function tells the number of parameters, since the Arabic ones are wrapped
      // with rest parameters and report a length of 0.
      const parameters = typeof message === 'string' ? 0 : message.length;
      // Between them these counts reach every plural category of every locale.
      for (const count of parameters ? [0, 1, 2, 100, 103, 105, 111, 121] : [0]) {
        // Above 2 the values differ, as in 103 and 1103, so that a lost parameter is noticed,
        // while the last two digits keep the plural category. Up to 2 they are all equal, to reach
        // the exact forms.
        const values = Array.from({ length: parameters }, (_, index) =>
          count > 2 ? count + 1000 * index : count,
        );
        // An apostrophe inside an English word is no quotation mark.
        const english = render(message, values).replace(/(?<=\p{L})'(?=\p{L})/gu, '’');
        const text = render(translations.get(key), values);

        values.forEach((value, index) => {
          // The digits around it are checked so that 100 is not found within 1100.
          const pattern = new RegExp(`(?<!\\d)${value}(?!\\d)`, 'g');
          // Arabic has words of its own for none, one and two things.
          if (localeName === 'ar' && count <= 2) return;
          if (occurrences(text, pattern) !== occurrences(english, pattern)) {
            fault(`parameter ${index + 1}`);
          }
        });
        for (const [mark, pattern] of Object.entries(marks)) {
          if (occurrences(text, pattern) !== occurrences(english, pattern)) fault(mark);
        }
        if (sameInEveryLocale.has(key)) {
          if (text !== english) fault('has to read as in English');
        } else if (text === english && !isInternational(text)) {
          fault('not translated');
        }
      }
    }
    if (!messages.ftueSkipConfirmDescription.includes(messages.ftueSkipConfirmDescriptionHighlight))
      faults.add(`${localeName} ftueSkipConfirmDescriptionHighlight: not in the description`);
  }
  expect([...faults]).toEqual([]);
});
