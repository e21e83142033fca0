/*
 * Registers the stored language choice, the controller of the interface language and the service
 * that applies the server's language to it.
 */
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { LanguagePrefRepository } from './language-pref-repository.ts';
import { LanguageSyncService } from './language-sync-service.ts';
import { LocaleController } from './locale-controller.ts';

export function registerLocale(it: Registry) {
  it.lazySingleton(LanguagePrefRepository, [SharedPrefsService]);
  // Starting the controller is asynchronous, as `init` waits for the first texts; the flag decides
  // whether Russian is among the languages to choose from.
  it.preResolved(LocaleController, (get) =>
    new LocaleController(get(LanguagePrefRepository), get(named.isDev)).init(),
  );
  it.lazySingleton(LanguageSyncService, [GameInitDataInteractor, LocaleController]);
}
