import { AnalyticsInteractor } from '../../../core/analytics/analytics-interactor.ts';
import type { Registry } from '../../../core/di/locator.ts';
import { named } from '../../../core/di/named.ts';
import { FirebaseRemoteConfigCustom } from '../../../core/remote-config/firebase-remote-config-custom.ts';
import { UrlLauncher } from '../../../platform/device/url-launcher.ts';
import { ClientInteraction } from '../core/client-interaction/client-interaction.ts';
import { GameNavigationInteractor } from '../core/navigation/game-navigation-interactor.ts';
import { GameOverlayResetInteractor } from '../core/overlay-reset/game-overlay-reset-interactor.ts';
import { CommandService } from './command/data/command-service.ts';
import { CommandCubit } from './command/presentation/command-cubit.ts';
import { FileIntegrityInteractor } from './file-check/domain/file-integrity-interactor.ts';
import { FileCheckCubit } from './file-check/presentation/file-check-cubit.ts';
import { GamePingInteractor } from './game-ping/domain/game-ping-interactor.ts';
import { AppVersionService } from './launcher/data/app-version-service.ts';
import { MicrophonePermissionInteractor } from './microphone-permission/domain/microphone-permission-interactor.ts';
import { MicrophonePermissionCubit } from './microphone-permission/presentation/microphone-permission-cubit.ts';
import { ServerTimeInteractor } from './server-time/domain/server-time-interactor.ts';
import { ServerTimeCubit } from './server-time/presentation/server-time-cubit.ts';
import { UrlLauncherService } from './url-launcher/data/url-launcher-service.ts';

/** The small services between the client and the application, too small for a table each. */
export function registerClientServices(it: Registry) {
  it.singleton(CommandService, (get) => new CommandService(get(ClientInteraction)));
  it.factory(CommandCubit, (get) => new CommandCubit(get(CommandService)));

  it.singleton(ServerTimeInteractor, () => new ServerTimeInteractor());
  it.factory(ServerTimeCubit, (get) => new ServerTimeCubit(get(ServerTimeInteractor)));

  it.lazySingleton(
    GamePingInteractor,
    (get) => new GamePingInteractor(get(ClientInteraction), get(FirebaseRemoteConfigCustom)),
    { dispose: (interactor) => interactor.dispose() },
  );

  it.singleton(
    MicrophonePermissionInteractor,
    (get) => new MicrophonePermissionInteractor(get(AnalyticsInteractor)),
    { dispose: (interactor) => interactor.dispose() },
  );
  it.factory(
    MicrophonePermissionCubit,
    (get) => new MicrophonePermissionCubit(get(MicrophonePermissionInteractor)),
  );

  it.singleton(
    UrlLauncherService,
    (get) => new UrlLauncherService(get(AnalyticsInteractor), get(UrlLauncher)),
  );

  it.lazySingleton(FileIntegrityInteractor, () => new FileIntegrityInteractor(), {
    dispose: (interactor) => interactor.dispose(),
  });
  it.factory(FileCheckCubit, (get) => new FileCheckCubit(get(FileIntegrityInteractor)));

  it.lazySingleton(
    AppVersionService,
    (get) => new AppVersionService(get(ClientInteraction), get(named.versionCode)),
  );
  it.singleton(
    GameOverlayResetInteractor,
    // Whoever else shows something over the game joins here.
    (get) => new GameOverlayResetInteractor([get(GameNavigationInteractor)]),
  );
}
