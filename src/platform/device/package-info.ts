import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

const packageInfo = v.object({
  appName: v.string(),
  packageName: v.string(),
  version: v.string(),
  buildNumber: v.string(),
  /** In milliseconds since 1970. */
  installTime: v.nullish(v.number()),
});

/** What the device knows of the installed application package. */
export type PackageInfo = v.InferOutput<typeof packageInfo>;

export async function loadPackageInfo(): Promise<PackageInfo> {
  return v.parse(packageInfo, await new MethodChannel('package_info').invoke('get'));
}
