/*
 * Clears the archives from disk before the loose files are checked: those whose hash and size
 * match the zip manifest are unpacked, then the candidates are deleted, whether valid, damaged or
 * unlisted. Archives that could not be judged, for want of a manifest or of verdicts, are kept and
 * make the step throw at the end. Unpacking has to come before deleting, since it reads the same
 * files.
 */
import { type AppFilesService, fileKeyOf } from '#core/files/app-files-service.ts';
import type { FileVerifyManager } from '#core/files/file-verify-manager.ts';
import type { ZipUnpacker } from '#core/files/zip-unpacker.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FileDataInteractor } from './file-data-interactor.ts';
import { FileIgnore } from './file-ignore.ts';
import type { GpuChecker } from './gpu-checker.ts';

/** The first step of a check: valid archives on disk are unpacked, and all of them go. */
export class FileZipValidateAndUnpack extends Loggable {
  protected override readonly logSource = 'zipUnpacking';

  constructor(
    private readonly data: FileDataInteractor,
    private readonly files: AppFilesService,
    private readonly verifier: FileVerifyManager,
    private readonly unpacker: ZipUnpacker,
    private readonly gpu: GpuChecker,
  ) {
    super();
  }

  /** Archives that could not be judged stay for the next check, and this one fails. */
  async validateAndUnpack(local: ReadonlyMap<string, string>): Promise<void> {
    const { gameMap } = this.data;
    // includes also catches names such as 'a.zip.part', so leftovers of archive downloads are
    // cleared too. Archives in protected folders are left out of everything that follows.
    const candidates = [...local].filter(
      ([key]) => key.includes('.zip') && !FileIgnore.isProtected(key, gameMap),
    );
    this.#log(`validateAndUnpack start: zipFiles=${candidates.length}`);
    const manifest = await this.data.getZipCheckHashes();
    this.#log(`zipInfoMap size=${manifest?.size ?? 0}`);
    const isMismatch = await this.gpu.abiMismatch();
    const listed = new Map([...(manifest ?? [])].map(([path, info]) => [fileKeyOf(path), info]));
    const archives = candidates.filter(
      ([key]) => !isMismatch(key) && !FileIgnore.ignoredKeys.has(key),
    );
    const batch = archives.flatMap(([key, path]) => {
      const info = listed.get(key);
      return info ? [{ path, expectedHash: info.hash, expectedSize: info.size }] : [];
    });
    this.#log(`verify batch prepared: count=${batch.length}`);
    const verdicts = await this.verifier.verifyFilesBatch(batch);
    // Without verdicts nothing passes this filter, so an archive is unpacked just when its check
    // succeeded.
    await this.#unpack(batch.filter((_, index) => verdicts?.[index]).map(({ path }) => path));

    // With a manifest and verdicts this is empty. With a manifest but no verdicts it holds the
    // listed archives; unlisted ones still go. Without a manifest it holds those ending in .zip,
    // so 'a.zip' stays while 'a.zip.part' is deleted.
    const unjudged = new Set(
      manifest
        ? (verdicts ? [] : batch).map(({ path }) => path)
        : archives.filter(([key]) => key.endsWith('.zip')).map(([, path]) => path),
    );
    const doomed = candidates.filter(([, path]) => !unjudged.has(path));
    this.#log(`delete batch start: count=${doomed.length}`);
    await Promise.all(doomed.map(([, path]) => this.files.safeDelete(path)));
    this.#log('delete batch done');
    // Thrown after the deletion, so what could be judged is already dealt with when the caller
    // sees the failure.
    if (unjudged.size > 0) {
      const reason = manifest ? 'hashing failed' : 'their manifest is unavailable';
      throw new Error(`${unjudged.size} archives could not be verified: ${reason}`);
    }
  }

  async #unpack(paths: string[]): Promise<void> {
    this.#log(`unpack batch prepared: count=${paths.length}`);
    if (paths.length === 0) return this.#log('unpack batch skipped: no files');
    // The flags serve the log alone: an archive that fails to unpack lowers the success count and
    // is deleted with the others.
    const flags = await this.unpacker.safeUnpackZipFilesBatch(paths);
    this.#log(`unpack batch done: success=${flags.filter(Boolean).length} total=${flags.length}`);
  }

  #log(text: string): void {
    this.logDebug(`[FileZipValidateAndUnpack] ${text}`);
  }
}
