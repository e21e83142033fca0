/*
 * Runs work on the index and the files of the disk cache and turns what fails into one kind of
 * exception. Work goes through `step`, which first waits for the index to open, so even a file
 * check fails when the index can't be opened. Uses are gathered in memory and written together:
 * after a short delay, at a full batch, when the application goes to the background, or on
 * disposal.
 */
import { filter } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { AppLifecycle, isBackground } from '#platform/device/app-lifecycle.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { openedInTime } from '#platform/storage/opened-in-time.ts';
import {
  boxOf,
  type ImageCacheEntry,
  type ImageCacheIndex,
  openImageCacheIndex,
  pathOf,
  type ShelfName,
  shelfOf,
} from './image-cache-index.ts';
import { resourceName } from './image-cache-layout.ts';
import { ImageCacheStorageNonFatalException, nothingIfStorageFails } from './image-exceptions.ts';

const touchDelayMs = 2000;
/**
 * Counts both shelves: a derivative marks its original too, so 32 derivatives of different
 * addresses fill a batch.
 */
const touchBatch = 64;

/** The index and the files of the disk cache. Every failure is reported under its step's name. */
export class ImageCacheStorage extends Loggable {
  protected override readonly logSource = 'imageCache';

  readonly #index = openedInTime('image cache', openImageCacheIndex());
  readonly #touched = { Source: new Set<string>(), Resource: new Set<string>() };
  #touchTimer: ReturnType<typeof setTimeout> | undefined;
  #isDisposed = false;

  /** The application may not come back. */
  readonly #backgrounding = new AppLifecycle().changes
    .pipe(filter(isBackground))
    .subscribe(() => void this.flushPendingWrites());

  constructor() {
    super();
    // Each step tells of it.
    this.#index.catch(() => {});
  }

  async step<T>(name: string, work: (index: ImageCacheIndex) => T | Promise<T>): Promise<T> {
    try {
      return await work(await this.#index);
    } catch (error) {
      const failure = new ImageCacheStorageNonFatalException(name, error);
      // After disposal a failure is still thrown to the caller, just no longer logged.
      if (!this.#isDisposed) this.logHandle(failure);
      throw failure;
    }
  }

  exists(path: string): Promise<boolean> {
    return this.step('exists', () => deviceFiles.exists(path));
  }

  writeBytes(path: string, bytes: Blob): Promise<void> {
    return this.step('writeBytes', () => deviceFiles.write(path, bytes));
  }

  deleteFile(path: string): Promise<void> {
    return this.step('deleteFile', () => deviceFiles.remove(path));
  }

  upsert(entry: ImageCacheEntry): Promise<void> {
    const shelf = shelfOf(entry);
    return this.step(`upsert${shelf}`, (index) => boxOf(index, shelf).put([entry]));
  }

  deleteEntries(shelf: ShelfName, entries: readonly ImageCacheEntry[]): Promise<void> {
    return this.step(`delete${shelf}`, (index) => boxOf(index, shelf).delete(entries));
  }

  /** Removes entries, and those of their files that no other entry names. */
  async evict(shelf: ShelfName, victims: readonly ImageCacheEntry[]): Promise<void> {
    // The entries must go first: the search for other users reads the index, and would find the
    // victims themselves.
    await this.deleteEntries(shelf, victims);
    await this.deleteUnusedFiles(shelf, victims);
  }

  async deleteUnusedFiles(shelf: ShelfName, former: readonly ImageCacheEntry[]): Promise<void> {
    // Whole paths are compared, so a derivative of the same blob at another bucket doesn't keep
    // this file.
    for (const path of new Set(former.map(pathOf))) {
      const isUsed = await this.step(`all${shelf}FileNames`, (index) =>
        boxOf(index, shelf)
          .all()
          .some((entry) => pathOf(entry) === path),
      );
      if (!isUsed) await this.deleteFile(path);
    }
  }

  /** Notes a use; a screen full of pictures costs one write. */
  touch(entry: ImageCacheEntry): void {
    if (this.#isDisposed) return;
    const { Source, Resource } = this.#touched;
    Source.add(entry.urlHash);
    if ('bucket' in entry) Resource.add(resourceName(entry.urlHash, entry.bucket));
    // A running timer is kept, so steady use can't put off the write beyond the delay.
    if (Source.size + Resource.size >= touchBatch) void this.flushPendingWrites();
    else this.#touchTimer ??= setTimeout(() => void this.flushPendingWrites(), touchDelayMs);
  }

  /** Never fails. */
  async flushPendingWrites(): Promise<void> {
    clearTimeout(this.#touchTimer);
    this.#touchTimer = undefined;
    const lastAccessAt = Date.now();
    const writes = (['Source', 'Resource'] as const).map(async (shelf) => {
      const keys = [...this.#touched[shelf]];
      if (keys.length === 0) return;
      // Emptied before the write starts, so a use noted meanwhile waits for the next batch; the
      // keys of a failed write are lost.
      this.#touched[shelf].clear();
      await this.step(`touch${shelf}s`, (index) => {
        const box = boxOf(index, shelf);
        // An entry deleted since its use is left out, not written back.
        const entries = keys.flatMap((key) => box.get(key) ?? []);
        return box.put(entries.map((entry) => ({ ...entry, lastAccessAt })));
      }).catch(nothingIfStorageFails);
    });
    await Promise.all(writes);
  }

  async dispose(): Promise<void> {
    // Set first, so that no use is noted once the last flush has begun; then `settled` of both
    // boxes is awaited.
    this.#isDisposed = true;
    this.#backgrounding.unsubscribe();
    await this.flushPendingWrites();
    const index = await this.#index.catch(() => undefined);
    await Promise.all([index?.Source.settled, index?.Resource.settled]);
  }
}
