import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { classNames } from '../class-names.ts';
import styles from './custom-scroll.module.css';
import { scrollThumb } from './scroll-thumb.ts';

interface CustomScrollProps {
  children: ReactNode;
  /** Of the row; gives the space between the things in it. */
  className?: string;
  /** Colours or gradients of the bar. */
  thumb: string;
  track: string;
}

/** A row of things to scroll through, above a bar that can be dragged. */
export function CustomScroll({ children, className, thumb, track }: CustomScrollProps) {
  const list = useRef<HTMLDivElement>(null);
  const row = useRef<HTMLDivElement>(null);
  const bar = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    if (list.current && row.current && bar.current) {
      return connect(list.current, row.current, bar.current);
    }
  }, []);

  return (
    <div className={styles.scroll} style={{ '--thumb': thumb, '--track': track }}>
      <div ref={list} className={styles.list}>
        <div ref={row} className={classNames(styles.row, className)}>
          {children}
        </div>
      </div>
      <div ref={bar} className={styles.bar} />
    </div>
  );
}

/** Keeps the bar as the list is, and the list as a finger on the bar wants it. */
function connect(list: HTMLElement, row: HTMLElement, bar: HTMLElement): () => void {
  let grabbedAt = 0;

  function measure() {
    const viewport = list.clientWidth;
    const extent = row.offsetWidth - viewport;
    const position = list.scrollLeft - row.offsetLeft;
    return { extent, ...scrollThumb({ viewport, extent, position }, bar.offsetWidth) };
  }

  function update() {
    const { extent, start, length } = measure();
    list.toggleAttribute('data-scrolls', extent > 0);
    bar.toggleAttribute('data-scrolls', extent > 0);
    bar.style.setProperty('--start', `${start}px`);
    bar.style.setProperty('--length', `${length}px`);
  }

  function onTouch(event: PointerEvent) {
    const { left, width } = bar.getBoundingClientRect();
    const { extent, start, length } = measure();
    const touch = ((event.clientX - left) / width) * bar.offsetWidth;
    if (event.type === 'pointerdown') {
      bar.setPointerCapture(event.pointerId);
      const isOnThumb = touch >= start && touch <= start + length;
      grabbedAt = isOnThumb ? touch - start : length / 2;
      // Only a finger that moves scrolls.
      return;
    }
    if (!bar.hasPointerCapture(event.pointerId)) return;
    const share = (touch - grabbedAt) / (bar.offsetWidth - length);
    list.scrollLeft = row.offsetLeft + Math.min(Math.max(share, 0), 1) * extent;
  }

  const sizes = new ResizeObserver(update);
  sizes.observe(list);
  sizes.observe(row);
  list.addEventListener('scroll', update);
  bar.addEventListener('pointerdown', onTouch);
  bar.addEventListener('pointermove', onTouch);
  return () => sizes.disconnect();
}
