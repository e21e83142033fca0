import { filter, firstValueFrom } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { GameStartInteractor } from '#features/game-start/game-start-interactor.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameCodeException } from '#game/core/bootstrap/game-code.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { InboundClientNonFatalException } from '#game/core/client-interaction/exceptions.ts';

/** Starts the client once the phases over the loading page have ended. */
export class GameLoadingCubit extends BaseBloc<'loading' | 'ready' | 'failed'> {
  /** It comes up once or never: then only a new start of the whole application helps. */
  #isBridgeBroken = false;

  constructor(
    private readonly gameStart: GameStartInteractor,
    private readonly launch: GameLaunchInteractor,
    private readonly cacheTarget: GameCacheTargetInteractor,
  ) {
    super('loading');
  }

  async start(): Promise<void> {
    if (this.#isBridgeBroken) {
      location.reload();
      return;
    }
    this.safeEmit('loading');
    // Not built yet: the check and download of the files (NavigationCubit has areFilesReady), with the download page in place of this folder
    if (!(await this.gameStart.awaitClientStartAllowed()) || this.isClosed) return;
    try {
      await this.launch.launch(this.cacheTarget.currentTarget);
      // The client shows the game when its own loading screen is gone, not when it has started.
      await firstValueFrom(this.launch.isInitialLoadCompletedStream.pipe(filter(Boolean)));
      this.safeEmit('ready');
    } catch (error) {
      // The launch has reported it.
      this.#isBridgeBroken =
        error instanceof InboundClientNonFatalException || error instanceof GameCodeException;
      this.safeEmit('failed');
    }
  }
}
