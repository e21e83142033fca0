import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';

/** Opens the addresses that the client hands over, and no other kind than web addresses. */
export class UrlLauncherService extends LaunchUrlUtil {
  protected override readonly logSource = 'urlLauncher';

  override async proceedLaunchUrlInBrowser(url: URL): Promise<void> {
    if (!/^https?:$/.test(url.protocol)) throw new Error(`${url.protocol} is no web address`);
    await super.proceedLaunchUrlInBrowser(url);
  }
}
