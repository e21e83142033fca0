/*
 * Decides whether the player must or may update before going on, by comparing the running version
 * with the minimum and latest ones from the update repository. A forced offer takes precedence
 * over a soft one. Errors are logged and count as no offer, so a failing request doesn't hold up
 * the start.
 */
import lt from 'semver/functions/lt';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type {
  AppUpdateRepository,
  VersionInfo,
} from '#features/app-update/app-update-repository.ts';

class VersionCheckNonFatalException extends NonFatalException {}

export interface UpdateOffer {
  kind: 'softUpdateAvailable' | 'forceUpdateRequired';
  versionInfo: VersionInfo;
}

export class SplashGateDomainService extends Loggable {
  protected override readonly logSource = 'splash';

  constructor(
    private readonly updates: AppUpdateRepository,
    private readonly analytics: AnalyticsInteractor,
    private readonly versionName: string,
    private readonly flavor: string,
  ) {
    super();
  }

  /** Nothing when the player may go on, as is the case when the check fails. */
  async check(): Promise<UpdateOffer | undefined> {
    // That build updates itself, later in the splash.
    if (this.flavor === 'direct') return undefined;
    try {
      this.analytics.logEvent(AnalyticsEventType.launcherUpdateCheck);
      const versionInfo = await this.updates.getVersionInfo();
      // Compares number by number, so 1.4.2 is below 1.10.0. A text that is no version throws and
      // ends in the catch below.
      const isTooOld = lt(this.versionName, versionInfo.minVersion);
      // Worked out before either offer is made, so an unreadable latest version also prevents a
      // forced update.
      const isBehind = lt(this.versionName, versionInfo.latestVersion);
      // A dev build that is too old goes on to the next check and can get the soft offer.
      if (isTooOld && this.flavor !== 'dev') {
        this.analytics.logEvent(AnalyticsEventType.launcherUpdateRequired);
        return { kind: 'forceUpdateRequired', versionInfo };
      }
      if (isBehind) {
        this.analytics.logEvent(AnalyticsEventType.launcherSoftUpdateAvailable);
        return { kind: 'softUpdateAvailable', versionInfo };
      }
    } catch (original) {
      this.logHandle(
        new VersionCheckNonFatalException({ original }),
        'Version check failed, continuing without update check',
      );
    }
    return undefined;
  }
}
