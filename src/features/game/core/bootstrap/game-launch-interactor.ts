import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  map,
  type Observable,
  Subject,
  type Subscription,
} from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { UserXInteractor } from '#core/userx/userx-interactor.ts';
import { type GameCacheTarget, mapNameOf } from './game-cache-target.ts';
import type { GameClientLauncherDomainService } from './game-client-launcher-domain-service.ts';
import type { GameLifecycleInteractor } from './game-lifecycle-interactor.ts';
import type { LoadingGameService } from './loading-game-service.ts';

export type GameLaunchPhase = 'idle' | 'initializing' | 'ready';

export class GameStartNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super({ original });
  }
}

/** Launches the client for a game content and tells where the launch stands. */
export class GameLaunchInteractor extends Loggable {
  protected override readonly logSource = 'clientLifecycle';
  readonly #phase = new BehaviorSubject<GameLaunchPhase>('idle');
  readonly #isInitialLoadCompleted = new BehaviorSubject(false);
  readonly #launchStarted = new Subject<void>();
  #target: GameCacheTarget | undefined;
  #loadingScreen: Subscription | undefined;

  /**
   * Follows the client's loading screen. A failed launch is `ready` too, so that nobody waits for
   * it for ever; that the client took its content is told by `isInitialLoadCompletedStream` alone.
   */
  readonly phaseStream: Observable<GameLaunchPhase> = this.#phase.asObservable();
  /** Whether the client has hidden its loading screen in this launch. */
  readonly isInitialLoadCompletedStream: Observable<boolean> =
    this.#isInitialLoadCompleted.asObservable();
  readonly launchStartedStream: Observable<void> = this.#launchStarted.asObservable();
  /** The client loads again inside a running game: the launcher covers it with its own screen. */
  readonly loadingScreenOverGameStream: Observable<boolean> = combineLatest([
    this.#phase,
    this.#isInitialLoadCompleted,
  ]).pipe(
    map(([phase, isCompleted]) => phase === 'initializing' && isCompleted),
    distinctUntilChanged(),
  );

  constructor(
    private readonly loadingGame: LoadingGameService,
    private readonly launcher: GameClientLauncherDomainService,
    private readonly analytics: AnalyticsInteractor,
    private readonly lifecycle: GameLifecycleInteractor,
    private readonly recording: Pick<UserXInteractor, 'onGameLaunched' | 'onGameStopped'>,
    private readonly hudType: () => string,
  ) {
    super();
  }

  /** The content of the current launch, or of the last one. */
  get launchedTarget(): GameCacheTarget | undefined {
    return this.#target;
  }

  async launch(target: GameCacheTarget): Promise<void> {
    this.#loadingScreen?.unsubscribe();
    this.#target = target;
    this.#isInitialLoadCompleted.next(false);
    this.lifecycle.setGameStopped();
    this.#logEvent(AnalyticsEventType.firstAttemptGameRunning);
    this.#phase.next('initializing');
    this.#launchStarted.next();
    this.#followLoadingScreen();
    try {
      await this.launcher.startGame(mapNameOf(target));
      this.lifecycle.setGameRunning();
      this.recording.onGameLaunched();
      this.#logEvent(AnalyticsEventType.gameRunning, { hud_type: this.hudType() });
    } catch (error) {
      this.logHandle(
        new GameStartNonFatalException(error),
        '[GameLaunchInteractor] Error starting game',
      );
      this.#logEvent(AnalyticsEventType.gameStopped);
      this.lifecycle.setGameStopped();
      this.recording.onGameStopped();
      if (this.#phase.value !== 'ready') this.#phase.next('ready');
      throw error;
    }
  }

  dispose(): void {
    this.#loadingScreen?.unsubscribe();
    this.#phase.complete();
    this.#isInitialLoadCompleted.complete();
    this.#launchStarted.complete();
  }

  #followLoadingScreen(): void {
    let wasSeen = false;
    this.#loadingScreen = this.loadingGame.toggleStream.subscribe((isLoading) => {
      if (isLoading) {
        wasSeen = true;
        this.#phase.next('initializing');
      } else if (wasSeen) {
        this.#phase.next('ready');
        if (!this.#isInitialLoadCompleted.value) this.#isInitialLoadCompleted.next(true);
      }
    });
  }

  #logEvent(type: AnalyticsEventType, parameters = {}): void {
    this.analytics.logEvent(type, { source: 'ScreenLauncher', ...parameters });
  }
}
