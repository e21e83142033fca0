/*
 * Wires the two interactors that choose the game's content and follow the client's refusal of it.
 * Both work on the same packagedContent, and the second is given the first, so a refusal reaches
 * the instance that notifies the client.
 */
import { AnalyticsInteractor } from '../../../../core/analytics/analytics-interactor.ts';
import type { Registry } from '../../../../core/di/locator.ts';
import { ClientInteraction } from '../client-interaction/client-interaction.ts';
import { CacheValidationInteractor } from './cache-validation-interactor.ts';
import { GameCacheTargetInteractor } from './game-cache-target-interactor.ts';
import { packagedContent } from './game-content.ts';
import { GameLaunchInteractor } from './game-launch-interactor.ts';
import { GameModeService } from './game-mode-service.ts';

export function registerGameCache(it: Registry) {
  it.factory(GameModeService, (get) => new GameModeService(get(ClientInteraction)));
  // The content is passed twice, first as the main cache and then as the tutorial pack.
  it.lazySingleton(
    GameCacheTargetInteractor,
    (get) =>
      new GameCacheTargetInteractor(
        packagedContent,
        packagedContent,
        // Nobody can select a server yet.
        () => undefined,
        get(GameLaunchInteractor),
        get(GameModeService),
        get(AnalyticsInteractor),
      ),
    { dispose: (interactor) => interactor.dispose() },
  );
  // The constructor subscribes to the launch, so following begins with the first request for this
  // interactor and lasts until dispose.
  it.lazySingleton(
    CacheValidationInteractor,
    (get) =>
      new CacheValidationInteractor(
        packagedContent,
        get(GameCacheTargetInteractor),
        get(GameLaunchInteractor),
        get(AnalyticsInteractor),
      ),
    { dispose: (interactor) => interactor.dispose() },
  );
}
