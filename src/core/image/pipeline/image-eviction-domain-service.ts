/*
 * Trims the disk cache of images by size and by age. A budget pass evicts the least recently used
 * entries of each shelf until the shelf fits; a garbage pass evicts expired entries, then brings
 * files and entries back into agreement. Both begin by flushing pending index writes, work through
 * the shared storage, and run inside a guard that logs a failure instead of passing it on. Two
 * flags merge overlapping budget requests into one running loop, while the age pass does not
 * consult them.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { boxOf, type ImageCacheEntry, pathOf, type ShelfName } from './image-cache-index.ts';
import {
  indexDirectory,
  isResourceName,
  resourceDirectory,
  sourceDirectory,
} from './image-cache-layout.ts';
import type { ImageCacheStorage } from './image-cache-storage.ts';
import { ImageCacheStorageNonFatalException } from './image-exceptions.ts';

/** Younger files and entries may belong to a store that is under way. */
const graceMs = 300_000;

const directories = { Resource: resourceDirectory, Source: sourceDirectory };

/** Derivatives go first: they can be made again without the network. */
const shelves = ['Resource', 'Source'] as const;

/** Keeps the disk cache within its budgets and ages. Nothing here fails towards its caller. */
export class ImageEvictionDomainService extends Loggable {
  protected override readonly logSource = 'imageCache';

  readonly #budgets: Record<ShelfName, number>;
  #isRunning = false;
  #isWanted = false;

  constructor(
    private readonly storage: ImageCacheStorage,
    private readonly tuning: ImageCacheTuning,
    private readonly isAwaited: (url: string) => boolean,
  ) {
    super();
    this.#budgets = { Resource: tuning.resourceBudgetBytes, Source: tuning.sourceBudgetBytes };
  }

  /** Calls during a pass cause one more pass. */
  async enforceBudgets(): Promise<void> {
    // A caller that finds a pass running only leaves this mark and returns at once, so its promise
    // does not tell that the budget is met. Three calls during one pass still cause one further
    // pass.
    this.#isWanted = true;
    if (this.#isRunning) return;
    this.#isRunning = true;
    while (this.#isWanted) {
      // Cleared before the work, not after it: a request that comes in during the awaits sets it
      // again and the loop takes another turn.
      this.#isWanted = false;
      await this.#guard('enforceBudgets', async () => {
        await this.storage.flushPendingWrites();
        for (const shelf of shelves) await this.#enforceBudget(shelf);
      });
    }
    // No await lies between the last check of the loop and this reset, so a request can't slip in
    // between and be lost.
    this.#isRunning = false;
  }

  collectGarbage(): Promise<void> {
    return this.#guard('collectGarbage', async () => {
      // What this run has shown already is not expired.
      await this.storage.flushPendingWrites();
      const now = Date.now();
      const ttl = { Resource: this.tuning.resourceTtl, Source: this.tuning.sourceTtl };
      for (const shelf of shelves) {
        const entries = await this.#entries(shelf);
        const expired = entries.filter(({ lastAccessAt }) => lastAccessAt < now - ttl[shelf]);
        await this.storage.evict(shelf, expired);
        // Runs after the eviction and reads the entries afresh, so it compares the directory with
        // what is left.
        await this.#reconcile(shelf, now - graceMs);
      }
      for (const name of await this.#list('Index', indexDirectory)) {
        // Only temporary files are removed here; the index files themselves stay whatever their
        // age.
        if (!deviceFiles.isTemporary(name)) continue;
        await this.#deleteIfOld(`${indexDirectory}/${name}`, now - graceMs);
      }
    });
  }

  async #enforceBudget(shelf: ShelfName): Promise<void> {
    const entries = await this.#entries(shelf);
    // Several entries may name one file. Grouping by path lets its bytes count once in the total.
    const users = Map.groupBy(entries, pathOf);
    const total = [...users.values()].reduce((sum, [entry]) => sum + (entry?.byteSize ?? 0), 0);
    if (total <= this.#budgets[shelf]) return;

    const victims: ImageCacheEntry[] = [];
    let left = total;
    // The sort reorders only the entries array. The groups in the map are arrays of their own.
    for (const entry of entries.sort((a, b) => a.lastAccessAt - b.lastAccessAt)) {
      if (left <= this.#budgets[shelf]) break;
      // The oldest originals are the last to be transcoded.
      if ('url' in entry && this.isAwaited(entry.url)) continue;
      victims.push(entry);
      // A shared file goes with the last of its entries.
      const sharers = users.get(pathOf(entry));
      sharers?.pop();
      // With two entries on one file of 400 bytes, the first victim frees 0 and the second 400. If
      // one sharer is spared, the group never empties and nothing is counted as freed.
      if (!sharers?.length) left -= entry.byteSize;
    }
    await this.storage.evict(shelf, victims);
    const what = shelf === 'Resource' ? 'дериватов' : 'оригиналов';
    this.logDebug(`Вытеснено ${what} на ${total - left} байт, осталось ${left}`);
  }

  /** Removes the files that no entry names, and the entries whose file is gone. */
  async #reconcile(shelf: ShelfName, before: number): Promise<void> {
    const names = await this.#list(shelf, directories[shelf]);
    const unseen = Map.groupBy(await this.#entries(shelf), pathOf);
    for (const name of names) {
      const path = `${directories[shelf]}/${name}`;
      const isOurs = shelf === 'Source' || isResourceName(name) || deviceFiles.isTemporary(name);
      // The delete stands first because it also strikes the path off the map: what remains after
      // the loop are entries without a file. Unknown names in the resource directory are left
      // alone.
      if (!unseen.delete(path) && isOurs) await this.#deleteIfOld(path, before);
    }
    // One young entry is enough to spare all the entries of its path.
    const ghosts = [...unseen.values()].filter((all) => all.every((it) => it.createdAt < before));
    await this.storage.deleteEntries(shelf, ghosts.flat());
  }

  async #deleteIfOld(path: string, before: number): Promise<void> {
    const file = await this.storage.step('modifiedAt', () => deviceFiles.open(path));
    if (file && file.lastModified <= before) await this.storage.deleteFile(path);
  }

  #entries(shelf: ShelfName): Promise<ImageCacheEntry[]> {
    return this.storage.step(`all${shelf}FileNames`, (index) => boxOf(index, shelf).all());
  }

  #list(what: string, directory: string): Promise<string[]> {
    return this.storage.step(`list${what}Names`, () => deviceFiles.list(directory));
  }

  async #guard(name: string, work: () => Promise<void>): Promise<void> {
    try {
      await work();
    } catch (error) {
      const failure = new ImageCacheStorageNonFatalException(name, error);
      this.logHandle(failure, `Отказ уборки кэша изображений: ${name}`);
    }
  }
}
