import type { LogSource } from '../../../../../core/log/log-source.ts';
import { LaunchUrlUtil } from '../../../../../core/utils/launch-url-util.ts';

/** Opens the addresses that the client hands over, and no other kind than web addresses. */
export class UrlLauncherService extends LaunchUrlUtil {
  protected override get logSource(): LogSource {
    return 'urlLauncher';
  }

  override async proceedLaunchUrlInBrowser(url: URL): Promise<void> {
    if (!/^https?:$/.test(url.protocol)) throw new Error(`${url.protocol} is no web address`);
    await super.proceedLaunchUrlInBrowser(url);
  }
}
