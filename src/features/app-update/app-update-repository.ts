import * as v from 'valibot';
import { AppReviewService } from '#core/app-review/app-review-service.ts';
import { site } from '#core/build-config/site.ts';
import type { Dio } from '#core/http/dio.ts';
import type { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';

const versions = v.record(
  v.string(),
  v.record(v.string(), v.object({ min_version: v.string(), latest_version: v.string() })),
);

export interface VersionInfo {
  minVersion: string;
  latestVersion: string;
}

/** Which versions of the application the back end wants, and where a newer one is to be had. */
export class AppUpdateRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly launchUrl: LaunchUrlUtil,
    private readonly flavor: string,
    private readonly platform: string,
  ) {}

  async getVersionInfo(): Promise<VersionInfo> {
    const { baseUrl, platform, flavor } = this;
    const { data } = await this.dio.request({ baseUrl, path: '/api/v1/client/versions' });
    const flavors = v.parse(versions, data)[platform];
    if (!flavors) throw new Error(`Unsupported platform: ${platform}`);
    const dto = flavors[flavor];
    if (!dto) throw new Error(`Unsupported flavor: ${flavor} for platform: ${platform}`);
    return { minVersion: dto.min_version, latestVersion: dto.latest_version };
  }

  async openStoreForUpdate(): Promise<void> {
    if (this.flavor === 'market') {
      await AppReviewService.openStore();
    } else if (this.flavor === 'direct') {
      await this.launchUrl.safeLaunchUrlInBrowserByUrl(`${site.origin}/en/installation`);
    }
  }
}
