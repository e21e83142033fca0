import { type ReactNode, useState } from 'react';
import { type ImageEntity, imageEntityOf } from '#core/image/image-entity.ts';
import styles from './app-image.module.css';

interface AppImageProps {
  /** One of the application's pictures, "assets/...", or an https address. */
  src: string | null | undefined;
  /** Told to those who can't see the picture; without it, it only decorates. */
  alt?: string;
  fit?: 'cover' | 'contain' | 'fill' | 'scale-down';
  width?: number;
  height?: number;
  className?: string;
  /** Shown while the picture loads, unless it is there almost at once. */
  placeholder?: ReactNode;
  /** Shown when there is no picture. */
  fallback?: ReactNode;
}

/** The one way to show a picture. */
export function AppImage({ src, ...options }: AppImageProps) {
  const image = imageEntityOf(src);
  if (!image) return options.fallback;
  return <Picture key={image.path} image={image} {...options} />;
}

function Picture({
  image,
  alt = '',
  fit = 'cover',
  width,
  height,
  className,
  placeholder,
  fallback,
}: Omit<AppImageProps, 'src'> & { image: ImageEntity }) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (status === 'failed') return fallback;
  const isAwaited = Boolean(placeholder) && status === 'loading';
  return (
    <>
      {isAwaited && <span className={styles.placeholder}>{placeholder}</span>}
      <img
        // One that the page has already is complete at once, well before its event.
        ref={(picture) => {
          if (picture?.complete && picture.naturalWidth) setStatus('shown');
        }}
        src={image.path}
        alt={alt}
        className={className}
        style={{ width, height, objectFit: fit, display: isAwaited ? 'none' : undefined }}
        draggable={false}
        onLoad={() => setStatus('shown')}
        onError={() => setStatus('failed')}
      />
    </>
  );
}
