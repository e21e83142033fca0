import { en } from './app-localizations-en.ts';
import { rightToLeft } from './right-to-left.ts';

export type AppLocale = { language: string; country?: string };

/** Every locale file supplies all of these; the English catalogue sets the keys and parameters. */
export type Messages = Readonly<typeof en>;

export type AppLocalizations = Messages & { readonly localeName: string };

export const supportedLocales: readonly AppLocale[] = [
  { language: 'ar' },
  { language: 'de' },
  { language: 'en' },
  { language: 'es' },
  { language: 'fr' },
  { language: 'hi' },
  { language: 'id' },
  { language: 'pt' },
  { language: 'pt', country: 'BR' },
  { language: 'ru' },
  { language: 'th' },
  { language: 'tr' },
  { language: 'vi' },
];

const catalogues = new Map<string, () => Promise<Messages>>([
  ['ar', async () => rightToLeft((await import('./app-localizations-ar.ts')).ar)],
  ['de', async () => (await import('./app-localizations-de.ts')).de],
  ['es', async () => (await import('./app-localizations-es.ts')).es],
  ['fr', async () => (await import('./app-localizations-fr.ts')).fr],
  ['hi', async () => (await import('./app-localizations-hi.ts')).hi],
  ['id', async () => (await import('./app-localizations-id.ts')).id],
  ['pt', async () => (await import('./app-localizations-pt.ts')).pt],
  ['pt_BR', async () => (await import('./app-localizations-pt.ts')).ptBr],
  ['ru', async () => (await import('./app-localizations-ru.ts')).ru],
  ['th', async () => (await import('./app-localizations-th.ts')).th],
  ['tr', async () => (await import('./app-localizations-tr.ts')).tr],
  ['vi', async () => (await import('./app-localizations-vi.ts')).vi],
]);

const english: AppLocalizations = { ...en, localeName: 'en' };
const loaded = new Map([[english.localeName, english]]);

// Older devices still report the codes that these languages and regions had before.
const languages = new Map([
  ['in', 'id'],
  ['iw', 'he'],
  ['ji', 'yi'],
  ['jw', 'jv'],
  ['mo', 'ro'],
]);
const regions = new Map([
  ['BU', 'MM'],
  ['DD', 'DE'],
  ['FX', 'FR'],
  ['TP', 'TL'],
  ['YD', 'YE'],
  ['ZR', 'CD'],
]);

export const canonicalLocale = ({ language, country }: AppLocale): AppLocale => ({
  language: languages.get(language) ?? language,
  ...(country && { country: regions.get(country) ?? country }),
});

export const isSupported = (locale: AppLocale) => {
  const { language } = canonicalLocale(locale);
  return supportedLocales.some((supported) => supported.language === language);
};

/** The name of the catalogue that serves a locale, such as 'pt_BR'. */
export const localeNameOf = (locale: AppLocale) => {
  const { language, country } = canonicalLocale(locale);
  if (!isSupported(locale)) {
    const name = country ? `${language}_${country}` : language;
    throw new Error(
      `AppLocalizations.delegate failed to load unsupported locale "${name}". ` +
        'The catalogue generator is probably at fault: please report it with a small sample app ' +
        'and the configuration of the generator.',
    );
  }
  return language === 'pt' && country === 'BR' ? 'pt_BR' : language;
};

/** The catalogue of a supported locale; English until `loadAppLocalizations` has fetched it. */
export const lookupAppLocalizations = (locale: AppLocale): AppLocalizations =>
  loaded.get(localeNameOf(locale)) ?? english;

export const loadAppLocalizations = async (locale: AppLocale): Promise<AppLocalizations> => {
  const localeName = localeNameOf(locale);
  const load = catalogues.get(localeName);
  if (load && !loaded.has(localeName)) {
    const messages = await load();
    // A second call may have been quicker; readers compare catalogues by identity.
    if (!loaded.has(localeName)) loaded.set(localeName, { ...messages, localeName });
  }
  return lookupAppLocalizations(locale);
};

const englishTexts = new Set<unknown>(Object.values(en));

/** For `lang`: some titles and names are English in every catalogue, and so are their capitals. */
export const languageOf = (text: string) => (englishTexts.has(text) ? 'en' : undefined);

/** In the capitals of the interface's language. */
export const inCapitals = (text: string, { localeName }: AppLocalizations) =>
  text.toLocaleUpperCase(languageOf(text) ?? localeName.replace('_', '-'));

/** Success texts quote names with two apostrophes; the style patterns of labels expect one. */
export const singleApostrophes = (text: string) => text.replaceAll("''", "'");
