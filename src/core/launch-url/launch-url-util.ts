/*
 * Opens an address through the device's launcher and turns each outcome into an analytics event. A
 * malformed address and a refused launch both end as exceptions in one catch block, which logs the
 * failure event and hands a non-fatal report to the log.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { UrlLauncher } from '#platform/device/url-launcher.ts';

export class LaunchUrlNonFatalException extends NonFatalException {
  /**
   * The base class sets no cause when it is given a plain text, so this field keeps it; the crash
   * reporter's observer follows it to the stack of the first error.
   */
  constructor(
    url: string,
    override readonly cause: unknown,
  ) {
    super(`Failed to launch ${url}: ${cause}`);
  }
}

/** Opens web addresses in the browser; a failure is reported and never reaches the caller. */
export class LaunchUrlUtil extends Loggable {
  constructor(
    private readonly analytics: AnalyticsInteractor,
    private readonly launcher: UrlLauncher,
  ) {
    super();
  }

  async safeLaunchUrlInBrowserByUrl(url: string): Promise<void> {
    try {
      // Parsing stays inside the try, so that a malformed address is reported like a failed
      // launch.
      await this.proceedLaunchUrlInBrowser(new URL(url));
      this.analytics.logEvent(AnalyticsEventType.urlRedirect, { url });
    } catch (error) {
      this.analytics.logEvent(AnalyticsEventType.urlRedirectFailed, { url, error: String(error) });
      this.logHandle(new LaunchUrlNonFatalException(url, error));
    }
  }

  safeLaunchUrlInBrowserByUri(uri: URL): Promise<void> {
    return this.safeLaunchUrlInBrowserByUrl(uri.href);
  }

  /**
   * Turns the launcher's false into an exception; unlike the two methods above, it lets failures
   * reach its caller.
   */
  async proceedLaunchUrlInBrowser(url: URL): Promise<void> {
    if (!(await this.launcher.launch(url))) throw new Error(`Launch ${url} not successfully`);
  }
}
