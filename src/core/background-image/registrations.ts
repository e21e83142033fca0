/*
 * Registers the background interactor with a factory that collects its collaborators from the
 * locator. Configuration and session state tell it what to fetch, the image services fetch and
 * decode, and the named pictures serve as fallbacks and as in-game warm-ups.
 */
import { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { BackgroundImageInteractor } from './background-image-interactor.ts';

/**
 * The order of `inGame` matters, since the interactor queues these pictures as listed: the spawn
 * background first, the reward slots last. They follow the session's picture and the first slide,
 * so a picture added here delays those after it.
 */
export function registerBackgroundImage(it: Registry) {
  // Not before the remote configuration is active, which has the memory's budgets.
  it.lazySingleton(
    BackgroundImageInteractor,
    (get) =>
      new BackgroundImageInteractor(
        get(ServerConfigRepository),
        get(AuthRepository).isAuthenticatedStream,
        get(ImageLoadInteractor),
        get(AppImageProviderFactory),
        {
          splash: get(named.defaultSplashBackground),
          auth: get(named.defaultAuthBackground),
          main: get(named.defaultMainBackground),
          loadGame: get(named.defaultLoadingGameBackground),
          loadFiles: get(named.defaultLoadingFilesBackgrounds),
          dialog: get(named.dialogBackground),
          inGame: [
            get(named.defaultSpawnBackground),
            get(named.defaultGameScreenBackground),
            get(named.velnoPassBackground),
            ...get(named.velnoPassRewardSlots),
          ],
        },
      ),
  );
}
