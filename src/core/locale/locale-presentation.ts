import { type AppLocale, canonicalLocale } from '#i18n/app-localizations.ts';

/** How each language calls itself, and the country whose flag stands for it. */
const languages: Readonly<Record<string, { name: string; country: string }>> = {
  ar: { name: 'العربية (Arabic)', country: 'SA' },
  de: { name: 'Deutsch', country: 'DE' },
  en: { name: 'English', country: 'US' },
  es: { name: 'Español', country: 'ES' },
  fr: { name: 'Français', country: 'FR' },
  hi: { name: 'हिन्दी (Hindi)', country: 'IN' },
  id: { name: 'Bahasa Indonesia', country: 'ID' },
  pt: { name: 'Português', country: 'PT' },
  pt_BR: { name: 'Português (Brasil)', country: 'BR' },
  ru: { name: 'Русский', country: 'RU' },
  th: { name: 'ไทย (Thai)', country: 'TH' },
  tr: { name: 'Türkçe', country: 'TR' },
  vi: { name: 'Tiếng Việt', country: 'VN' },
};

/** How a language is shown to the player, and named to the back end. */
export const LocalePresentation = {
  languageName(locale: AppLocale): string {
    const code = join(locale, '_');
    return languages[code]?.name ?? code;
  },

  /** The code for `CountryFlag`. */
  flagCountry(locale: AppLocale): string {
    const { language, country } = canonicalLocale(locale);
    return country ?? languages[language]?.country ?? '';
  },

  /** Such as "pt-br". */
  backendLanguage(locale: AppLocale): string {
    return join(canonicalLocale(locale), '-').toLowerCase();
  },
};

const join = ({ language, country }: AppLocale, separator: string) =>
  country ? language + separator + country : language;
