/*
 * Has the native plug-in unpack archives and passes on its flags of success. The single form looks
 * for the file first and gives false when there is none.
 */
import { Loggable } from '#core/log/loggable.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import type { FileToolsNative } from '#plugins/file-tools-native/file-tools-native.ts';

/** Unpacks archives where they lie. A failure of the plug-in reaches the caller. */
export class ZipUnpacker extends Loggable {
  protected override readonly logSource = 'zipUnpacking';

  constructor(private readonly tools: FileToolsNative) {
    super();
  }

  async safeUnpackZipFilesBatch(paths: string[]): Promise<boolean[]> {
    if (paths.length === 0) return [];
    this.logDebug(`[ZipUnpacker] unpack batch start: count=${paths.length}`);
    // Missing archives are not sorted out beforehand; the plug-in gets the paths as they are.
    const flags = await this.tools.unpackZipFiles(paths);
    this.logDebug(
      `[ZipUnpacker] unpack batch done: success=${flags.filter(Boolean).length} total=${flags.length}`,
    );
    return flags;
  }

  async safeUnpackZipFile(path: string): Promise<boolean> {
    if (!(await deviceFiles.exists(path))) return false;
    this.logDebug(`[ZipUnpacker] unpack request: ${path}`);
    // An empty answer counts as not unpacked.
    return (await this.tools.unpackZipFiles([path]))[0] ?? false;
  }
}
