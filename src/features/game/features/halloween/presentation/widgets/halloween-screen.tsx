import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import type { Region, ScreenArea } from './halloween-hub-geometry.ts';
import styles from './halloween-screen.module.css';

/** Fills the screen and draws its children for the room that there is, if there is any. */
export function HalloweenScreen({ children }: { children: (area: ScreenArea) => ReactNode }) {
  const safe = useRef<HTMLDivElement>(null);
  const [area, setArea] = useState<ScreenArea>();

  useLayoutEffect(() => {
    const element = safe.current;
    if (!element) return;
    const measure = () => {
      const { paddingLeft, paddingRight } = getComputedStyle(element);
      const [left, right] = [Number.parseFloat(paddingLeft), Number.parseFloat(paddingRight)];
      const { clientWidth: width, clientHeight: height } = element;
      setArea(width > 0 && height > 0 ? { width, height, left, right } : undefined);
    };
    measure();
    const resize = new ResizeObserver(measure);
    resize.observe(element);
    return () => resize.disconnect();
  }, []);

  return (
    <div ref={safe} className={styles.screen}>
      {area && children(area)}
    </div>
  );
}

/** Lays its children out at their design size and scales them into their place. */
export const ScaledRegion = ({ region, children }: { region: Region; children: ReactNode }) => (
  <div className={styles.region} style={region}>
    {children}
  </div>
);
