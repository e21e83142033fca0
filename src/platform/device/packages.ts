import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

const archiveInfo = v.nullish(v.object({ versionCode: v.nullish(v.number()) }));

/** What the system does with the file of an application package. */
export const packages = {
  /** Nothing when the file is no package. */
  async versionCodeOf(path: string): Promise<number | undefined> {
    const info = await new MethodChannel('package_manager').invoke('getPackageArchiveInfo', {
      path,
    });
    return v.parse(archiveInfo, info)?.versionCode ?? undefined;
  },

  /** Completes when the system's installer has taken the file. */
  async installApk(path: string): Promise<void> {
    await new MethodChannel('package_installer').invoke('installApk', { path });
  },
};
