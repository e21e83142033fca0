import * as v from 'valibot';
import { isDownloadUrl } from '#core/files/download-url.ts';
import { integer } from '#core/json/schemas.ts';

export const apkFileInfo = v.object({
  versionName: v.string(),
  versionCode: integer,
  fileName: v.pipe(v.string(), v.regex(/^[^/\\]+\.apk$/, 'Expected a bare name ending in ".apk"')),
  fileSize: integer,
  fileUrl: v.pipe(v.string(), v.check(isDownloadUrl, 'Expected an https address without a login')),
  crc32Hash: v.string(),
  rollout: v.nullish(v.object({ enabled: v.boolean(), percentage: integer, salt: v.string() })),
});

/** One published package of the application. */
export type LastApkFileInfo = v.InferOutput<typeof apkFileInfo>;

/** The build's own number stands in its file's name; the package's code may differ by processor. */
export function launcherVersionCodeOf({ fileName, versionCode }: LastApkFileInfo): number {
  const code = Number(/_b([1-9]\d*)\.apk$/.exec(fileName)?.[1]);
  return Number.isSafeInteger(code) ? code : versionCode;
}
