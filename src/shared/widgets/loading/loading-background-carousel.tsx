import { useState } from 'react';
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
  // Decided once: a picture never changes before the player's eyes.
  const [src] = useState(() => (isLoaded(slide?.url) ? slide?.url : slide?.asset));
  return (
    <>
      <div className={styles.slide} style={{ animationDuration: `${interval}ms` }}>
        <AppImage src={src} fallback={<AppImage src={slide?.asset} />} />
      </div>
      <AppImage src={next} className={styles.next} />
    </>
  );
}

/** Looks only at pictures on the page, where the last slide has put it: a new one would fetch it. */
function isLoaded(url: string | undefined): boolean {
  return [...document.images].some(
    (it) => it.getAttribute('src') === url && it.complete && it.naturalWidth > 0,
  );
}
