import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { UserXInteractor } from '#core/userx/userx-interactor.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientPlatformDomainService } from '#game/core/client-interaction/client-platform-domain-service.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { CacheValidationInteractor } from './cache-validation-interactor.ts';
import { GameCacheTargetInteractor } from './game-cache-target-interactor.ts';
import { GameClientLauncherDomainService } from './game-client-launcher-domain-service.ts';
import { GameCode } from './game-code.ts';
import { ClientLibrary, MainCache, TutorialPack } from './game-content.ts';
import { GameInitTraceInteractor } from './game-init-trace-interactor.ts';
import { GameLaunchInteractor } from './game-launch-interactor.ts';
import { GameLifecycleInteractor } from './game-lifecycle-interactor.ts';
import { GameModeService } from './game-mode-service.ts';
import { LoadingGameService } from './loading-game-service.ts';

export function registerBootstrap(it: Registry) {
  it.singleton(LoadingGameService);
  it.singleton(GameLifecycleInteractor);
  it.lazySingleton(
    GameInitTraceInteractor,
    (get) =>
      new GameInitTraceInteractor(
        get(FirebaseApp).crashlytics,
        get(SharedPrefsService),
        get(named.packageInfo).buildNumber,
      ),
  );
  it.factory(
    GameClientLauncherDomainService,
    (get) =>
      new GameClientLauncherDomainService(
        get(GameInitTraceInteractor),
        get(ClientPlatformDomainService),
        get(ClientInteraction),
        get(SoundInteractor),
        get(GameCode),
        () => get(ClientLibrary).prepare(),
      ),
  );
  it.lazySingleton(
    GameLaunchInteractor,
    (get) =>
      new GameLaunchInteractor(
        get(LoadingGameService),
        get(GameClientLauncherDomainService),
        get(AnalyticsInteractor),
        get(GameLifecycleInteractor),
        get(UserXInteractor),
        () => (featureToggles.modernHud.isEnabled ? 'modern' : 'classic'),
      ),
  );

  it.factory(GameModeService, [ClientInteraction]);
  it.lazySingleton(
    GameCacheTargetInteractor,
    (get) =>
      new GameCacheTargetInteractor(
        get(MainCache),
        get(TutorialPack),
        () => get(ServerSelectRepository).getSelectedServer()?.gameMap,
        get(GameLaunchInteractor),
        get(GameModeService),
        get(AnalyticsInteractor),
      ),
  );
  it.lazySingleton(CacheValidationInteractor, [
    MainCache,
    GameCacheTargetInteractor,
    GameLaunchInteractor,
    AnalyticsInteractor,
  ]);
}
