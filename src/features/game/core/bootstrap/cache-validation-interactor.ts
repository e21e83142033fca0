/*
 * Follows a refusal of the main cache from the client's error code to its acceptance. A refusal is
 * recorded, reported to GameCacheTargetInteractor and shown; a retry hides it, raises the count
 * and has the cache checked again; acceptance is read from the launch streams and ends the case.
 * `#failure` holds the case across retries, while `#shown` holds what the player sees, so the two
 * differ while a retry runs.
 */
import { BehaviorSubject, combineLatest, type Observable } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { mapNameOf } from './game-cache-target.ts';
import type { GameCacheTargetInteractor } from './game-cache-target-interactor.ts';
import type { MainCache } from './game-content.ts';
import type { GameLaunchInteractor } from './game-launch-interactor.ts';

/** Why the client refuses the main cache, each reason at the place of its code. */
const reasons = [
  'file_access',
  'missing_file',
  'duplicate_path',
  'invalid_data',
  'model_definition_conflict',
  'ipl_model_mismatch',
] as const;

export interface CacheValidationFailure {
  reason: (typeof reasons)[number] | `unknown_${number}`;
  retryCount: number;
}

/** Follows a main cache that the client refused until the client takes it. */
export class CacheValidationInteractor extends Loggable {
  protected override readonly logSource = 'downloads';
  #failure: CacheValidationFailure | undefined;
  readonly #shown = new BehaviorSubject<CacheValidationFailure | undefined>(undefined);
  readonly #acceptance;

  /** The failure that the player has to deal with; nothing while a retry runs. */
  readonly failureStream: Observable<CacheValidationFailure | undefined> =
    this.#shown.asObservable();

  constructor(
    private readonly mainCache: MainCache,
    private readonly cacheTarget: GameCacheTargetInteractor,
    private readonly launch: Pick<
      GameLaunchInteractor,
      'phaseStream' | 'isInitialLoadCompletedStream' | 'launchedTarget'
    >,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
    this.#acceptance = combineLatest([
      launch.phaseStream,
      launch.isInitialLoadCompletedStream,
    ]).subscribe(([phase, isLoaded]) => {
      // A launch that failed is `ready` too, but then the client has accepted nothing.
      if (phase === 'ready' && isLoaded) this.#onAccepted();
    });
  }

  onValidationFailed(code: number): void {
    // The count carries over from the case that is still open: refused at 0, retried to 1, refused
    // again at 1.
    const retryCount = this.#failure?.retryCount ?? 0;
    // Code 1 gives `missing_file`; a code outside the list, such as 9, gives `unknown_9`.
    const failure = { reason: reasons[code] ?? (`unknown_${code}` as const), retryCount };
    this.#failure = failure;
    this.logWarning(
      `[CacheValidationInteractor] client rejected the main cache: ${failure.reason}, ` +
        `retries so far: ${retryCount}`,
    );
    this.#logEvent(AnalyticsEventType.cacheValidationFailed, failure);
    // Comes before the failure is shown, and so before the player can ask for a retry: the target
    // interactor then already knows that the client waits for a better cache.
    this.cacheTarget.onFullCacheRejected();
    this.#shown.next(failure);
  }

  retry(): void {
    if (!this.#failure) return;
    const failure = { ...this.#failure, retryCount: this.#failure.retryCount + 1 };
    this.#failure = failure;
    this.logInfo(
      `[CacheValidationInteractor] retry #${failure.retryCount}: rechecking the main cache`,
    );
    this.#logEvent(AnalyticsEventType.cacheValidationRetry, failure);
    // Only the shown value is cleared. Without `#failure` the next refusal would count from 0
    // again and an acceptance would go unnoticed.
    this.#shown.next(undefined);
    void this.mainCache.recheck();
  }

  dispose(): void {
    this.#acceptance.unsubscribe();
    this.#shown.complete();
  }

  #onAccepted(): void {
    // A launch with no refusal before it ends here, so the recovery is logged once for each case,
    // however many retries it took.
    if (!this.#failure) return;
    const { retryCount } = this.#failure;
    this.#failure = undefined;
    this.#shown.next(undefined);
    this.logInfo(
      `[CacheValidationInteractor] client accepted the main cache after ${retryCount} retries`,
    );
    this.#logEvent(AnalyticsEventType.cacheValidationRecovered, { retryCount });
  }

  /**
   * A recovery passes no reason, so its error code is undefined, as is the cache's name while
   * there is no launched target.
   */
  #logEvent(
    type: AnalyticsEventType,
    { reason, retryCount }: Pick<CacheValidationFailure, 'retryCount'> & { reason?: string },
  ): void {
    const target = this.launch.launchedTarget;
    this.analytics.logEvent(type, {
      source: 'ScreenDownload',
      validation_error_code: reason,
      launched_cache: target && mapNameOf(target),
      retry_count: retryCount,
    });
  }
}
