/*
 * Decides which of the game's files must be downloaded and which must go, by matching disk and
 * manifest through keys that ignore capitals. The full check sorts files into missing, wrong and
 * stale, deletes what would be in the way and returns the rest as a smaller manifest. A second
 * path checks a single file on the client's request while the game runs. Both take their hashes
 * from the main manifest and leave the hashing to the verifier.
 */
import { type AppFilesService, fileKeyOf } from '#core/files/app-files-service.ts';
import { findBatch } from '#core/files/case-insensitive-file-finder.ts';
import type { FileVerifyManager } from '#core/files/file-verify-manager.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import type { FileDataInteractor } from './file-data-interactor.ts';
import { FileIgnore } from './file-ignore.ts';
import type { GpuChecker } from './gpu-checker.ts';
import type { FileInfo, Manifest } from './manifest.ts';

class EmptyDirectoryRemovalNonFatalException extends NonFatalException {}
class FileIntegrityVerifyNonFatalException extends NonFatalException {}

const clientKeyOf = (path: string) => fileKeyOf(path).replace(/^\//, '');

/** Compares the files on disk with the manifest, blind to capitals. */
export class FileIntegrityCheck extends Loggable {
  protected override readonly logSource = 'fileIntegrity';
  readonly verifyProgressStream;

  constructor(
    private readonly data: FileDataInteractor,
    private readonly files: AppFilesService,
    private readonly verifier: FileVerifyManager,
    private readonly gpu: GpuChecker,
    private readonly initData: GameInitDataInteractor,
  ) {
    super();
    this.verifyProgressStream = verifier.verifyProgressStream;
  }

  async fetchFileHashes(): Promise<Manifest> {
    const manifest = await this.data.getMainCheckHashes();
    const hashes = [...manifest.values()].map(({ hash }) => hash);
    // Not awaited: the manifest is returned without waiting for this update, and a rejection is
    // just logged.
    this.initData
      .updateFilesToCheck(hashes, [...manifest.keys()])
      .catch((error: unknown) => this.logHandle(error));
    return manifest;
  }

  /** Gives what is missing or wrong, and deletes what the manifest no longer lists. */
  async checkGameFiles(manifest: Manifest, gameMap: string): Promise<Manifest> {
    // isProtected can be taken out of its object because it does not use `this`.
    const { ignoredKeys, ignoredKeysForRemoving, isProtected } = FileIgnore;
    const local = await this.files.safeGetAllFiles();
    const isMismatch = await this.gpu.abiMismatch();
    const listed = new Map([...manifest].map(([name, info]) => [fileKeyOf(name), { name, info }]));
    // A listed file for which this is false is not verified, and as it is listed it is not stale
    // either, so it stays on disk as it is.
    const isChecked = (key: string) => !ignoredKeys.has(key) && !isMismatch(key);

    // The ignored keys are added back because isChecked has removed them, and they are still
    // wanted when absent. Those that the manifest does not list fall out in the flatMap.
    const missing = [...[...listed.keys()].filter(isChecked), ...ignoredKeys]
      .filter((key) => !local.has(key))
      .flatMap((key) => listed.get(key) ?? []);
    const present = [...local].flatMap(([key, path]) => {
      const entry = listed.get(key);
      return entry && isChecked(key) ? [{ ...entry, path }] : [];
    });
    const verdicts = await this.verifier.verifyFilesBatch(
      present.map(({ path, info }) => ({ path, expectedHash: info.hash, expectedSize: info.size })),
    );
    // Verdicts are matched by position, so `present` must keep its order. If the batch gives no
    // verdicts, each present file counts as wrong and is fetched again.
    const wrong = present.filter((_, index) => !verdicts?.[index]);

    const isStale = (key: string) =>
      !listed.has(key) &&
      !ignoredKeys.has(key) &&
      !ignoredKeysForRemoving.has(key) &&
      !isProtected(key, gameMap) &&
      !key.endsWith('.zip');
    // With an empty manifest nothing is listed, and without this guard almost the whole
    // installation would count as stale.
    const stale = manifest.size > 0 ? [...local].filter(([key]) => isStale(key)) : [];
    // Under other capitals, a wrong file would stay beside its replacement and hide it.
    const misspelt = wrong.filter(({ name, path }) => this.files.getDestination(name) !== path);
    await this.#delete([...stale.map(([, path]) => path), ...misspelt.map(({ path }) => path)]);
    return new Map([...missing, ...wrong].map(({ name, info }) => [name, info]));
  }

  /** Whether a file that the client names is as it should be; nothing when it is not one to verify. */
  async verifyImportantFile(relativePath: string): Promise<boolean | undefined> {
    try {
      const entry = await this.#entryOf(relativePath);
      if (!entry?.[1].isImportant) return undefined;
      const [name, { hash, size }] = entry;
      // The check before the game has accepted it under any capitals.
      const [found] = await findBatch(this.files.root, [name]);
      // When no file is found under any capitals, the verifier still gets the expected path, so a
      // missing file is left to its judgement.
      const path = found?.files[0] ?? this.files.getDestination(name);
      return await this.verifier.verifyFile('xxHash32', {
        path,
        expectedHash: hash,
        expectedSize: size,
      });
    } catch (original) {
      this.logHandle(
        new FileIntegrityVerifyNonFatalException({ relativePath, original }),
        `[FileIntegrityCheck] Error verifying file "${relativePath}"`,
      );
      return undefined;
    }
  }

  async #entryOf(relativePath: string): Promise<[string, FileInfo] | undefined> {
    const key = clientKeyOf(relativePath);
    if (!key) return undefined;
    const manifest = await this.data.getMainCheckHashes();
    const map = clientKeyOf(this.data.selectedGameMap ?? '');
    if (!map) return undefined;
    // The client may name a file with or without the map folder: on velno_novo, 'data/x.bin' and
    // '/velno_novo/data/x.bin' lead to the same key.
    const wanted = key.startsWith(`${map}/`) ? key : `${map}/${key}`;
    return [...manifest].find(([name]) => fileKeyOf(name) === wanted);
  }

  /** With the folders that are empty afterwards. */
  async #delete(paths: string[]): Promise<void> {
    await Promise.all(paths.map((path) => this.files.safeDelete(path)));
    for (let dirPath of new Set(paths.map((path) => deviceFiles.split(path)[0]))) {
      try {
        // The root is compared first, so it is kept even when empty. After the last file in a/b is
        // gone, a/b is removed, then a if nothing else lies in it. An error ends the climb for
        // this folder, and the loop goes on with the next.
        while (dirPath !== this.files.root && (await deviceFiles.entries(dirPath)).length === 0) {
          await deviceFiles.remove(dirPath);
          [dirPath] = deviceFiles.split(dirPath);
        }
      } catch (original) {
        this.logHandle(
          new EmptyDirectoryRemovalNonFatalException({ dirPath, original }),
          `[FileIntegrityCheck] Error removing empty directory: ${dirPath}`,
        );
      }
    }
  }
}
