/*
 * Turns an image request into a decoded picture. The disk is searched first, then the network; the
 * file found is fitted to the size bucket, if there is one, and its bytes are read and decoded in
 * a slot of the queue. Refusals of the disk or the transcoder lead to slower ways of showing the
 * picture, not to an error. Sets kept per address for the life of the pipeline hold back repeated
 * transcodes, discards and checks for changes. Stores are followed by a budget pass, and pictures
 * found on the disk by a check in the background.
 */
import { firstValueFrom, fromEvent, merge, type Observer, timer } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { ImageTranscoder } from '#plugins/image-transcoder-native/image-transcoder.ts';
import { scaledDown, takePicture } from '#plugins/image-transcoder-native/scaled-down.ts';
import { DecodedImage } from '../decoded-image.ts';
import type { ImagePriority } from '../image-entity.ts';
import type { ImageRequest } from '../image-load-interactor.ts';
import { type ImageCacheEntry, type ImageSourceDto, pathOf } from './image-cache-index.ts';
import { ImageCacheRepository } from './image-cache-repository.ts';
import { ImageCacheStorage } from './image-cache-storage.ts';
import { ImageEvictionDomainService } from './image-eviction-domain-service.ts';
import {
  ImageDecodeNonFatalException,
  ImageDownloadNonFatalException,
  ImageTranscodeNonFatalException,
  nothingIfStorageFails,
} from './image-exceptions.ts';
import { ImageLoadQueue } from './image-load-queue.ts';

/**
 * Two waits, hence at most three attempts for one download.
 */
const backoffsMs = [300, 600];

interface ResolvedImage {
  /** A file of the cache, or bytes that the disk has refused. */
  source: ImageCacheEntry | Blob;
  /** The longest side to scale it down to, where no derivative could be made. */
  decodeCap?: number;
}

/** The way of a network picture: from the disk or the server, through its size bucket, to memory. */
export class ImagePipeline extends Loggable {
  protected override readonly logSource = 'imageCache';

  readonly #storage = new ImageCacheStorage();
  readonly eviction: ImageEvictionDomainService;
  readonly #repository: ImageCacheRepository;
  readonly #queue = new ImageLoadQueue();

  /** No derivative is made of these until their original changes. */
  readonly #failedUrls = new Set<string>();
  readonly #discardedUrls = new Set<string>();
  readonly #revalidatedUrls = new Set<string>();
  /**
   * Holds objects and not addresses: two buckets of one address may be transcoded at once, and the
   * end of one must not hide the other.
   */
  readonly #activeTranscodes = new Set<{ url: string }>();
  #hasWarned = false;

  constructor(
    private readonly tuning: ImageCacheTuning,
    invalidations: Pick<Observer<string>, 'next'>,
    transcoder: Pick<ImageTranscoder, 'transcode'> = new ImageTranscoder(),
  ) {
    super();
    this.eviction = new ImageEvictionDomainService(
      this.#storage,
      tuning,
      (url) => this.#queue.hasConsumer(url) || this.#isTranscoding(url),
    );
    this.#repository = new ImageCacheRepository(this.#storage, transcoder, (url) => {
      // Cleared before the news goes out, so that whoever reloads in response may get a derivative
      // again.
      this.#failedUrls.delete(url);
      invalidations.next(url);
    });
  }

  async hasReadyResource(url: string, bucket: number): Promise<boolean> {
    return Boolean(await this.#repository.findResource(url, bucket));
  }

  /** The signal says that the asker has left; without one it stays to the end. */
  resolve(request: ImageRequest, signal?: AbortSignal): Promise<ResolvedImage> {
    const { url, priority } = request;
    // The asker counts as a consumer through lookup, download and transcode, which also keeps the
    // original from budget eviction. The decode comes after that.
    return this.#queue.consume(url, signal, async () => {
      const { found, bucket } = await this.#lookUp(request);
      // A lookup does not end by itself when the asker leaves; without this check a download would
      // start for nobody.
      signal?.throwIfAborted();
      const source = found ?? (await this.#download(url, priority));
      signal?.throwIfAborted();
      const resolved = await this.#fitted(url, source, bucket);
      if (found) this.#revalidateInBackground(url);
      return resolved;
    });
  }

  /** What could not be transcoded may be no picture: only a decode tells, and discards it. */
  async prefetch(request: ImageRequest): Promise<void> {
    const { source, decodeCap } = await this.resolve(request);
    // No cap means a derivative or a vector, which needs no check here. Bytes held only in memory
    // have left nothing on the disk to discard.
    if (!decodeCap || source instanceof Blob) return;
    (await this.decode(request, new AbortController().signal)).release();
  }

  async decode(request: ImageRequest, signal: AbortSignal): Promise<DecodedImage> {
    const { source, decodeCap } = await this.resolve(request, signal);
    return this.#queue.scheduleDecode(request.priority, signal, async () => {
      try {
        let bytes = source instanceof Blob ? source : await read(pathOf(source));
        // A request without a bucket is taken for a vector, which is never scaled here.
        if (request.bucket === undefined) bytes = await asVector(bytes);
        else if (decodeCap) bytes = await takePicture(await scaledDown(bytes, decodeCap));
        return await DecodedImage.of(bytes);
      } catch (error) {
        throw await this.#undecodable(request.url, source, error);
      }
    });
  }

  dispose(): Promise<void> {
    this.#queue.dispose();
    return this.#storage.dispose();
  }

  /** The best that the disk has, and the bucket that is worth making of it. */
  async #lookUp({ url, bucket: wanted }: ImageRequest) {
    const repository = this.#repository;
    const findSource = () => repository.findSource(url).catch(nothingIfStorageFails);
    if (wanted === undefined) return { found: await findSource(), bucket: undefined };

    const exact = await repository.findResource(url, wanted).catch(nothingIfStorageFails);
    if (exact) return { found: exact, bucket: wanted };
    const original = await repository.sourceEntry(url).catch(nothingIfStorageFails);
    // Nothing larger than the original is worth making: a picture of 600x300 wanted at 2048 gets
    // the bucket 600. With unknown dimensions the wanted bucket stands.
    const bucket = Math.min(
      wanted,
      Math.max(original?.width ?? wanted, original?.height ?? wanted),
    );
    const larger = await repository.findLargerResource(url, bucket).catch(nothingIfStorageFails);
    // A larger derivative is preferred to the original as the source for a smaller one.
    return { found: larger ?? (await findSource()), bucket };
  }

  async #download(url: string, priority: ImagePriority): Promise<ImageSourceDto | Blob> {
    // Checked before queueing, so a dead address fails as a 404 without taking a slot or sending a
    // request.
    if (this.#queue.isDead(url)) {
      const dead = new Error('url помечен мёртвым негативным кэшем');
      throw new ImageDownloadNonFatalException(url, 404, dead);
    }
    return this.#queue.scheduleNetwork(url, priority, async (signal) => {
      for (let attempt = 0; ; attempt++) {
        try {
          const stored = await this.#repository.downloadAndStore(url, signal);
          // Not awaited: the picture need not wait for the clean-up. Bytes that were not stored
          // add nothing to the shelf.
          if (!(stored instanceof Blob)) void this.eviction.enforceBudgets();
          return stored;
        } catch (error) {
          if (!(error instanceof ImageDownloadNonFatalException)) throw error;
          if (error.statusCode === 404 || error.statusCode === 410) this.#queue.markDead(url);
          const backoff = backoffsMs[attempt];
          // Gives up when the waits have run out or the status is below 500. A failed connection
          // has a null status, counts as 500 and is retried.
          if (!backoff || (error.statusCode ?? 500) < 500) throw error;
          // An abort cuts the wait short, and the next line then turns it into a rejection. The
          // network slot stays taken during the wait.
          await firstValueFrom(merge(timer(backoff), fromEvent(signal, 'abort')));
          signal.throwIfAborted();
        }
      }
    });
  }

  /** A picture that can't be transcoded is still shown. */
  async #fitted(
    url: string,
    source: ImageCacheEntry | Blob,
    bucket: number | undefined,
  ): Promise<ResolvedImage> {
    if (bucket === undefined) return { source };
    // Only a derivative may pass untouched when it fits. An original goes on to the transcoder
    // even if it is small enough.
    if ('bucket' in source && Math.max(source.width, source.height) <= bucket) return { source };
    if (source instanceof Blob || this.#failedUrls.has(url)) return { source, decodeCap: bucket };

    const active = { url };
    this.#activeTranscodes.add(active);
    try {
      // The key holds the bucket as well, so only askers of the same size share a transcode.
      const derivative = await this.#queue.scheduleTranscode(`${bucket} ${url}`, () =>
        this.#repository.transcodeToBucket(url, source, bucket),
      );
      void this.eviction.enforceBudgets();
      return { source: derivative };
    } catch (error) {
      // Only a failed transcode bars the address from further tries. A refusal of the disk just
      // falls through to the scaled decode, and anything else, such as an abort, is thrown on.
      if (error instanceof ImageTranscodeNonFatalException) this.#failedUrls.add(url);
      else nothingIfStorageFails(error);
      if (!this.#hasWarned) {
        this.logWarning(
          `Транскод отказал (${url}) — показываем оригинал с ужатием на декоде. Если отказ не единичный, дериваты не порождаются, а расход CPU и памяти выше обычного.`,
        );
      }
      this.#hasWarned = true;
      return { source, decodeCap: bucket };
    } finally {
      this.#activeTranscodes.delete(active);
    }
  }

  #isTranscoding(url: string): boolean {
    return [...this.#activeTranscodes].some((active) => active.url === url);
  }

  /** A login page that was answered with 200 must not be served for days. */
  async #undecodable(url: string, source: ImageCacheEntry | Blob, error: unknown): Promise<Error> {
    const path = source instanceof Blob ? url : pathOf(source);
    const failure = new ImageDecodeNonFatalException(path, error);
    // An address that has failed before, in the transcoder or here, is not logged again.
    if (!this.#failedUrls.has(url)) this.logHandle(failure);
    this.#failedUrls.add(url);
    // At most one discard for an address in the life of the pipeline, so a server that keeps
    // sending bad bytes does not cause a discard at each load.
    if (!(source instanceof Blob) && !this.#discardedUrls.has(url)) {
      this.#discardedUrls.add(url);
      await this.#repository.discard(source).catch(nothingIfStorageFails);
    }
    return failure;
  }

  /** Once for an address and a run, whatever comes of it. */
  #revalidateInBackground(url: string): void {
    if (this.#revalidatedUrls.has(url) || this.#queue.isDead(url) || this.#isTranscoding(url))
      return;
    // Marked before the work begins, so that loads arriving meanwhile don't start a second check.
    this.#revalidatedUrls.add(url);
    // The repository has reported it.
    this.#revalidate(url).catch(() => {});
  }

  async #revalidate(url: string): Promise<void> {
    const original = await this.#repository.sourceEntry(url);
    if (!original) {
      // Counted as a consumer without a signal, so viewers who leave can't bring the count to zero
      // and cancel this download. It uses the plain address as its key, so a viewer who needs the
      // original joins it.
      await this.#queue.consume(url, undefined, () =>
        this.#queue.scheduleNetwork(url, 'low', (signal) =>
          this.#repository.downloadAndStore(url, signal),
        ),
      );
    } else if (Date.now() - original.createdAt >= this.tuning.freshnessWindow) {
      // The prefix keeps this apart from downloads of the same address, whose results are of
      // another kind and would otherwise be shared.
      await this.#queue.scheduleNetwork(`revalidate:${url}`, 'low', (signal) =>
        this.#repository.revalidate(url, signal),
      );
    }
  }
}

/** A copy: the file may be evicted while its picture is shown. */
async function read(path: string): Promise<Blob> {
  const file = await (await deviceFiles.fileHandle(path)).getFile();
  return new Blob([await file.arrayBuffer()]);
}

async function asVector(bytes: Blob): Promise<Blob> {
  // Browsers don't render SVG from a blob without its type, and the copy read from the disk has
  // none, so the text is wrapped again with one below. HTML is looked for in the first 256
  // characters only.
  const text = await bytes.text();
  if (/^\s*<(!doctype html|html)/i.test(text.slice(0, 256))) {
    throw new Error('файл — HTML-страница, а не SVG');
  }
  return new Blob([text], { type: 'image/svg+xml' });
}
