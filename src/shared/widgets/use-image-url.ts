import { useLayoutEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { type ImagePriority, imageEntityOf, isNetworkImage } from '#core/image/image-entity.ts';

interface ImageUrlOptions {
  /** The longest side of the picture's box in canvas pixels; without it, the whole screen. */
  targetSize?: number;
  priority?: ImagePriority;
  /** While false nothing is loaded, and what was loaded may leave the memory. */
  isWanted?: boolean;
}

/**
 * What a style or a canvas can load a picture by, since they don't reach the network themselves:
 * `undefined` while it loads, `null` when there is none. Elsewhere use `AppImage`.
 */
export function useImageUrl(
  src: string | null | undefined,
  { targetSize, priority, isWanted = true }: ImageUrlOptions = {},
): string | null | undefined {
  const [settled, settle] = useState<{ src: string; url: string | null }>();
  useLayoutEffect(() => {
    const image = imageEntityOf(src);
    if (!isWanted || !image || !isNetworkImage(image)) return;
    const hold = getIt.get(AppImageProviderFactory).hold(image, targetSize, priority);
    let isHeld = true;
    const show = (url: string | null) => isHeld && settle({ src: image.path, url });
    if (hold.url) show(hold.url);
    else hold.loaded.then(show, () => show(null));
    return () => {
      isHeld = false;
      // Later, so that a viewer who takes this one's place keeps the load going.
      setTimeout(hold.release);
    };
  }, [src, targetSize, priority, isWanted]);

  const image = imageEntityOf(src);
  if (!image) return null;
  if (!isNetworkImage(image)) return image.path;
  return settled?.src === src ? settled?.url : undefined;
}
