/*
 * Puts the loading widgets side by side in fixed states, so that they can be looked at without a
 * real load. Each exported component takes no props and brings its own sample values, with texts
 * from `useLocalizations` where a widget needs them. Those that need a whole screen are wrapped in
 * `KitScreen`; the others return a bare fragment.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { AppLoadingIndicator } from './app-loading-indicator.tsx';
import { CardImageLoadingPlaceholder } from './card-image-loading-placeholder.tsx';
import { ExtendedLoadingPlate } from './extended-loading-plate.tsx';
import { GradientCircularProgress } from './gradient-circular-progress.tsx';
import { GradientLoadingOverlay } from './gradient-loading-overlay.tsx';
import { LinearProgress } from './linear-progress.tsx';
import styles from './loading.kit.module.css';
import { LoadingBackgroundCarousel } from './loading-background-carousel.tsx';
import { LoadingBottomPanel } from './loading-bottom-panel.tsx';
import { LoadingOverlay } from './loading-overlay.tsx';
import { LoadingStateWidget } from './loading-state-widget.tsx';
import { LoadingUspOverlay } from './loading-usp-overlay.tsx';

/**
 * Outside the component, so that the carousel gets the same array at each render. A slide may also
 * have a `url`; with an `asset` alone there is nothing to fetch from outside.
 */
const slides = [
  { asset: 'assets/images_flavor/direct/load_game_bg.webp' },
  { asset: 'assets/images_flavor/direct/load_game_bg_2.webp' },
];

export function Indicator() {
  const { loading } = useLocalizations();
  return (
    <>
      <AppLoadingIndicator>{loading}</AppLoadingIndicator>
      <AppLoadingIndicator progress={0.42}>{loading}</AppLoadingIndicator>
    </>
  );
}

/**
 * The last bar has no `value` at all, which is a case of its own and not the same as 0.
 */
export const Bars = () => (
  <>
    <LinearProgress value={0} />
    <LinearProgress value={0.42} />
    <LinearProgress />
  </>
);

export function StartOfTheApplication() {
  return (
    <KitScreen>
      <LoadingStateWidget />
    </KitScreen>
  );
}

/**
 * Here `progress` is in percents, while the bars and overlays take a fraction such as 0.42. The
 * sizes agree with it: 13107200 of 31457280 bytes is 12.5 of 30 MB, about 41.7%, so 42.
 */
export function Download() {
  return (
    <KitScreen>
      <LoadingStateWidget progress={42} bytesDownloaded={13107200} totalSizeBytes={31457280} />
    </KitScreen>
  );
}

export function Overlay() {
  const { loading } = useLocalizations();
  return (
    <KitScreen>
      <LoadingOverlay progress={0.42}>{loading}</LoadingOverlay>
    </KitScreen>
  );
}

export function GradientOverlay() {
  const { shopPurchaseLoadingText } = useLocalizations();
  return (
    <KitScreen>
      <GradientLoadingOverlay>{shopPurchaseLoadingText}</GradientLoadingOverlay>
    </KitScreen>
  );
}

export const GradientRings = () => (
  <>
    <GradientCircularProgress />
    <GradientCircularProgress size={110} className={styles.hold} />
    <CardImageLoadingPlaceholder size={96} />
  </>
);

/**
 * The pictures turn every 5 seconds and the texts every 3, so the two change together only every
 * 15 seconds. The array of texts is new at each render, but `SlideShow` starts anew only for
 * another count or interval, so a render does not set it back.
 */
export function GameFiles() {
  const { loadingUsp1, loadingUsp2, extendedLoadingInfo, almostReady } = useLocalizations();
  return (
    <KitScreen>
      <LoadingBackgroundCarousel slides={slides} interval={5000} />
      <div className={styles.plate}>
        <ExtendedLoadingPlate visibleFor={15_000}>{extendedLoadingInfo}</ExtendedLoadingPlate>
      </div>
      <div className={styles.foot}>
        <LoadingUspOverlay texts={[loadingUsp1, loadingUsp2]} interval={3000} />
        <LoadingBottomPanel>{almostReady}</LoadingBottomPanel>
      </div>
    </KitScreen>
  );
}
