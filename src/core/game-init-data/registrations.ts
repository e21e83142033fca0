/*
 * Puts the start data into the container and ties it to sign-out.
 */
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { Named, type Registry } from '#core/di/locator.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { GameInitDataInteractor } from './game-init-data-interactor.ts';

export function registerGameInitData(it: Registry) {
  it.lazySingleton(GameInitDataInteractor, [SharedPrefsService, SecureStorage]);
}

/** By whichever way the player is signed out. */
export function forgetPlayerAtSignOut(it: Registry) {
  // The listener has no class to be found by, so it is registered under a name.
  it.singleton(new Named('ForgetPlayerAtSignOut'), (get) =>
    get(AuthRepository).onLogout(async () => {
      // Both objects are looked up when the sign-out happens, not when the listener is added. The
      // callback ends after `forgetPlayer` has finished.
      get(ServerSelectRepository).release();
      await get(GameInitDataInteractor).forgetPlayer();
    }),
  );
}
