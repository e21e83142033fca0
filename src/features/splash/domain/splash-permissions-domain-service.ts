/*
 * Starts two advertising SDKs between a start and a finish event in analytics. A failure of the
 * first is logged as non-fatal, and the second is started all the same. No result goes back to the
 * caller, who learns only that the step is over.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AppsflyerSdkService } from '#core/appsflyer/appsflyer-sdk-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { PermissionsCheckNonFatalException } from './permissions-check-non-fatal-exception.ts';

/** Starts the SDKs that measure advertising. This platform asks the player no leave for it. */
export class SplashPermissionsDomainService extends Loggable {
  protected override readonly logSource = 'splash';

  constructor(
    private readonly analytics: AnalyticsInteractor,
    private readonly appsflyer: AppsflyerSdkService,
    private readonly tiktok: TikTokInteractor,
  ) {
    super();
  }

  async requestPermissions(): Promise<void> {
    this.analytics.logEvent(AnalyticsEventType.permissionsCheckStart);
    try {
      // Awaited, so a start that hangs holds up this step and its finish event.
      await this.appsflyer.startSDK();
    } catch (error) {
      this.logHandle(
        new PermissionsCheckNonFatalException('appsflyer_start_sdk', error),
        'Permissions flow step failed. Continue initialization.',
      );
    }
    // Not awaited: the finish event and the caller don't wait for it.
    void this.tiktok.initialize();
    this.analytics.logEvent(AnalyticsEventType.permissionsCheckFinish);
  }
}
