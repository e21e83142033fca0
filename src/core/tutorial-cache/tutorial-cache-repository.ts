import * as v from 'valibot';
import type { AppFilesService } from '#core/files/app-files-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import {
  type FileToolsNative,
  tutorialArchiveAsset,
} from '#plugins/file-tools-native/file-tools-native.ts';
import {
  TutorialCacheAssetMissingNonFatalException,
  TutorialCacheUnpackNonFatalException,
} from './tutorial-cache-exceptions.ts';

const manifestAsset = 'assets/game_cache/hard_tutorial.json';
const manifest = v.object({
  version: v.string(),
  unpacked_bytes: v.number(),
  source_branch: v.string(),
});

/** The tutorial's pack among the application's assets, and its unpacked copy among the game's files. */
export class TutorialCacheRepository extends Loggable {
  protected override readonly logSource = 'tutorialCache';
  readonly #directory: string;
  readonly #marker: string;

  constructor(
    files: AppFilesService,
    private readonly tools: FileToolsNative,
  ) {
    super();
    this.#directory = files.getDestination('hard_tutorial');
    this.#marker = `${this.#directory}/.pack_version`;
  }

  async readPackManifest() {
    try {
      const dto = v.parse(manifest, await (await fetch(`/${manifestAsset}`)).json());
      return {
        version: dto.version,
        unpackedBytes: Math.trunc(dto.unpacked_bytes),
        sourceBranch: dto.source_branch,
      };
    } catch (error) {
      throw new TutorialCacheAssetMissingNonFatalException(manifestAsset, error);
    }
  }

  async readInstalledVersion(): Promise<string | undefined> {
    return (await (await deviceFiles.open(this.#marker))?.text())?.trim() || undefined;
  }

  async readInstalledPackBytes(): Promise<number> {
    const files = await Promise.all(
      (await deviceFiles.walk(this.#directory)).map(deviceFiles.open),
    );
    return files.reduce((sum, file) => sum + (file?.size ?? 0), 0);
  }

  async removeInstalledPack(): Promise<void> {
    if ((await deviceFiles.entries(this.#directory)).length === 0) return;
    this.logInfo('[TutorialCacheRepository] removing pack directory');
    await deviceFiles.remove(this.#directory);
  }

  async unpackFromAssets(): Promise<void> {
    await deviceFiles.directoryHandle(this.#directory, true);
    await this.tools.unpackAssetTarZst(this.#directory).catch((error: unknown) => {
      throw new TutorialCacheUnpackNonFatalException(tutorialArchiveAsset, error);
    });
  }

  writeInstalledVersion(version: string): Promise<void> {
    return deviceFiles.write(this.#marker, version);
  }
}
