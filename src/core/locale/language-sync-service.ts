import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { type AppLocale, supportedLocales } from '#i18n/app-localizations.ts';
import type { LocaleController } from './locale-controller.ts';

/** Makes the interface follow the language of the game server. The player's choice stays stored. */
export class LanguageSyncService {
  constructor(
    private readonly gameInitData: GameInitDataInteractor,
    private readonly localeController: LocaleController,
  ) {}

  applyServerLanguage(code: string): void {
    const language = code.trim().toLowerCase().replaceAll('_', '-');
    this.gameInitData.updateLanguageInMemory(language);
    this.localeController.applyLocaleInMemory(localeOfServer(language));
  }
}

/** Of several locales of a language the first; Brazilian Portuguese for a language we don't speak. */
function localeOfServer(code: string): AppLocale {
  const [language, country] = code.split('-');
  const spoken = supportedLocales.filter((locale) => locale.language === language);
  return (
    spoken.find((locale) => locale.country?.toLowerCase() === country) ??
    spoken[0] ?? { language: 'pt', country: 'BR' }
  );
}
