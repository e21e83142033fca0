import { useEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { canvasWidth } from '#core/image/image-size-util.ts';
import { AppImage } from '../app-image.tsx';
import styles from './loading-background-carousel.module.css';
import { SlideShow } from './slide-show.tsx';

interface BackgroundSlide {
  /** A picture from outside, shown if it has come in time. */
  url?: string;
  /** The application's own picture. */
  asset: string;
}

/** Full-screen pictures that slowly breathe and change at an interval, given in milliseconds. */
export function LoadingBackgroundCarousel(props: {
  slides: readonly BackgroundSlide[];
  interval: number;
}) {
  const { slides, interval } = props;
  return (
    <SlideShow
      className={styles.screen}
      count={slides.length}
      interval={interval}
      fadeDuration={800}
    >
      {(index) => (
        <Slide
          slide={slides[index]}
          next={slides.length > 1 ? slides[(index + 1) % slides.length]?.url : undefined}
          interval={interval}
        />
      )}
    </SlideShow>
  );
}

function Slide(props: { slide?: BackgroundSlide; next?: string; interval: number }) {
  const { slide, next, interval } = props;
  const images = getIt.get(AppImageProviderFactory);
  // Decided once: a picture never changes before the player's eyes.
  const [src] = useState(() => (images.isWarmInMemory(slide?.url) ? slide?.url : slide?.asset));
  useEffect(() => void images.precache(next, undefined, { priority: 'low' }), [images, next]);
  return (
    <div className={styles.slide} style={{ animationDuration: `${interval}ms` }}>
      <AppImage
        src={src}
        targetSize={canvasWidth}
        priority="high"
        fallback={<AppImage src={slide?.asset} />}
      />
    </div>
  );
}
