/*
 * Registers the router with its observers, the lifecycle observer and the cubit for the build's
 * details. The router joins the route tree to the rest of the app: its observers pass each opened
 * or closed screen on to the measuring services and to the game's client.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BuildConfig } from '#core/build-config/build-config.ts';
import type { Registry } from '#core/di/locator.ts';
import { JankScreenTrackingService } from '#core/performance/jank-screen-tracking-service.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { AppNavigatorObserver } from '#core/routing/app-navigator-observer.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { GameClientPauseObserver } from '#core/routing/game-client-pause-observer.ts';
import { UserXInteractor } from '#core/userx/userx-interactor.ts';
import { BuildInfoCubit } from '#features/build-info-overlay/build-info-cubit.ts';
import { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import { GameClientInteractor } from '#game/core/client-interaction/game-client-interactor.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { AppLifecycleObserver } from './app-lifecycle-observer.ts';
import { rootRoutes } from './root-routes.ts';

export function registerApp(it: Registry) {
  it.factory(AppLifecycleObserver, [
    AppLifecycle,
    AnalyticsInteractor,
    GameLifecycleInteractor,
    FirebaseRemoteConfigCustom,
  ]);
  it.lazySingleton(BuildInfoCubit, [BuildConfig]);
  it.lazySingleton(AppRouter, (get) => {
    const router = new AppRouter(Object.values(rootRoutes));
    // Added after construction, because the pause observer needs the finished router itself.
    router.observers.push(
      new AppNavigatorObserver(get(AnalyticsInteractor), (action, name) => {
        // Any action but 'close' counts as opening. A close goes to the jank tracking alone, an
        // opening to UserX as well. Both services are looked up when a screen changes, so building
        // the router doesn't build them.
        if (action === 'close') return get(JankScreenTrackingService).onScreenClosed(name);
        get(JankScreenTrackingService).onScreenOpened(name);
        get(UserXInteractor).trackScreen(name);
      }),
      new GameClientPauseObserver(router, get(GameClientInteractor)),
    );
    return router;
  });
}
