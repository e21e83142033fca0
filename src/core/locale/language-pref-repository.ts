/*
 * Keeps the chosen language as a single text in the shared preferences. It is made canonical on
 * saving but not checked on reading, so the caller has to test whether it is supported.
 */
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { type AppLocale, canonicalLocale } from '#i18n/app-localizations.ts';

const key = 'application_language_key';

/** The language that the player chose: "pt_BR", or "pt" when it has no country. */
export class LanguagePrefRepository {
  constructor(private readonly prefs: SharedPrefsService) {}

  getApplicationLanguage(): AppLocale | undefined {
    // "pt" has no second part, so its country is undefined; an empty first part means that nothing
    // was chosen.
    const [language, country] = this.prefs.get(key, String, '').split('_');
    return language ? { language, country } : undefined;
  }

  saveApplicationLanguage(locale: AppLocale): Promise<void> {
    const { language, country } = canonicalLocale(locale);
    return this.prefs.save(key, country ? `${language}_${country}` : language);
  }
}
