import { NEVER } from 'rxjs';
import { AccountInteractor } from '#core/account/account-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { registerChooseServer } from '#features/choose-server/registrations.ts';
import { registerCreateCharacter } from '#features/create-character/registrations.ts';
import { GameLoadingCubit } from '#features/game-loading/game-loading-cubit.ts';
import { GameStartAnalyticsInteractor } from '#features/game-start/game-start-analytics-interactor.ts';
import { GameStartInteractor } from '#features/game-start/game-start-interactor.ts';
import { GameStartNoticeCubit } from '#features/game-start/game-start-notice-cubit.ts';
import { registerMain } from '#features/main/registrations.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { FtueInteractor } from '#game/features/ftue/domain/ftue-interactor.ts';
import { FtueProgressInteractor } from '#game/features/ftue/domain/ftue-progress-interactor.ts';
import { NavigationCubit } from './navigation-cubit.ts';

export function registerMainFlow(it: Registry) {
  registerMain(it);
  registerChooseServer(it);
  registerCreateCharacter(it);
  it.lazySingleton(GameStartInteractor, [
    AccountInteractor,
    GameCacheTargetInteractor,
    FtueInteractor,
    FtueProgressInteractor,
  ]);
  it.lazySingleton(GameStartAnalyticsInteractor, [AnalyticsInteractor, AccountInteractor]);
  // Not built yet: the percentages of GameFileDownloadInteractor while it downloads
  it.factory(GameStartNoticeCubit, () => new GameStartNoticeCubit(NEVER));
  it.factory(GameLoadingCubit, [
    GameStartInteractor,
    GameLaunchInteractor,
    GameCacheTargetInteractor,
  ]);
  it.factory(NavigationCubit, [
    GameStartInteractor,
    GameLaunchInteractor,
    GameStartAnalyticsInteractor,
  ]);
}
