/*
 * Shows the three scrolling widgets with the same numbered tiles, each with a long list and a
 * short one.
 */
import { AppScrollbar } from './app-scrollbar.tsx';
import { CustomScroll } from './custom-scroll.tsx';
import styles from './scroll.kit.module.css';
import { ScrollEdgeFade } from './scroll-edge-fade.tsx';

/**
 * Built once and shared by the samples, which works because React elements are never changed.
 */
const tiles = Array.from({ length: 12 }, (_, index) => (
  // biome-ignore lint/suspicious/noArrayIndexKey: they stay as they are
  <div key={index} className={styles.tile}>
    {index + 1}
  </div>
));

/**
 * The row replaces the default fades of 23 and 47 pixels with 120 at both ends.
 */
export const EdgeFades = () => (
  <>
    <ScrollEdgeFade className={styles.column}>{tiles}</ScrollEdgeFade>
    <ScrollEdgeFade className={styles.column}>{tiles.slice(0, 2)}</ScrollEdgeFade>
    <ScrollEdgeFade className={styles.row} axis="horizontal" startFade={120} endFade={120}>
      {tiles}
    </ScrollEdgeFade>
  </>
);

/**
 * The first two set no colours, which leaves them to the stylesheet.
 */
export const Scrollbar = () => (
  <>
    <AppScrollbar className={styles.column}>{tiles}</AppScrollbar>
    <AppScrollbar className={styles.column}>{tiles.slice(0, 2)}</AppScrollbar>
    <AppScrollbar
      className={styles.column}
      thumbColor="var(--color-yellow)"
      trackColor="var(--color-plate-background)"
    >
      {tiles}
    </AppScrollbar>
  </>
);

/**
 * Here both colours are required, and the class goes to the row of tiles, not to the box that
 * scrolls.
 */
export const Custom = () => (
  <>
    <CustomScroll
      className={styles.tiles}
      thumb="var(--gradient-action-label-filled)"
      track="var(--color-plate-background)"
    >
      {tiles}
    </CustomScroll>
    <CustomScroll
      className={styles.tiles}
      thumb="var(--gradient-action-label-filled)"
      track="var(--color-plate-background)"
    >
      {tiles.slice(0, 3)}
    </CustomScroll>
  </>
);
