import { asapScheduler, type Observable, observeOn, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import {
  type AppLocale,
  type AppLocalizations,
  canonicalLocale,
  isSupported,
  loadAppLocalizations,
  lookupAppLocalizations,
  supportedLocales,
} from '#i18n/app-localizations.ts';
import type { LanguagePrefRepository } from './language-pref-repository.ts';

/** The language of the whole interface. It is announced once its texts are there. */
export class LocaleController extends Loggable {
  readonly #changes = new Subject<AppLocale>();
  #locale: AppLocale;
  #lastRequest = 0;

  readonly changes: Observable<AppLocale> = this.#changes.pipe(observeOn(asapScheduler));

  /** What the player may choose from. */
  readonly pickerLocales: readonly AppLocale[];

  constructor(
    private readonly languages: LanguagePrefRepository,
    isDev: boolean,
  ) {
    super();
    this.pickerLocales = supportedLocales.filter(({ language }) => isDev || language !== 'ru');
    const chosen = languages.getApplicationLanguage();
    this.#locale = chosen && isSupported(chosen) ? chosen : this.#matchDevice();
  }

  get locale(): AppLocale {
    return this.#locale;
  }

  get localizations(): AppLocalizations {
    return lookupAppLocalizations(this.#locale);
  }

  /** Loads the first texts, so that nothing is ever shown in another language before them. */
  async init(): Promise<this> {
    await this.#change(this.#locale).catch((error: unknown) => this.logHandle(error));
    return this;
  }

  /** The player's choice; it outlives the process. One that can't be stored is shown all the same. */
  async setLocale(locale: AppLocale): Promise<void> {
    await this.languages.saveApplicationLanguage(locale).finally(() => this.#change(locale));
  }

  /** Lasts until the next change or the end of the process. */
  applyLocaleInMemory(locale: AppLocale): void {
    this.#change(locale).catch((error: unknown) => this.logHandle(error));
  }

  async #change(locale: AppLocale): Promise<void> {
    const request = ++this.#lastRequest;
    await loadAppLocalizations(locale);
    if (request !== this.#lastRequest) return;
    this.#locale = locale;
    this.#changes.next(locale);
  }

  #matchDevice(): AppLocale {
    for (const tag of navigator.languages) {
      const device = localeOfTag(tag);
      const offered = this.pickerLocales.filter(({ language }) => language === device.language);
      const match = offered.find(({ country }) => country === device.country) ?? offered[0];
      if (match) return match;
    }
    return { language: 'en' };
  }
}

/** Reads "pt-BR"; a script between language and country does not matter. */
function localeOfTag(tag: string): AppLocale {
  const [language = '', ...others] = tag.split('-');
  return canonicalLocale({ language, country: others.find(({ length }) => length === 2) });
}
