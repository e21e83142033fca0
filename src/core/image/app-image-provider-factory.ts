import type { Observable } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { DecodedImage } from './decoded-image.ts';
import {
  type ImageEntity,
  type ImagePriority,
  imageEntityOf,
  isNetworkImage,
} from './image-entity.ts';
import type { ImageLoadInteractor } from './image-load-interactor.ts';
import { type ImageHold, type ImageMemoryStatus, MemoryImageCache } from './memory-image-cache.ts';
import { sceneFileOf } from './scene-file.ts';

export type ImageWarmUpOutcome = 'warmed' | 'alreadyWarm' | 'missing' | 'failed';
export type ImagePrecacheOutcome = 'performed' | 'skipped';

type Reference = string | null | undefined;

/**
 * Pictures in memory. A `targetSize` is the longest side of the picture's box in canvas pixels;
 * without one it fills the screen.
 */
export class AppImageProviderFactory extends Loggable {
  protected override readonly logSource = 'imageCache';

  /** Two budgets, so that a stream of shop cards can't push out the interface's own pictures. */
  readonly assetPartition: MemoryImageCache;
  readonly dynamicPartition: MemoryImageCache;

  constructor(
    private readonly interactor: ImageLoadInteractor,
    tuning: ImageCacheTuning,
  ) {
    super();
    this.assetPartition = new MemoryImageCache({
      entries: tuning.assetMemoryEntries,
      bytes: tuning.assetMemoryBytes,
    });
    this.dynamicPartition = new MemoryImageCache({
      entries: tuning.dynamicMemoryEntries,
      bytes: tuning.dynamicMemoryBytes,
    });
    interactor.invalidations.subscribe((url) => this.dynamicPartition.evict(url));
  }

  /** Addresses whose picture has changed: whoever shows one holds it anew. */
  get changes(): Observable<string> {
    return this.interactor.invalidations;
  }

  hold(image: ImageEntity, targetSize?: number, priority: ImagePriority = 'normal'): ImageHold {
    const { path } = image;
    const bucket = this.#bucketFor(image, targetSize);
    return this.#partitionOf(image).hold(path, bucket, (signal) =>
      isNetworkImage(image)
        ? this.interactor.decode({ url: path, bucket, priority }, signal)
        : DecodedImage.of(sceneFileOf(path, targetSize)),
    );
  }

  /** What a hold would show at once. */
  warmUrlOf(image: ImageEntity, targetSize?: number): string | undefined {
    return this.#partitionOf(image).urlOf(image.path, this.#bucketFor(image, targetSize));
  }

  /** Of a network raster picture; any other is absent. */
  memoryStatus(src: Reference, targetSize?: number): ImageMemoryStatus {
    const image = imageEntityOf(src);
    return image?.type === 'network' ? this.#statusOf(image, targetSize) : 'absent';
  }

  isWarmInMemory(src: Reference, targetSize?: number): boolean {
    return this.memoryStatus(src, targetSize) === 'warm';
  }

  /** Loads a picture into memory before a screen shows it. A failure goes to `onError` only. */
  async precache(
    src: Reference,
    targetSize?: number,
    options: { onError?: (error: unknown) => void; priority?: ImagePriority } = {},
  ): Promise<ImagePrecacheOutcome> {
    const image = imageEntityOf(src);
    if (!image || image.type === 'svg') return 'skipped';
    await this.#lift(image, targetSize, options.priority, options.onError);
    return 'performed';
  }

  /** Lifts an asset, or a full-screen picture that is on the disk. It never downloads. */
  async warmUpFromDisk(src: Reference): Promise<ImageWarmUpOutcome> {
    const image = imageEntityOf(src);
    if (image?.type !== 'png' && image?.type !== 'network') return 'missing';
    if (this.#statusOf(image) === 'warm') return 'alreadyWarm';
    try {
      const bucket = this.#bucketFor(image);
      if (bucket && !(await this.interactor.hasReadyResource(image.path, bucket))) return 'missing';
    } catch (error) {
      this.logWarning(`Прогрев не смог спросить диск: ${image.path}`, error);
      return 'failed';
    }
    return this.#lift(image);
  }

  /** One after the other. The browser itself decodes an asset at the size it is drawn at. */
  async warmUpAssetsInMemory(paths: Iterable<string>): Promise<void> {
    for (const path of paths) await this.warmUpFromDisk(path);
  }

  async #lift(
    image: ImageEntity,
    targetSize?: number,
    priority: ImagePriority = 'high',
    onError?: (error: unknown) => void,
  ): Promise<ImageWarmUpOutcome> {
    const hold = this.hold(image, targetSize, priority);
    try {
      await hold.loaded;
      return 'warmed';
    } catch (error) {
      this.logWarning(`Прогрев не удался (${image.type}): ${image.path}`, error);
      onError?.(error);
      return 'failed';
    } finally {
      hold.release();
    }
  }

  #statusOf(image: ImageEntity, targetSize?: number): ImageMemoryStatus {
    return this.#partitionOf(image).status(image.path, this.#bucketFor(image, targetSize));
  }

  #bucketFor({ type }: ImageEntity, targetSize?: number): number | undefined {
    return type === 'network' ? this.interactor.bucketForCanvasBox(targetSize) : undefined;
  }

  #partitionOf(image: ImageEntity): MemoryImageCache {
    return isNetworkImage(image) ? this.dynamicPartition : this.assetPartition;
  }
}
