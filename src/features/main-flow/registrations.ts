import type { Registry } from '#core/di/locator.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { NavigationCubit } from './navigation-cubit.ts';

export function registerMainFlow(it: Registry) {
  it.factory(NavigationCubit, [GameLaunchInteractor, GameCacheTargetInteractor]);
}
