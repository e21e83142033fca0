/*
 * Holds the current set of flags for one client and answers typed questions about it. `init` must
 * finish first: it builds the client's context, loads the flags and starts a timer that calls
 * `refresh`. A refresh replaces the set in `#state` and, if the change matters to listeners, sends
 * it through `#changes` to `flagsUpdates` and `watchFlag`. The refresh interval is itself a flag,
 * so the class watches its own stream to reset the timer. `dispose` ends the timer and the
 * streams.
 */
import {
  asapScheduler,
  defer,
  distinctUntilChanged,
  filter,
  map,
  type Observable,
  observeOn,
  Subject,
  type Subscription,
  startWith,
} from 'rxjs';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { longestDelay } from '#core/time/longest-delay.ts';
import {
  FeatureFlagEvaluationNonFatalException,
  FeatureFlagsRefreshNonFatalException,
} from './feature-flag-exceptions.ts';
import {
  defaultOf,
  type FeatureFlag,
  type FlagType,
  type FlagValues,
} from './feature-flags-document.ts';
import type {
  ClientContext,
  FeatureFlagsEvaluatorManager,
} from './feature-flags-evaluator-manager.ts';
import type { FeatureFlags, FeatureFlagsRepository } from './feature-flags-repository.ts';

const refreshIntervalKey = 'ff_refresh_interval';
/**
 * In seconds, like the flag's value.
 */
const defaultRefreshInterval = 120;

interface Client {
  platformName: string;
  versionName: string;
  udid: string;
  localeName: string;
}

/**
 * Typed switches and values that the back end aims at groups of clients. Nothing is asked for
 * before `init`.
 */
export class FeatureFlagsInteractor extends Loggable {
  protected override readonly logSource = 'featureFlags';
  /**
   * Carries changed sets only; `flagsUpdates` puts the current set in front for each new
   * subscriber.
   */
  readonly #changes = new Subject<FeatureFlags>();
  /**
   * Undefined until `init` has loaded the flags. The context then stays fixed, while refreshes
   * replace `flags`.
   */
  #state: { readonly context: ClientContext; flags: FeatureFlags } | undefined;
  #intervalSubscription: Subscription | undefined;
  #refreshTimer: ReturnType<typeof setInterval> | undefined;

  /** The current flags, then each set that a refresh announces. */
  readonly flagsUpdates: Observable<FeatureFlags> = defer(() =>
    this.#changes.pipe(startWith(this.#initialized.flags)),
  ).pipe(observeOn(asapScheduler));

  constructor(
    private readonly repository: FeatureFlagsRepository,
    private readonly evaluator: FeatureFlagsEvaluatorManager,
    private readonly accountStore: AccountStoreRepository,
    private readonly client: Client,
  ) {
    super();
  }

  async init(): Promise<void> {
    const { platformName, versionName, udid, localeName } = this.client;
    // Built once, so an account uuid that appears later does not move the client to another
    // percentile before another `init`. The locale `en_US` gives `en` as country. With no
    // segments, a rule that sets `segmentIn` never matches.
    const context: ClientContext = {
      stableId: this.accountStore.getAccountUuid() ?? udid,
      platform: platformName,
      appVersion: versionName,
      // The back end's rules count on the language here.
      country: localeName.replace(/_.*/s, ''),
      segments: [],
    };
    // Without a result the map is empty and `getValue` answers with its callers' defaults. The
    // state must be set before the next step, because subscribing reads it.
    this.#state = { context, flags: (await this.repository.getFeatureFlags()) ?? new Map() };
    // The first value comes asynchronously, after the direct start below, and simply restarts the
    // timer.
    this.#intervalSubscription = this.watchFlag('int', refreshIntervalKey).subscribe((seconds) => {
      this.logInfo(`[FeatureFlagsInteractor] Refresh interval changed to: ${seconds} seconds`);
      this.#startPeriodicRefresh();
    });
    // Needed when the interval flag is missing or of another type: the stream above then emits
    // nothing.
    this.#startPeriodicRefresh();
  }

  /** Never fails. */
  async refresh(): Promise<void> {
    try {
      this.logInfo('[FeatureFlagsInteractor] Refreshing feature flags');
      // Read inside the `try`, so a refresh before `init` is reported instead of thrown.
      const state = this.#initialized;
      const flags = await this.repository.getFeatureFlags();
      // The flags from before stay in use.
      if (!flags) {
        this.logWarning('[FeatureFlagsInteractor] Failed to refresh feature flags - received null');
        return;
      }
      const isChanged = !isSame(flags, state.flags);
      // Stored even when nobody is notified, so changes inside rules reach the next `getValue`. It
      // also precedes the notification, so listeners who read back see the new set.
      state.flags = flags;
      this.logInfo(
        `[FeatureFlagsInteractor] Feature flags refreshed successfully. Total flags: ${flags.size}`,
      );
      if (!isChanged) return;
      this.logInfo('[FeatureFlagsInteractor] Flags changed, notifying listeners');
      this.#changes.next(flags);
    } catch (error) {
      this.logHandle(
        new FeatureFlagsRefreshNonFatalException({ original: error }),
        '[FeatureFlagsInteractor] Error refreshing feature flags',
      );
    }
  }

  /**
   * Throws before `init`. The caller's default serves for a missing flag, a wrong type or a failed
   * evaluation. A flag that exists with a null default gives the empty value of its type instead,
   * such as 0 for `int`.
   */
  getValue<T extends FlagType>(type: T, key: string, defaultValue: FlagValues[T]): FlagValues[T] {
    const flag = this.#initialized.flags.get(key);
    const name = `[FeatureFlagsInteractor] Flag "${key}"`;
    if (!flag) {
      this.logDebug(`${name} not found. Returning default: ${textOf(defaultValue)}`);
      return defaultValue;
    }
    if (!isOfType(flag, type)) {
      this.logWarning(`${name} is not of type ${type}. Returning default: ${textOf(defaultValue)}`);
      return defaultValue;
    }
    try {
      const value = this.evaluator.evaluateFlag(flag, this.#initialized.context);
      this.logDebug(`[FeatureFlagsInteractor] Evaluated flag "${key}" = ${textOf(value)}`);
      return value;
    } catch (error) {
      this.#reportEvaluation(error, key);
      return defaultValue;
    }
  }

  getInt(key: string, defaultValue: number): number {
    return this.getValue('int', key, defaultValue);
  }

  /** The flag's value now and after each announced change, as long as it has this type. */
  watchFlag<T extends FlagType>(type: T, key: string): Observable<FlagValues[T]> {
    // A flag that is missing or of another type emits nothing, not even a default. Repeats are
    // dropped by identity, so an equal JSON object that was parsed anew is emitted again.
    return this.flagsUpdates.pipe(
      map((flags) => flags.get(key)),
      filter((flag): flag is FeatureFlag<T> => flag !== undefined && isOfType(flag, type)),
      map((flag) => {
        try {
          return this.evaluator.evaluateFlag(flag, this.#initialized.context);
        } catch (error) {
          this.#reportEvaluation(error, key, ' in stream');
          // An error let through would end the stream for its subscriber, and there is no caller's
          // default here, so the flag's own is used.
          return defaultOf(flag);
        }
      }),
      distinctUntilChanged(),
    );
  }

  /** In milliseconds. */
  get refreshInterval(): number {
    const wanted = this.getInt(refreshIntervalKey, defaultRefreshInterval);
    // Zero and negative values would make the timer run without pause. A flag of 300 gives 300000
    // milliseconds, and one of 0 gives 120000.
    const seconds = wanted < 1 ? defaultRefreshInterval : wanted;
    this.logDebug(`[FeatureFlagsInteractor] Refresh interval: ${seconds} seconds`);
    return seconds * 1000;
  }

  /**
   * Stops the timer only. The interval flag is still watched, and a change of it starts the timer
   * again until `dispose`.
   */
  stopPeriodicRefresh(): void {
    clearInterval(this.#refreshTimer);
    this.logInfo('[FeatureFlagsInteractor] Periodic refresh stopped');
  }

  dispose(): void {
    // Unsubscribing first keeps an interval value that is still on its way from restarting the
    // timer.
    this.#intervalSubscription?.unsubscribe();
    this.stopPeriodicRefresh();
    this.#changes.complete();
  }

  get #initialized() {
    if (!this.#state) throw new Error('FeatureFlagsInteractor is not initialized');
    return this.#state;
  }

  #startPeriodicRefresh(): void {
    // Keeps a single timer alive, as this method runs at `init` and at each change of the
    // interval.
    clearInterval(this.#refreshTimer);
    const interval = this.refreshInterval;
    // For the log only and rounded down: 90 seconds reads as 1 minute.
    const minutes = Math.floor(interval / 60_000);
    this.logInfo(
      `[FeatureFlagsInteractor] Starting periodic refresh with interval: ${minutes} minutes`,
    );
    // Timers take delays up to a signed 32-bit number of milliseconds and fire almost at once
    // beyond that, hence the cap. The promise can be dropped because `refresh` handles its own
    // failures.
    this.#refreshTimer = setInterval(
      () => {
        this.logInfo('[FeatureFlagsInteractor] Periodic refresh triggered');
        void this.refresh();
      },
      Math.min(interval, longestDelay),
    );
  }

  #reportEvaluation(error: unknown, key: string, place = ''): void {
    this.logHandle(
      new FeatureFlagEvaluationNonFatalException({ featureKey: key, original: error }),
      `[FeatureFlagsInteractor] Error evaluating flag "${key}"${place}`,
    );
  }
}

const isOfType = <T extends FlagType>(flag: FeatureFlag, type: T): flag is FeatureFlag<T> =>
  flag.type === type;

/**
 * Whether listeners needn't be told: what changes inside the rules shows at the next read. JSON
 * defaults count as changed whenever they were read anew.
 */
const isSame = (flags: FeatureFlags, others: FeatureFlags) =>
  flags.size === others.size &&
  [...flags].every(([key, flag]) => {
    // With equal sizes, finding each key here proves that both sets have the same keys. A missing
    // one fails on the type.
    const other = others.get(key);
    return (
      other?.type === flag.type &&
      defaultOf(other) === defaultOf(flag) &&
      other.killSwitch === flag.killSwitch &&
      other.rules.length === flag.rules.length
    );
  });

/**
 * `String` would turn a JSON value into `[object Object]`.
 */
const textOf = (value: FlagValues[FlagType]) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);
