import type { Registry } from '#core/di/locator.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { GameInitDataInteractor } from './game-init-data-interactor.ts';

export function registerGameInitData(it: Registry) {
  it.lazySingleton(GameInitDataInteractor, [SharedPrefsService]);
}
