/*
 * Fills the dependency registry for the way from the main screen into the game. The registrations
 * of the main screen and of character creation run first on the same registry, then this flow adds
 * its own. What must be shared is a lazy singleton, while cubits and blocs are factories. The
 * arrays name the dependencies that the registry looks up for a class.
 */
import { filter, map } from 'rxjs';
import { AccountInteractor } from '#core/account/account-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { GameFileDownloadInteractor } from '#core/game-file-download/game-file-download-interactor.ts';
import { MainCacheDownloadInteractor } from '#core/game-file-download/main-cache-download-interactor.ts';
import { registerCreateCharacter } from '#features/create-character/registrations.ts';
import { DownloadGameBloc } from '#features/download-game-files/download-game-bloc.ts';
import { GameStartAnalyticsInteractor } from '#features/game-start/game-start-analytics-interactor.ts';
import { GameStartInteractor } from '#features/game-start/game-start-interactor.ts';
import { GameStartNoticeCubit } from '#features/game-start/game-start-notice-cubit.ts';
import { HardTutorialPrepareCubit } from '#features/game-start/hard-tutorial/hard-tutorial-prepare-cubit.ts';
import { registerMain } from '#features/main/registrations.ts';
import { CacheValidationInteractor } from '#game/core/bootstrap/cache-validation-interactor.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { FtueInteractor } from '#game/features/ftue/domain/ftue-interactor.ts';
import { FtueProgressInteractor } from '#game/features/ftue/domain/ftue-progress-interactor.ts';
import { NavigationCubit } from './navigation-cubit.ts';

export function registerMainFlow(it: Registry) {
  registerMain(it);
  registerCreateCharacter(it);
  // DownloadGameBloc and NavigationCubit below both ask for this class; as a singleton it gives
  // them one common instance, so whatever it holds is seen by both.
  it.lazySingleton(GameStartInteractor, [
    AccountInteractor,
    GameCacheTargetInteractor,
    FtueInteractor,
    FtueProgressInteractor,
  ]);
  it.lazySingleton(GameStartAnalyticsInteractor, [AnalyticsInteractor, AccountInteractor]);
  // This cubit takes a stream rather than a registered class, so it is built by hand. Download
  // states of other kinds are dropped: it hears nothing before a download reports progress, and
  // nothing new once the state leaves 'downloading'.
  it.factory(
    GameStartNoticeCubit,
    (get) =>
      new GameStartNoticeCubit(
        get(GameFileDownloadInteractor).state.pipe(
          filter(({ kind }) => kind === 'downloading'),
          map(({ progressPercent }) => progressPercent),
        ),
      ),
  );
  it.factory(DownloadGameBloc, [
    MainCacheDownloadInteractor,
    GameLaunchInteractor,
    GameCacheTargetInteractor,
    CacheValidationInteractor,
    GameStartInteractor,
  ]);
  it.factory(HardTutorialPrepareCubit, [GameCacheTargetInteractor, FtueInteractor]);
  it.factory(NavigationCubit, [
    GameStartInteractor,
    GameLaunchInteractor,
    GameStartAnalyticsInteractor,
  ]);
}
