/*
 * Fills the registry with the parts of the game that must exist before the feature code is loaded,
 * from client interaction and sound to navigation and the FTUE classes. These bindings are not in
 * `registerFeatures`, the function that `installGame` renews for a new session, so what is
 * registered here has to cope with a change of player itself. The last binding is the bridge to
 * the features.
 */
import { AccountInteractor } from '#core/account/account-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { GameCacheTargetInteractor } from './core/bootstrap/game-cache-target-interactor.ts';
import { GameCode } from './core/bootstrap/game-code.ts';
import { registerBootstrap } from './core/bootstrap/registrations.ts';
import { ClientInteraction } from './core/client-interaction/client-interaction.ts';
import { registerMetrics } from './core/client-interaction/metrics/registrations.ts';
import { registerClientInteraction } from './core/client-interaction/registrations.ts';
import { registerNavigation } from './core/navigation/registrations.ts';
import { registerOmpContent } from './core/omp-content/registrations.ts';
import { registerSound } from './core/sound/registrations.ts';
import { CommandHistoryRepository } from './features/chat/data/command-history-repository.ts';
import { FtueService } from './features/ftue/data/ftue-service.ts';
import { FtueInteractor } from './features/ftue/domain/ftue-interactor.ts';
import { FtueProgressInteractor } from './features/ftue/domain/ftue-progress-interactor.ts';

/** What of the game listens from the start. The features are in `features.ts` and come later. */
export function registerGame(it: Registry) {
  registerClientInteraction(it);
  registerMetrics(it);
  registerSound(it);
  registerBootstrap(it);
  registerOmpContent(it);
  registerNavigation(it);
  it.singleton(CommandHistoryRepository, [SharedPrefsService, AuthRepository]);
  it.factory(FtueService, [ClientInteraction]);
  it.lazySingleton(FtueProgressInteractor, [
    CharacterRepository,
    ServerSelectRepository,
    AccountStoreRepository,
    FirebaseRemoteConfigCustom,
  ]);
  // When a launch starts in another session, `installGame` calls `hide()` on this interactor,
  // since renewing the features doesn't replace it. State added here that belongs to one player
  // needs the same care.
  it.lazySingleton(FtueInteractor, [
    FtueService,
    GameCacheTargetInteractor,
    FtueProgressInteractor,
    CharacterRepository,
    ServerSelectRepository,
    AccountInteractor,
  ]);
  // The import sits inside the function, so `install-game.ts` and the features it imports are
  // fetched on demand. A static import would pull them into the first load. `MainFlow` asks for
  // them ahead of time with `GameCode.load()`.
  it.singleton(
    GameCode,
    () => new GameCode(async () => (await import('./install-game.ts')).installGame()),
  );
}
