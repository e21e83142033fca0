import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { safeCall } from '#core/error/safe-call.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameCodeException } from '#game/core/bootstrap/game-code.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { InboundClientNonFatalException } from '#game/core/client-interaction/exceptions.ts';

interface NavigationState {
  /** Nothing is the main screen alone. */
  currentStep?: 'loading' | 'game';
  /** The last start failed, and the player has not yet answered to that. */
  hasFailed?: boolean;
  /** The client loads again inside a running game. */
  showsClientLoading: boolean;
}

/** Takes the player from the main screen to the game. */
export class NavigationCubit extends BaseBloc<NavigationState> {
  protected override readonly logSource = 'gameStart';

  /** It comes up once or never: then only a new start of the whole application helps. */
  #isBridgeBroken = false;

  constructor(
    private readonly launch: GameLaunchInteractor,
    private readonly cacheTarget: GameCacheTargetInteractor,
  ) {
    super({ showsClientLoading: false });
    this.cancelOnDispose(
      launch.isInitialLoadCompletedStream.subscribe((isCompleted) => {
        // The client shows the game when its own loading screen is gone, not when it has started.
        if (isCompleted) this.safeEmit({ ...this.state, currentStep: 'game' });
      }),
      'initialLoad',
    );
    this.cancelOnDispose(
      launch.loadingScreenOverGameStream.subscribe((showsClientLoading) =>
        this.safeEmit({ ...this.state, showsClientLoading }),
      ),
      'clientLoading',
    );
  }

  async play(): Promise<void> {
    if (this.state.currentStep) return;
    if (this.#isBridgeBroken) {
      location.reload();
      return;
    }
    this.safeEmit({ showsClientLoading: false, currentStep: 'loading' });
    await safeCall(
      () => this.launch.launch(this.cacheTarget.currentTarget),
      // The launch has reported it.
      (error) => {
        this.#isBridgeBroken =
          error instanceof InboundClientNonFatalException || error instanceof GameCodeException;
        this.safeEmit({ showsClientLoading: false, hasFailed: true });
      },
    );
  }

  dismissFailure(): void {
    this.safeEmit({ ...this.state, hasFailed: false });
  }
}
