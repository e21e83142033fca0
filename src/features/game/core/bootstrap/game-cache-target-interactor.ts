import { dequal } from 'dequal';
import { combineLatest, distinctUntilChanged } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { FtueStatus } from '#core/character/character-entity.ts';
import { Loggable } from '#core/log/loggable.ts';
import { type GameCacheTarget, mapNameOf } from './game-cache-target.ts';
import type { MainCache, TutorialPack } from './game-content.ts';
import type { GameLaunchInteractor } from './game-launch-interactor.ts';
import type { GameModeService } from './game-mode-service.ts';

/** Knows which content the client has to run, and tells it when the whole game is there. */
export class GameCacheTargetInteractor extends Loggable {
  protected override readonly logSource = 'downloads';
  #target: GameCacheTarget | undefined;
  /** The client knows that the main cache is ready, or has just refused it as it is. */
  #isNotified = false;
  /** The client refused the main cache and waits for a better one. */
  #isRejected = false;
  readonly #readiness;

  constructor(
    private readonly mainCache: MainCache,
    private readonly tutorialPack: TutorialPack,
    private readonly selectedGameMap: () => string | undefined,
    private readonly launch: Pick<
      GameLaunchInteractor,
      'isInitialLoadCompletedStream' | 'launchedTarget'
    >,
    private readonly gameMode: GameModeService,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
    this.#readiness = combineLatest([
      mainCache.readyStream.pipe(distinctUntilChanged()),
      launch.isInitialLoadCompletedStream,
    ]).subscribe(([isReady, isLoaded]) => this.#followReadiness(isReady, isLoaded));
  }

  /** Once chosen it stays, whichever server is selected later, until the tutorial or a new start changes it. */
  get currentTarget(): GameCacheTarget {
    return this.#target ?? this.#apply(this.#serverTarget);
  }

  /** A start that came to nothing must not choose for the next, which may be another server's. */
  forgetTarget(): void {
    this.#target = undefined;
  }

  resolveTarget(status: FtueStatus): GameCacheTarget {
    return status === 'inProgress' ? { kind: 'hardTutorial' } : this.#serverTarget;
  }

  onTutorialStatusConfirmed(status: FtueStatus): void {
    this.#apply(this.resolveTarget(status));
  }

  /** Fails when the tutorial's content can't be installed; the target then stays. */
  async prepareHardTutorial(): Promise<GameCacheTarget> {
    await this.ensureTutorialPackReady();
    return this.#apply({ kind: 'hardTutorial' });
  }

  async requestTutorialEntry(): Promise<void> {
    await this.prepareHardTutorial();
    this.requestModeChange();
  }

  requestModeChange(): void {
    const map = mapNameOf(this.currentTarget);
    this.logInfo(`[GameCacheTargetInteractor] requesting client mode change: ${map}`);
    void this.gameMode.requestModeChange(map);
  }

  /** Installs the tutorial's content ahead of time. */
  prewarmTutorialPack(): void {
    this.ensureTutorialPackReady().catch((error: unknown) => {
      this.logHandle(error, '[GameCacheTargetInteractor] Tutorial pack prewarm failed');
    });
  }

  /** Fails when the tutorial's content can't be installed. */
  ensureTutorialPackReady(): Promise<void> {
    return this.tutorialPack.ensureReady();
  }

  /** A cache that is ready at this moment is the refused one: it isn't offered again. */
  onFullCacheRejected(): void {
    this.#isRejected = true;
    this.#isNotified = this.mainCache.isReady;
  }

  dispose(): void {
    this.#readiness.unsubscribe();
  }

  get #serverTarget(): GameCacheTarget {
    return { kind: 'server', gameMap: this.selectedGameMap() };
  }

  #apply(target: GameCacheTarget): GameCacheTarget {
    const previous = this.#target;
    this.#target = target;
    if (previous && !dequal(previous, target)) {
      this.analytics.logEvent(AnalyticsEventType.gameCacheSwitch, {
        game_cache_from: mapNameOf(previous),
        game_cache_to: mapNameOf(target),
      });
    }
    return target;
  }

  #followReadiness(isReady: boolean, isLoaded: boolean): void {
    if (!isReady || !(isLoaded || this.#isRejected)) {
      this.#isNotified = false;
      return;
    }
    const isAwaited = this.#isRejected || this.launch.launchedTarget?.kind === 'hardTutorial';
    if (this.#isNotified || !isAwaited) return;
    this.#isNotified = true;
    this.#isRejected = false;
    this.logInfo('[GameCacheTargetInteractor] main cache is ready, notifying the client');
    void this.gameMode.onFullCacheReady();
  }
}
