import { Subject } from 'rxjs';
import type { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import type { DecodedImage } from './decoded-image.ts';
import { type ImagePriority, imageEntityOf, isNetworkImage } from './image-entity.ts';
import { defaultDeviceCap, imageSizeBucket } from './image-size-bucket.ts';
import { canvasWidth, ImageSizeUtil } from './image-size-util.ts';
import { ImagePipeline } from './pipeline/image-pipeline.ts';

export interface ImageRequest {
  url: string;
  /** Absent for a vector picture. */
  bucket: number | undefined;
  priority: ImagePriority;
}

type Urls = Iterable<string | null | undefined>;

/** The door to network pictures and their disk cache, which is opened when it is first needed. */
export class ImageLoadInteractor {
  /** Addresses whose picture has changed on the server. */
  readonly invalidations = new Subject<string>();

  #opened: ImagePipeline | undefined;

  constructor(private readonly tuning: ImageCacheTuning) {}

  /** The screen's longest side in physical pixels. */
  get deviceCap(): number {
    const { width, height } = ImageSizeUtil.screenPhysicalSize();
    return Math.max(width, height) || defaultDeviceCap;
  }

  /** For a side in physical pixels. */
  bucketForLongestSide(side: number): number {
    return imageSizeBucket(this.deviceCap, side);
  }

  /** For a side in canvas pixels; without one, for the whole screen. */
  bucketForCanvasBox(side = canvasWidth): number {
    return this.bucketForLongestSide(Math.ceil((side * this.deviceCap) / canvasWidth));
  }

  /**
   * Brings pictures to the disk, at a longest side in physical pixels. Never fails, and skips what
   * is no network picture.
   */
  async prefetch(urls: Urls, side: number, priority: ImagePriority = 'low'): Promise<void> {
    const rasterBucket = this.bucketForLongestSide(side);
    await Promise.allSettled(
      [...urls].map(async (reference) => {
        const image = imageEntityOf(reference);
        if (!image || !isNetworkImage(image)) return;
        const bucket = image.type === 'network' ? rasterBucket : undefined;
        await this.open().prefetch({ url: image.path, bucket, priority });
      }),
    );
  }

  /** The same for the longest side of a box in canvas pixels. */
  prefetchForCanvasBox(urls: Urls, side: number): Promise<void> {
    return this.prefetch(urls, this.bucketForCanvasBox(side));
  }

  /** Whether the picture lies on the disk at this very bucket. */
  async hasReadyResource(url: string, bucket: number): Promise<boolean> {
    return this.open().hasReadyResource(url, bucket);
  }

  async decode(request: ImageRequest, signal: AbortSignal): Promise<DecodedImage> {
    // Not in the task that builds a screen full of pictures, but before a viewer's leaving counts.
    return scheduler.postTask(() => this.open().decode(request, signal), {
      priority: 'user-blocking',
    });
  }

  /** Throws away what has expired or is left over; once a start, after the first frame. */
  async onAppStart(): Promise<void> {
    await this.open().eviction.collectGarbage();
  }

  async dispose(): Promise<void> {
    await this.#opened?.dispose();
  }

  open(): ImagePipeline {
    this.#opened ??= new ImagePipeline(this.tuning, this.invalidations);
    return this.#opened;
  }
}
