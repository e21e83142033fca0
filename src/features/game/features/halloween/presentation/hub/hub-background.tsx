/*
 * Shows the hub's backdrop as a stack of layers and fades from one picture to the next. A new
 * `src` is precached first and then added on top; when a layer's animation ends, the layers
 * beneath it are removed. The last layer tells the effect whether `src` still has to be loaded.
 */
import { useEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { HalloweenHubGeometry, type ScreenArea } from '../widgets/halloween-hub-geometry.ts';
import styles from './hub-background.module.css';

/** A new picture is decoded first, then fades in over the old one. */
export function HubBackground({ src, area }: { src: string; area: ScreenArea }) {
  // Key 0 marks the first picture, which does not get the incoming style; later keys are
  // timestamps and so are larger.
  const [layers, setLayers] = useState([{ src, key: 0 }]);
  const shown = layers.at(-1)?.src;
  const rect = HalloweenHubGeometry.backdropRect(area);
  const { width } = rect;

  useEffect(() => {
    if (src === shown) return;
    let isPending = true;
    void getIt
      .get(AppImageProviderFactory)
      .precache(src, width)
      .then(() => isPending && setLayers((old) => [...old, { src, key: performance.now() }]));
    // A newer picture, another width or an unmount makes the pending load stale, and its result is
    // then ignored.
    return () => {
      isPending = false;
    };
  }, [src, shown, width]);

  // Keys grow with each layer, so the filter keeps the layer that has finished and those added
  // after it.
  return (
    <div className={styles.background}>
      {layers.map(({ src, key }) => (
        <div
          key={key}
          className={key === 0 ? styles.picture : styles.incoming}
          style={rect}
          onAnimationEnd={() => setLayers((old) => old.filter((layer) => layer.key >= key))}
        >
          <AppImage
            src={src}
            fit="contain"
            targetSize={width}
            style={{ width: '100%', height: '100%' }}
          />
        </div>
      ))}
      <svg
        className={styles.vignette}
        viewBox="0 0 1 1"
        preserveAspectRatio="none"
        aria-hidden="true"
      >
        <radialGradient
          id="hub-vignette"
          cx="0"
          cy="0"
          r="1"
          gradientTransform="matrix(-0.3287 0.0718 -0.043 -0.92 0.675 0.5321)"
        >
          <stop stopColor="currentColor" stopOpacity="0" />
          <stop stopColor="currentColor" offset="1" />
        </radialGradient>
        <rect width="1" height="1" fill="url(#hub-vignette)" />
      </svg>
    </div>
  );
}
