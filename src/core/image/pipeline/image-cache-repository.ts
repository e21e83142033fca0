/*
 * Looks pictures up in the disk cache and fills it by downloading originals, making derivatives
 * and asking the server whether an original still holds. An address leads through its hash to an
 * entry, and the entry's `blobFileName` to a file that several addresses may share; `#sharedBlob`
 * decides when they may. New content goes through `#store`, which clears outdated derivatives,
 * then writes the file and only then the entry. Lookups compare the index with the files and
 * delete an entry whose file is gone.
 */
import { DioException } from '#core/http/dio-exception.ts';
import { Loggable, logUrlTail } from '#core/log/loggable.ts';
import type { ImageTranscoder } from '#plugins/image-transcoder-native/image-transcoder.ts';
import {
  type ImageCacheEntry,
  type ImageCacheIndex,
  type ImageResourceDto,
  type ImageSourceDto,
  pathOf,
  shelfOf,
} from './image-cache-index.ts';
import { blobFileName, resourceName, urlHashOf } from './image-cache-layout.ts';
import type { ImageCacheStorage } from './image-cache-storage.ts';
import {
  ImageCacheStorageNonFatalException,
  ImageDownloadNonFatalException,
  ImageTranscodeNonFatalException,
  nothingIfStorageFails,
} from './image-exceptions.ts';
import {
  downloadImage,
  type ImageDownloadResult,
  type ImageValidators,
} from './image-remote-datasource.ts';

const unconfirmable = '304 на безусловный GET: восстановить оригинал нечем';

const hostOf = (url: string) => URL.parse(url)?.host;

const sourcesWithBlob = (index: ImageCacheIndex, blob: string) =>
  index.Source.all().filter((entry) => entry.blobFileName === blob);

const resourcesOf = (index: ImageCacheIndex, urlHash: string) =>
  index.Resource.all().filter((entry) => entry.urlHash === urlHash);

/**
 * A validator counts only where both sides have one, the size in every case: 100 stored bytes
 * against an answer of 100 without an ETag or date is unchanged, 101 is changed.
 */
function hasChanged(entry: ImageSourceDto, answer: ImageDownloadResult): boolean {
  const differs = (key: keyof ImageValidators) =>
    entry[key] !== null && answer[key] !== null && entry[key] !== answer[key];
  return differs('etag') || differs('lastModified') || entry.byteSize !== answer.byteSize;
}

/** Finds, stores and renews the pictures of the disk cache. What it finds has its file. */
export class ImageCacheRepository extends Loggable {
  protected override readonly logSource = 'imageCache';

  /** The hosts of the blobs of this run, known before their entries are. */
  readonly #blobHosts = new Map<string, string | undefined>();
  /**
   * Later refusals still give the picture from memory, without another warning.
   */
  #hasWarned = false;

  constructor(
    private readonly storage: ImageCacheStorage,
    private readonly transcoder: Pick<ImageTranscoder, 'transcode'>,
    /** Hears of a picture that was shown and may look different now. */
    private readonly onReplaced: (url: string) => void,
  ) {
    super();
  }

  async findSource(url: string): Promise<ImageSourceDto | undefined> {
    return this.#ifOnDisk(await this.sourceEntry(url));
  }

  /** Whether or not its file is there. */
  sourceEntry(url: string): Promise<ImageSourceDto | undefined> {
    return this.storage.step('findSource', (index) => index.Source.get(urlHashOf(url)));
  }

  findResource(url: string, bucket: number): Promise<ImageResourceDto | undefined> {
    return this.#findResource('findResource', url, (index, urlHash) =>
      index.Resource.get(resourceName(urlHash, bucket)),
    );
  }

  /** The smallest derivative at this bucket or above. */
  findLargerResource(url: string, bucket: number): Promise<ImageResourceDto | undefined> {
    return this.#findResource('findSmallestResourceAtLeast', url, (index, urlHash) =>
      resourcesOf(index, urlHash)
        .sort((a, b) => a.bucket - b.bucket)
        .find((entry) => entry.bucket >= bucket),
    );
  }

  /** Gives the bytes themselves when the disk refuses them. */
  async downloadAndStore(url: string, signal: AbortSignal): Promise<ImageSourceDto | Blob> {
    const answer = await this.#download(url, signal);
    if (answer === 'notModified') throw this.#downloadFailure(url, 304, new Error(unconfirmable));
    try {
      return await this.#store(url, answer);
    } catch (error) {
      // An answer whose body was cut off has no bytes to fall back on, and failures other than the
      // storage's are passed on as they are.
      if (!(error instanceof ImageCacheStorageNonFatalException) || !answer.bytes) throw error;
      if (!this.#hasWarned) {
        this.logWarning(
          `Хранилище не приняло оригинал (${url}) — показываем из памяти, без записи на диск. Если отказ не единичный, кэш не пополняется: каждый показ оплачивает сеть заново.`,
        );
      }
      this.#hasWarned = true;
      return answer.bytes;
    }
  }

  /** Makes a derivative from an original or from a larger derivative. */
  async transcodeToBucket(
    url: string,
    from: ImageCacheEntry,
    bucket: number,
  ): Promise<ImageResourceDto> {
    // The name comes from `from`, which names its blob even when it is a derivative itself.
    const key = { urlHash: urlHashOf(url), blobFileName: from.blobFileName, bucket };
    const destinationPath = pathOf(key);
    // Another address with the same blob at the same bucket has the same file: only an entry is
    // needed, with the sizes copied from the twin.
    let twin = await this.storage.step('resourceRefsWithBlob', (index) =>
      index.Resource.all().find(
        (it) =>
          it.blobFileName === key.blobFileName &&
          it.bucket === bucket &&
          it.urlHash !== key.urlHash,
      ),
    );
    // An entry can outlast its file; without this check the new entry would point to nothing.
    if (twin && !(await this.storage.exists(destinationPath))) twin = undefined;

    const { width, height, byteSize } =
      twin ??
      (await this.transcoder
        .transcode({ sourcePath: pathOf(from), destinationPath, maxLongestSide: bucket })
        .catch((error: unknown) => {
          throw this.#reported(new ImageTranscodeNonFatalException(url, bucket, error));
        }));
    const now = Date.now();
    const entry = { ...key, width, height, byteSize, createdAt: now, lastAccessAt: now };
    await this.storage.upsert(entry);

    // Only a fresh transcode below its bucket reveals the original's size: 300 × 200 at bucket 512
    // does, while a longest side of exactly 512 may have been scaled down. The size goes to all
    // addresses that share the blob.
    if (twin) {
      this.logDebug(
        `[ImageCacheRepositoryImpl] derivative reuse ${logUrlTail(url)} ступень ${bucket} → ${key.blobFileName} (транскод не нужен)`,
      );
    } else if (Math.max(width, height) < bucket) {
      // Nothing was scaled: this is the size of the original.
      await this.storage
        .step('updateSourceDimensions', (index) =>
          index.Source.put(
            sourcesWithBlob(index, key.blobFileName).map((it) => ({ ...it, width, height })),
          ),
        )
        .catch(nothingIfStorageFails);
    }
    return entry;
  }

  /** Asks the server about a stored original, and replaces one that has changed. */
  async revalidate(url: string, signal: AbortSignal): Promise<void> {
    // Not `findSource`, which would delete the entry of a missing file that can still be restored
    // here.
    const entry = await this.sourceEntry(url);
    if (!entry) return;
    const path = pathOf(entry);
    const extendFreshness = (news: Partial<ImageSourceDto> = {}) =>
      this.storage.step('extendFreshness', (index) =>
        index.Source.put([{ ...entry, ...news, createdAt: Date.now(), lastAccessAt: Date.now() }]),
      );

    // Validators go along only if the file is there, since a 304 brings no body to restore it
    // from.
    const wasOnDisk = await this.storage.exists(path);
    let answer = await this.#download(url, signal, wasOnDisk ? entry : undefined);
    if (answer === 'notModified') {
      // The file may have vanished while the server was asked; then it is fetched again without
      // validators.
      if (await this.storage.exists(path)) return extendFreshness();
      if (wasOnDisk) answer = await this.#download(url, signal);
    }
    if (answer === 'notModified') throw this.#downloadFailure(url, 304, new Error(unconfirmable));

    if (hasChanged(entry, answer)) {
      // With `replace`, bytes that came are written over a blob of the same name, and the
      // address's derivatives go, whatever blob they name.
      await this.#store(url, answer, { replace: true });
      return;
    }
    // Same content, missing file: it returns under its old name, so derivatives and other
    // addresses that name the blob still match.
    if (!(await this.storage.exists(path))) {
      if (!answer.bytes) throw this.#downloadFailure(url, 304, new Error(unconfirmable));
      await this.storage.writeBytes(path, answer.bytes);
    }
    // An answer without validators doesn't erase the known ones.
    await extendFreshness({
      etag: answer.etag ?? entry.etag,
      lastModified: answer.lastModified ?? entry.lastModified,
    });
  }

  /** For a file that is no picture. Others that share it find it gone, and fetch it anew. */
  async discard(entry: ImageCacheEntry): Promise<void> {
    // Not `evict`, which would spare a file that other entries name.
    await this.storage.deleteFile(pathOf(entry));
    await this.storage.deleteEntries(shelfOf(entry), [entry]);
  }

  async #findResource(
    step: string,
    url: string,
    find: (index: ImageCacheIndex, urlHash: string) => ImageResourceDto | undefined,
  ): Promise<ImageResourceDto | undefined> {
    const urlHash = urlHashOf(url);
    const [entry, source] = await this.storage.step(
      step,
      (index) => [find(index, urlHash), index.Source.get(urlHash)] as const,
    );
    // A derivative whose original now names another blob shows old content and is evicted. One
    // whose original has no entry is still served, if its file is there.
    if (!entry || !source || source.blobFileName === entry.blobFileName) {
      return this.#ifOnDisk(entry);
    }
    await this.storage.evict('Resource', [entry]);
    return undefined;
  }

  /**
   * A find counts as a use; an entry without its file is deleted, so that the caller sees a plain
   * miss.
   */
  async #ifOnDisk<T extends ImageCacheEntry>(entry: T | undefined): Promise<T | undefined> {
    if (!entry) return undefined;
    if (await this.storage.exists(pathOf(entry))) {
      this.storage.touch(entry);
      return entry;
    }
    await this.storage.deleteEntries(shelfOf(entry), [entry]);
    return undefined;
  }

  async #download(url: string, signal: AbortSignal, validators?: ImageValidators) {
    const canReuse = async (byteSize: number, etag: string | null) => {
      const blob = await this.#sharedBlob(url, byteSize, etag);
      if (!blob?.isStored) return false;
      this.logDebug(
        `[ImageCacheRepositoryImpl] blob reuse ${logUrlTail(url)} → ${blob.name} (тело оборвано после заголовков, сэкономлено ${byteSize} Б)`,
      );
      return true;
    };
    try {
      return await downloadImage(url, {
        signal,
        validators,
        // If the storage can't answer, the body is simply downloaded.
        canReuse: async (...head) =>
          (await canReuse(...head).catch(nothingIfStorageFails)) ?? false,
      });
    } catch (error) {
      // Leaving isn't a failure: the signal's reason goes out unwrapped and unlogged.
      signal.throwIfAborted();
      const status = error instanceof DioException ? error.response?.status : undefined;
      throw this.#downloadFailure(url, status ?? null, error);
    }
  }

  /** The blob that an answer's ETag names. An ETag means something only on its own host. */
  async #sharedBlob(url: string, byteSize: number, etag: string | null) {
    // An ETag "ab" with 500 bytes gives `ab_500`; a weak or missing one gives no name, and the
    // address keeps a file of its own.
    const name = blobFileName(byteSize, etag);
    if (!name) return undefined;
    const host = hostOf(url);
    const urlHash = urlHashOf(url);
    const users = await this.storage.step('sourceUrlHashesWithBlob', (index) => {
      const sources = sourcesWithBlob(index, name);
      // Derivatives outlive their original, and nothing tells their host then.
      const isForeign = sources[0]
        ? hostOf(sources[0].url) !== host
        : index.Resource.all().some((it) => it.blobFileName === name && it.urlHash !== urlHash);
      // Check and claim run without a wait between them, so of two hosts downloading under the
      // same name at once only the first gets it.
      if (isForeign || (this.#blobHosts.get(name) ?? host) !== host) return undefined;
      this.#blobHosts.set(name, host);
      return sources;
    });
    if (!users) return undefined;
    // A file that no original's entry names doesn't count as stored.
    const isStored =
      users.length > 0 && (await this.storage.exists(pathOf({ blobFileName: name })));
    return { name, isStored, twin: users.find((it) => it.url !== url && it.width !== null) };
  }

  async #store(
    url: string,
    { bytes, ...head }: ImageDownloadResult,
    { replace = false } = {},
  ): Promise<ImageSourceDto> {
    const urlHash = urlHashOf(url);
    const previous = await this.sourceEntry(url);
    const shared = await this.#sharedBlob(url, head.byteSize, head.etag);
    // Named after the address, the file keeps its name whatever it holds, so all derivatives of
    // the address count as stale below.
    const blobFileName = shared?.name ?? urlHash;
    // Only a name that speaks of the content tells which derivatives were made of it.
    const isStale = (it: ImageResourceDto) =>
      replace || !shared || it.blobFileName !== blobFileName;
    const stale = await this.storage.step('resourcesOf', (index) =>
      resourcesOf(index, urlHash).filter(isStale),
    );
    // Evicted before the new bytes land: under an unchanged name, a lookup would still accept them
    // for the new original.
    await this.storage.evict('Resource', stale);
    if (bytes && (replace || !shared?.isStored)) {
      await this.storage.writeBytes(pathOf({ blobFileName }), bytes);
    } else if (bytes) {
      this.logDebug(
        `[ImageCacheRepositoryImpl] blob reuse ${logUrlTail(url)} → ${blobFileName} (тело приехало, но на диск не легло: сэкономлено ${head.byteSize} Б диска)`,
      );
    } else if (!shared?.isStored) {
      const vanished = new Error(`блоб исчез между заголовками и записью: ${blobFileName}`);
      throw this.#downloadFailure(url, null, vanished);
    }

    const now = Date.now();
    // The sizes are known at once if another address with this blob has them; otherwise they wait
    // for a transcode.
    const entry: ImageSourceDto = {
      ...head,
      urlHash,
      url,
      blobFileName,
      width: shared?.twin?.width ?? null,
      height: shared?.twin?.height ?? null,
      createdAt: now,
      lastAccessAt: now,
    };
    // The entry goes in before the clean-up: the previous file counts as used for as long as the
    // old entry names it.
    await this.storage.upsert(entry);
    if (previous) await this.storage.deleteUnusedFiles('Source', [previous]);
    if (replace || stale.length > 0) this.onReplaced(url);
    return entry;
  }

  #downloadFailure(url: string, status: number | null, original: unknown): Error {
    return this.#reported(new ImageDownloadNonFatalException(url, status, original));
  }

  #reported(failure: Error): Error {
    this.logHandle(failure);
    return failure;
  }
}
