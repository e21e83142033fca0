import { filter, type Observable, take } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { MainCacheDownloadInteractor } from '#core/game-file-download/main-cache-download-interactor.ts';
import type {
  MainCacheDownloadErrorType,
  MainCacheDownloadState,
} from '#core/game-file-download/main-cache-download-state.ts';
import { TutorialCacheStorageNonFatalException } from '#core/tutorial-cache/tutorial-cache-exceptions.ts';
import type { GameStartInteractor } from '#features/game-start/game-start-interactor.ts';
import type { CacheValidationInteractor } from '#game/core/bootstrap/cache-validation-interactor.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameCodeException } from '#game/core/bootstrap/game-code.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { InboundClientNonFatalException } from '#game/core/client-interaction/exceptions.ts';

/** Errors of the page itself. */
type OwnErrorType = 'tutorialPack' | 'tutorialPackStorage' | 'cacheValidation' | 'launch';

export interface DownloadGameError {
  kind: 'failed';
  errorType: MainCacheDownloadErrorType | OwnErrorType;
  failedFilesCount: number;
  filesCount: number;
}

/** `ready` says that the files are; `clientReady` that the game is there. */
export type DownloadGameState =
  MainCacheDownloadState | DownloadGameError | { kind: 'startingClient' | 'clientReady' };

/** Shows the pass over the game's files and, once told to, takes the player through it into the game. */
export class DownloadGameBloc extends BaseBloc<DownloadGameState> {
  protected override readonly logSource = 'downloads';
  readonly isGauge = true;
  /** While the page has something of its own to show, the pass doesn't replace it. */
  #followsPass = true;
  /** It comes up once or never: then only a new start of the whole application helps. */
  #isBridgeBroken = false;

  constructor(
    private readonly pass: MainCacheDownloadInteractor,
    private readonly launch: GameLaunchInteractor,
    private readonly cacheTarget: GameCacheTargetInteractor,
    private readonly validation: CacheValidationInteractor,
    private readonly gameStart: GameStartInteractor,
  ) {
    super({ kind: 'idle' });
    this.mirror(pass.stream.pipe(filter(() => this.#followsPass)), 'pass');
    this.listen('validation', validation.failureStream.pipe(filter(Boolean)), () =>
      this.#fail('cacheValidation'),
    );
  }

  start(areFilesReady: boolean): void {
    void this.pass.ensureStarted(areFilesReady);
    this.cacheTarget.prewarmTutorialPack();
    void this.#startClient();
  }

  /** Answers the error or the lack of room that is shown. */
  retry(): void {
    const { state, pass } = this;
    if (state.kind === 'needsStorageConfirm') void pass.confirmStorageAndStart();
    if (state.kind !== 'failed') return;
    switch (state.errorType) {
      case 'download':
        void pass.retryFailedDownload();
        break;
      case 'cacheCleanup':
        void pass.retryCacheCleanup();
        break;
      case 'fileListFetch':
      case 'verification':
      case 'insufficientStorage':
        void pass.recheck();
        break;
      case 'cacheValidation':
        this.validation.retry();
        this.#showPass();
        break;
      default:
        if (this.#isBridgeBroken) location.reload();
        else {
          this.#showPass();
          void this.#startClient();
        }
    }
  }

  async #startClient(): Promise<void> {
    const { cacheTarget, launch } = this;
    if (!(await this.gameStart.awaitClientStartAllowed()) || this.isClosed) return;
    if (cacheTarget.currentTarget.kind !== 'hardTutorial') await this.#when(this.pass.readyStream);
    try {
      await cacheTarget.ensureTutorialPackReady();
    } catch (error) {
      this.logHandle(
        error,
        '[DownloadGameBloc] Tutorial pack is not ready, the client will not start',
      );
      return this.#fail(
        error instanceof TutorialCacheStorageNonFatalException
          ? 'tutorialPackStorage'
          : 'tutorialPack',
      );
    }
    if (this.isClosed) return;
    this.#show({ kind: 'startingClient' });
    try {
      await launch.launch(cacheTarget.currentTarget);
    } catch (error) {
      // The launch has reported it.
      this.#isBridgeBroken =
        error instanceof InboundClientNonFatalException || error instanceof GameCodeException;
      return this.#fail('launch');
    }
    // The client shows the game when its own loading screen is gone, not when it has started.
    await this.#when(launch.isInitialLoadCompletedStream);
    this.#show({ kind: 'clientReady' });
  }

  /** Never completes once the page has gone. */
  #when(flags: Observable<boolean>): Promise<unknown> {
    return new Promise((resolve) => {
      if (!this.isClosed) this.listen('wait', flags.pipe(filter(Boolean), take(1)), resolve);
    });
  }

  #showPass(): void {
    this.#followsPass = true;
    this.safeEmit(this.pass.current);
  }

  #show(state: DownloadGameState): void {
    this.#followsPass = false;
    this.safeEmit(state);
  }

  #fail(errorType: OwnErrorType): void {
    this.#show({ kind: 'failed', errorType, failedFilesCount: 0, filesCount: 0 });
  }
}
