import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { apkFileInfo, type LastApkFileInfo } from './last-apk-file-info.ts';

/** The packages on the files host. */
export class ApkIntegrityCheckRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly isDefaultUtm: boolean,
    private readonly utm: string,
  ) {}

  async getApkMetadata(): Promise<LastApkFileInfo> {
    const path = `api/v1/servers/apk_info${this.isDefaultUtm ? '' : `/${encodeURIComponent(this.utm)}`}`;
    return v.parse(apkFileInfo, (await this.dio.request({ baseUrl: this.baseUrl, path })).data);
  }

  async getApkBuilds(): Promise<LastApkFileInfo[]> {
    const { data } = await this.dio.request({
      baseUrl: this.baseUrl,
      path: 'api/v1/servers/apk_builds',
      headers: { 'X-Client-Env': 'dev', 'X-Client-Flavor': 'direct' },
    });
    return v.parse(v.object({ builds: v.array(apkFileInfo) }), data).builds;
  }
}
