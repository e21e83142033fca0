import type { Registry } from '../di/locator.ts';
import { named } from '../di/named.ts';
import { GameInitDataInteractor } from '../game-init-data/game-init-data-interactor.ts';
import { SharedPrefsService } from '../storage/shared-prefs-service.ts';
import { LanguagePrefRepository } from './language-pref-repository.ts';
import { LanguageSyncService } from './language-sync-service.ts';
import { LocaleController } from './locale-controller.ts';

export function registerLocale(it: Registry) {
  it.lazySingleton(
    LanguagePrefRepository,
    (get) => new LanguagePrefRepository(get(SharedPrefsService)),
  );
  it.preResolved(LocaleController, (get) =>
    new LocaleController(get(LanguagePrefRepository), get(named.isDev)).init(),
  );
  it.lazySingleton(
    LanguageSyncService,
    (get) => new LanguageSyncService(get(GameInitDataInteractor), get(LocaleController)),
  );
}
