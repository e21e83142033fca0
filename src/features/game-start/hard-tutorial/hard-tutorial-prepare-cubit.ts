/*
 * Runs the tutorial's preparation as a small state machine. It starts on creation, goes from
 * `preparing` to `ready` or to one of three failures, and begins again when prepare is called.
 * Errors are logged and become state, so a caller reads the outcome there.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import {
  TutorialCacheAssetMissingNonFatalException,
  TutorialCacheStorageNonFatalException,
} from '#core/tutorial-cache/tutorial-cache-exceptions.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import type { FtueInteractor } from '#game/features/ftue/domain/ftue-interactor.ts';

export type HardTutorialPrepareFailure = 'assetMissing' | 'notEnoughStorage' | 'unpackFailed';

/** Installs the tutorial's own game files and counts the visit. */
export class HardTutorialPrepareCubit extends BaseBloc<
  'preparing' | 'ready' | HardTutorialPrepareFailure
> {
  protected override readonly logSource = 'tutorialCache';

  constructor(
    private readonly cacheTarget: GameCacheTargetInteractor,
    private readonly ftue: FtueInteractor,
  ) {
    super('preparing');
    void this.prepare();
  }

  async prepare(): Promise<void> {
    this.safeEmit('preparing');
    try {
      // The files come first: when they can't be installed, the visit isn't counted.
      await this.cacheTarget.prepareHardTutorial();
      await this.ftue.startMicroSession();
      this.safeEmit('ready');
    } catch (error) {
      this.logHandle(error, '[HardTutorialPrepareCubit] Failed to prepare the tutorial');
      // Two errors are known by their class; whatever else is thrown above ends as `unpackFailed`.
      if (error instanceof TutorialCacheAssetMissingNonFatalException)
        this.safeEmit('assetMissing');
      else if (error instanceof TutorialCacheStorageNonFatalException)
        this.safeEmit('notEnoughStorage');
      else this.safeEmit('unpackFailed');
    }
  }
}
