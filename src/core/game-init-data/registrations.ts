import type { Registry } from '../di/locator.ts';
import { SharedPrefsService } from '../storage/shared-prefs-service.ts';
import { GameInitDataInteractor } from './game-init-data-interactor.ts';

export function registerGameInitData(it: Registry) {
  it.lazySingleton(
    GameInitDataInteractor,
    (get) => new GameInitDataInteractor(get(SharedPrefsService)),
    { dispose: (interactor) => interactor.dispose() },
  );
}
