import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { DebugRepository } from './debug-repository.ts';
import { ModellerModeInteractor } from './modeller-mode-interactor.ts';

export function registerDebug(it: Registry) {
  it.lazySingleton(DebugRepository, [
    SharedPrefsService,
    named.checkGameUpdate,
    named.checkAppUpdate,
  ]);
  it.lazySingleton(ModellerModeInteractor, [DebugRepository, named.isDev]);
}
