import { type CSSProperties, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import {
  type ImageEntity,
  type ImagePriority,
  imageEntityOf,
  isNetworkImage,
} from '#core/image/image-entity.ts';
import { keepFile } from '#core/image/kept-files.ts';
import { afterLayout } from '#core/routing/after-layout.ts';
import styles from './app-image.module.css';
import { useImageUrl } from './use-image-url.ts';
import { watchNearness } from './watch-nearness.ts';

interface AppImageProps {
  /** One of the application's pictures, "assets/...", or a web address. */
  src: string | null | undefined;
  /** Told to those who can't see the picture; without it, it only decorates. */
  alt?: string;
  fit?: 'cover' | 'contain' | 'fill' | 'scale-down';
  /** Its place in its box, as `object-position` says it: "top", "right bottom". */
  alignment?: string;
  width?: number;
  height?: number;
  className?: string;
  style?: CSSProperties;
  /** Shown while the picture loads, unless it is there almost at once. */
  placeholder?: ReactNode;
  placeholderDelay?: number;
  /** Shown when there is no picture. */
  fallback?: ReactNode;
  priority?: ImagePriority;
  /** The longest side in canvas pixels that a network picture is fetched for; else its box's. */
  targetSize?: number;
}

/** Gives a picture that hasn't come the box that its styles ask for. */
const blank = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/**
 * The one way to show a picture. One from the network is loaded when it comes near the screen, and
 * stays in memory while it is there. Give it a box: its own size depends on the device.
 */
export function AppImage({ src, ...options }: AppImageProps) {
  const image = imageEntityOf(src);
  if (!image) return options.fallback;
  return <Picture key={image.path} image={image} {...options} />;
}

function Picture(props: Omit<AppImageProps, 'src'> & { image: ImageEntity }) {
  const { image, alt = '', fit = 'cover', width, height, placeholder, priority } = props;
  const element = useRef<HTMLImageElement>(null);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [box, setBox] = useState<{ side: number | undefined }>();
  const isNetwork = isNetworkImage(image);
  const givenSize = props.targetSize ?? (Math.max(width ?? 0, height ?? 0) || undefined);
  const isSized = givenSize !== undefined;
  const targetSize = givenSize ?? box?.side;
  const isWarm = () => getIt.get(AppImageProviderFactory).isWarmInMemory(image.path, targetSize);
  // One that is in memory is shown by the first render, and let go if it turns out to be far away.
  const [isNear, setIsNear] = useState(() => isNetwork && isSized && isWarm());
  const url = useImageUrl(image.path, { targetSize, priority, isWanted: isNear });
  const hasPlaceholder = Boolean(placeholder);
  const awaitsEvent = hasPlaceholder && !isNetwork;

  // As a prop, React would set it twice, and the browser would look for the picture twice.
  useLayoutEffect(() => {
    const picture = element.current;
    if (!picture) return;
    picture.src = url ?? blank;
    // One that the page has already is complete at once, well before its event.
    if (awaitsEvent && picture.complete && picture.naturalWidth) setStatus('shown');
    if (image.type === 'png' && url) return () => keepFile(url);
  }, [url, awaitsEvent, image]);

  useLayoutEffect(() => {
    const picture = element.current;
    if (!isNetwork || !picture) return;
    const measure = () => {
      if (isSized) return;
      const side = longestSide(picture) ?? longestSide(boxAround(picture));
      setBox((known) => known ?? { side });
    };
    let stop = afterLayout(() => {
      // Behind a placeholder the picture has no box of its own. Any other is measured when it
      // comes near, which spares a long list a second render.
      if (hasPlaceholder) measure();
      stop = watchNearness(hasPlaceholder ? boxAround(picture) : picture, (isNear) => {
        if (isNear) measure();
        setIsNear(isNear);
      });
    });
    return () => stop();
  }, [isNetwork, isSized, hasPlaceholder]);

  if (status === 'failed' || url === null) return props.fallback;
  // One that is in memory comes before the next frame.
  const isAwaited =
    hasPlaceholder &&
    (isNetwork ? (isSized || box !== undefined) && !url && !isWarm() : status === 'loading');
  return (
    <>
      {isAwaited && (
        <span
          className={styles.placeholder}
          style={{ animationDelay: `${props.placeholderDelay ?? 100}ms` }}
        >
          {placeholder}
        </span>
      )}
      <img
        ref={element}
        alt={alt}
        className={props.className}
        data-src={image.path}
        style={{
          width,
          height,
          objectFit: fit,
          objectPosition: props.alignment,
          ...props.style,
          ...(isAwaited && { display: 'none' }),
        }}
        draggable={false}
        onLoad={awaitsEvent ? () => setStatus('shown') : undefined}
        onError={() => setStatus('failed')}
      />
    </>
  );
}

function boxAround(element: HTMLElement): HTMLElement {
  const parent = element.parentElement;
  if (!parent) return element;
  return getComputedStyle(parent).display === 'contents' ? boxAround(parent) : parent;
}

/** In canvas pixels, whatever an animation scales it by; nothing for a box without a size. */
function longestSide({ offsetWidth, offsetHeight }: HTMLElement): number | undefined {
  const side = Math.max(offsetWidth, offsetHeight);
  return side > 4 ? side : undefined;
}
