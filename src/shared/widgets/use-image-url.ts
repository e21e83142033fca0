import {
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import {
  type ImageEntity,
  type ImagePriority,
  imageEntityOf,
  isNetworkImage,
} from '#core/image/image-entity.ts';
import type { ImageHold } from '#core/image/memory-image-cache.ts';
import { sceneFileOf } from '#core/image/scene-file.ts';

interface ImageUrlOptions {
  /** The longest side of the picture's box in canvas pixels; without it, the whole screen. */
  targetSize?: number;
  priority?: ImagePriority;
  /** While false nothing is loaded, and what was loaded may leave the memory. */
  isWanted?: boolean;
}

interface Settled {
  image: ImageEntity;
  url: string | null;
}

const leaving: ImageHold[] = [];

/** Later, so that a viewer who takes this one's place keeps the load going. */
function releaseSoon(hold: ImageHold): void {
  if (leaving.push(hold) > 1) return;
  setTimeout(() => {
    for (const { release } of leaving.splice(0)) release();
  });
}

function onResize(notify: () => void) {
  addEventListener('resize', notify);
  return () => removeEventListener('resize', notify);
}

/**
 * What a style or a canvas can load a picture by, since they don't reach the network themselves:
 * `undefined` while it loads, `null` when there is none. Elsewhere use `AppImage`.
 */
export function useImageUrl(
  src: string | null | undefined,
  { targetSize, priority, isWanted = true }: ImageUrlOptions = {},
): string | null | undefined {
  const image = useMemo(() => imageEntityOf(src), [src]);
  const [settled, settle] = useState<Settled | undefined>(() => {
    if (!isWanted || !image || !isNetworkImage(image)) return undefined;
    const url = getIt.get(AppImageProviderFactory).warmUrlOf(image, targetSize);
    return url === undefined ? undefined : { image, url };
  });
  const isFirst = useRef(true);
  const [changes, noteChange] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed picture is held anew.
  useLayoutEffect(() => {
    if (!isWanted || !image || !isNetworkImage(image)) return;
    const pictures = getIt.get(AppImageProviderFactory);
    const hold = pictures.hold(image, targetSize, priority);
    const watch = pictures.changes.subscribe((path) => path === image.path && noteChange());
    let isHeld = true;
    const show = (url: string | null) =>
      isHeld && settle((it) => (it?.image === image && it.url === url ? it : { image, url }));
    if (hold.url) show(hold.url);
    else hold.loaded.then(show, () => show(null));
    // What the first render found may have left the memory before it was held.
    if (!hold.url && isFirst.current) settle(undefined);
    isFirst.current = false;
    return () => {
      isHeld = false;
      watch.unsubscribe();
      releaseSoon(hold);
    };
  }, [image, targetSize, priority, isWanted, changes]);

  const ownFile = useSyncExternalStore(onResize, () =>
    image && !isNetworkImage(image) ? sceneFileOf(image.path, targetSize) : undefined,
  );
  if (!image) return null;
  if (ownFile) return ownFile;
  return settled?.image === image ? settled.url : undefined;
}
