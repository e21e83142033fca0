/*
 * Registers server time, ping, microphone permission, link opening and app version with the
 * container. The interactors and services are shared instances, while the cubits come from
 * factories and are given the shared interactor. The list after a class names its constructor's
 * dependencies and has to keep their order.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { named } from '#core/di/named.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GamePingInteractor } from '#game/features/game-ping/domain/game-ping-interactor.ts';
import { AppVersionService } from '#game/features/launcher/data/app-version-service.ts';
import { MicrophonePermissionInteractor } from '#game/features/microphone-permission/domain/microphone-permission-interactor.ts';
import { MicrophonePermissionCubit } from '#game/features/microphone-permission/presentation/microphone-permission-cubit.ts';
import { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';
import { ServerTimeCubit } from '#game/features/server-time/presentation/server-time-cubit.ts';
import { UrlLauncherService } from '#game/features/url-launcher/data/url-launcher-service.ts';
import { UrlLauncher } from '#platform/device/url-launcher.ts';

/** The small services between the client and the application, too small for a table each. */
export const clientServices: GameFeature = {
  register(it) {
    it.singleton(ServerTimeInteractor);
    // Made anew on request, yet each one reads the same ServerTimeInteractor, so the time itself
    // is not lost with a cubit.
    it.factory(ServerTimeCubit, [ServerTimeInteractor]);

    // Lazy, so it is built when first asked for; the same goes for AppVersionService below.
    it.lazySingleton(GamePingInteractor, [PlayerClient, FirebaseRemoteConfigCustom]);

    it.singleton(MicrophonePermissionInteractor, [AnalyticsInteractor]);
    // Unlike ServerTimeCubit, it is not among the feature's blocs below.
    it.factory(MicrophonePermissionCubit, [MicrophonePermissionInteractor]);

    it.singleton(UrlLauncherService, [AnalyticsInteractor, UrlLauncher]);

    // The version code is looked up by a named key, the other dependency by its class.
    it.lazySingleton(AppVersionService, [PlayerClient, named.versionCode]);
  },
  blocs: [CommandCubit, ServerTimeCubit],
};
