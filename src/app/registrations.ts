import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { AppNavigatorObserver } from '#core/routing/app-navigator-observer.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { GameClientPauseObserver } from '#core/routing/game-client-pause-observer.ts';
import { GameClientInteractor } from '#game/core/client-interaction/game-client-interactor.ts';
import { rootRoutes } from './root-routes.ts';

export function registerApp(it: Registry) {
  it.lazySingleton(AppRouter, (get) => {
    const router = new AppRouter(Object.values(rootRoutes));
    router.observers.push(
      new AppNavigatorObserver(get(AnalyticsInteractor)),
      new GameClientPauseObserver(router, get(GameClientInteractor)),
    );
    return router;
  });
}
