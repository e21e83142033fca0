import { filter, skip } from 'rxjs';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { GameInitDataInteractor } from './game-init-data-interactor.ts';

export function registerGameInitData(it: Registry) {
  it.singleton(GameInitDataInteractor, (get) => {
    const signOuts = get(AuthRepository).isAuthenticatedStream.pipe(
      skip(1),
      filter((isAuthenticated) => !isAuthenticated),
    );
    const data = new GameInitDataInteractor(get(SharedPrefsService), get(SecureStorage));
    signOuts.subscribe(() => void data.forgetPlayer());
    return data;
  });
}
