import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { ContentOverscan } from '../hub/content-overscan.ts';
import styles from './advent.module.css';

const step = 328;
const slotWidth = 320;
const contentWidth = 1736;

/** A row of slots that keeps one of them in the middle, until the player scrolls by hand. */
export function HalloweenRewardTrack(props: {
  itemCount: number;
  focusIndex: number;
  children: ReactNode;
}) {
  const { itemCount, focusIndex } = props;
  const overscan = useContext(ContentOverscan);
  const list = useRef<HTMLDivElement>(null);
  const isDragged = useRef(false);
  const onDrag = () => {
    isDragged.current = true;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the others change how far it can go
  useLayoutEffect(() => {
    if (isDragged.current) return;
    list.current?.scrollTo({ left: focusIndex * step + (slotWidth - contentWidth) / 2 });
  }, [focusIndex, itemCount, overscan]);

  return (
    <ScrollEdgeFade
      ref={list}
      className={styles.track}
      axis="horizontal"
      startFade={24}
      endFade={0}
      onTouchMove={onDrag}
      onWheel={onDrag}
    >
      <div className={styles.slots} style={{ paddingRight: overscan + 14 }}>
        {props.children}
      </div>
    </ScrollEdgeFade>
  );
}
