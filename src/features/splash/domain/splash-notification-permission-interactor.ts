/*
 * Decides when the splash explains notifications to a signed-in player, and carries out the
 * player's consent. The launch has to be registered before the question is asked, because the
 * decision counts launches since the explainer was last shown. Marking it as shown stores the
 * current count and time, from which the next wait is measured. Counts and times live in the
 * preferences, the limits in remote config, and failures are logged rather than thrown.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { isGrantedLike, permissions } from '#platform/device/permissions.ts';
import { PermissionsCheckNonFatalException } from './permissions-check-non-fatal-exception.ts';

/**
 * The key addresses the preference; step and name serve to report a failed save.
 */
const stored = {
  launchCount: { key: 'splash_launch_count', step: 'launch_count_save', name: 'launch count' },
  lastShownLaunch: {
    key: 'splash_notification_explainer_last_shown_launch',
    step: 'explainer_last_shown_save',
    name: 'explainer last shown launch',
  },
  lastShownAt: {
    key: 'splash_notification_explainer_last_shown_at',
    step: 'explainer_last_shown_at_save',
    name: 'explainer last shown at',
  },
};

const line = (text: string) => `[SplashNotificationPermissionInteractor] ${text}`;

/** Asks a returning player now and then to allow notifications. Nothing here fails. */
export class SplashNotificationPermissionInteractor extends Loggable {
  protected override readonly logSource = 'splash';
  #isLaunchRegistered = false;

  constructor(
    private readonly auth: AuthRepository,
    private readonly prefs: SharedPrefsService,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
  }

  /** Only launches that begin signed in count, each once. */
  async registerLaunch(): Promise<void> {
    if (this.#isLaunchRegistered || !this.auth.isAuthenticated) return;
    // Set before the first await, so a second call during the save doesn't count the launch twice.
    this.#isLaunchRegistered = true;
    const count = (this.#read('launchCount') ?? 0) + 1;
    await this.#save('launchCount', count);
    this.logDebug(line(`registerLaunch: count=${count}`));
  }

  async shouldShowExplainer(): Promise<boolean> {
    try {
      // Ordered so that the system is asked for the permission's status only if the feature is on
      // and the player is signed in.
      return (
        featureToggles.splashNotificationPermission.isEnabled &&
        this.auth.isAuthenticated &&
        !isGrantedLike(await permissions.status('notification')) &&
        this.#isDue()
      );
    } catch (error) {
      this.logHandle(
        new PermissionsCheckNonFatalException('notification_explainer_should_show', error),
        line('shouldShowExplainer failed. Skip dialog.'),
      );
      return false;
    }
  }

  async markExplainerShown(): Promise<void> {
    // Stores the count as it stands, so launches counted from here on make up the next difference.
    await this.#save('lastShownLaunch', this.#read('launchCount') ?? 0);
    await this.#save('lastShownAt', Date.now());
  }

  async handleTurnOn(): Promise<void> {
    try {
      let status = await permissions.status('notification');
      // A request is made in this state alone. Its answer replaces the status, so the steps below
      // judge the new one.
      if (status === 'denied') {
        status = await permissions.request('notification');
        this.logDebug(line(`handleTurnOn: request result=PermissionStatus.${status}`));
      }
      let event: AnalyticsEventType = isGrantedLike(status)
        ? AnalyticsEventType.splashNotificationPermissionGranted
        : AnalyticsEventType.splashNotificationPermissionDenied;
      // Also reached when the request just made was refused for good. The settings are then the
      // way left, and their event replaces the denied one.
      if (status === 'permanentlyDenied') {
        await permissions.openAppSettings();
        event = AnalyticsEventType.splashNotificationDialogOpenSettings;
      }
      this.analytics.logEvent(event, {
        source: 'ScreenSplash',
        permissionStatus: `PermissionStatus.${status}`,
      });
    } catch (error) {
      this.logHandle(
        new PermissionsCheckNonFatalException('notification_explainer_turn_on', error),
        line('handleTurnOn failed. Continue initialization.'),
      );
    }
  }

  /**
   * Both conditions must hold. With the defaults, launch 4 after a showing at launch 2 gives 4 - 2
   * = 2, which is enough, provided a day has passed. A player who has never seen the explainer
   * counts from 0 and is due at launch 2.
   */
  #isDue(): boolean {
    const minLaunches = this.#setting('min_launches', 'min launches', 2);
    // The setting is in seconds and the clock in milliseconds: 86,400 becomes 86,400,000, one day.
    const intervalMs = this.#setting('show_interval_sec', 'show interval', 86_400) * 1000;
    const launchCount = this.#read('launchCount') ?? 0;
    const lastShownLaunch = this.#read('lastShownLaunch') ?? 0;
    const lastShownAt = this.#read('lastShownAt');
    const byLaunches = launchCount - lastShownLaunch >= minLaunches;
    // No stored time means it was never shown, so there is no interval to wait for.
    const byInterval = lastShownAt === undefined || Date.now() - lastShownAt >= intervalMs;
    const result = byLaunches && byInterval;
    this.logDebug(
      line(
        `shouldShowExplainer: launchCount=${launchCount}, lastShownLaunch=${lastShownLaunch}, ` +
          `minLaunches=${minLaunches}, shouldShowByLaunches=${byLaunches}, ` +
          `shouldShowByInterval=${byInterval}, result=${result}`,
      ),
    );
    return result;
  }

  #setting(key: string, name: string, fallback: number): number {
    const value = this.remoteConfig.getInt(`splash_notification_permission_${key}`, fallback);
    // Zero and negative values are refused, since they would make the condition hold at once. A
    // min_launches of 0 thus becomes 2.
    if (value > 0) return value;
    this.logWarning(line(`invalid ${name} from remote config: ${value}, fallback to ${fallback}`));
    return fallback;
  }

  #read(what: keyof typeof stored): number | undefined {
    return this.prefs.get(stored[what].key, Number);
  }

  /**
   * Reports a failed write and swallows it, so callers can await it without a try of their own.
   */
  async #save(what: keyof typeof stored, value: number): Promise<void> {
    const { key, step, name } = stored[what];
    try {
      await this.prefs.save(key, value);
    } catch (error) {
      this.logHandle(
        new PermissionsCheckNonFatalException(step, error),
        `[SplashLaunchCountRepositoryImpl] Failed to save ${name}`,
      );
    }
  }
}
