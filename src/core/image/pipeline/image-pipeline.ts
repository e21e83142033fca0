import type { Observer } from 'rxjs';
import type { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { DecodedImage } from '../decoded-image.ts';
import type { ImageRequest } from '../image-load-interactor.ts';

// Not built yet: the disk cache, the load queue and the size buckets
export class ImagePipeline {
  readonly #fetched = new Set<string>();

  constructor(
    readonly tuning: ImageCacheTuning,
    readonly invalidations: Observer<string>,
  ) {}

  async resolve({ url }: ImageRequest, signal?: AbortSignal): Promise<Blob> {
    const response = await fetch(url, { signal });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    this.#fetched.add(url);
    return response.blob();
  }

  async decode(request: ImageRequest, signal: AbortSignal): Promise<DecodedImage> {
    return DecodedImage.of(await this.resolve(request, signal));
  }

  async hasReadyResource(url: string, _bucket: number): Promise<boolean> {
    return this.#fetched.has(url);
  }
}
