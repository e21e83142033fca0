import { type ReactNode, startTransition, useEffect, useRef, useState } from 'react';
import { whenIdle } from '../when-idle.ts';
import styles from './lazy-grid.module.css';

interface LazyGridProps<T> {
  items: readonly T[];
  columns: number;
  /** Drawn in the first frame, before anything is measured. */
  rowsInView: number;
  /** Gives each tile its key. */
  children: (item: T, index: number) => ReactNode;
}

/**
 * Draws only the rows that are in view or within a viewport of it. Its parent scrolls, and says how
 * high a row is with `--tile-height`.
 */
export function LazyGrid<T>({ items, columns, rowsInView, children }: LazyGridProps<T>) {
  const grid = useRef<HTMLDivElement>(null);
  const rows = Math.ceil(items.length / columns);
  const [first, setFirst] = useState(0);
  const [end, setEnd] = useState(rowsInView);

  useEffect(() => {
    const scroller = grid.current?.parentElement;
    if (!scroller) return;
    const follow = () => {
      const { scrollTop, clientHeight, scrollHeight } = scroller;
      // A covered page has no measures.
      if (!clientHeight) return;
      const rowAt = (viewports: number) =>
        ((scrollTop + viewports * clientHeight) / scrollHeight) * rows;
      startTransition(() => {
        setFirst(Math.max(Math.floor(rowAt(-1)), 0));
        setEnd(Math.ceil(rowAt(2)));
      });
    };
    // What lies out of view waits until the first tiles are on the screen.
    const resize = new ResizeObserver(() => whenIdle(follow));
    resize.observe(scroller);
    scroller.addEventListener('scroll', follow);
    return () => {
      resize.disconnect();
      scroller.removeEventListener('scroll', follow);
    };
  }, [rows]);

  const start = Math.min(first, rows - 1);
  return (
    <div
      ref={grid}
      className={styles.grid}
      style={{ '--columns': columns, '--rows': rows, '--first': start }}
    >
      {items
        .slice(start * columns, end * columns)
        .map((item, index) => children(item, start * columns + index))}
    </div>
  );
}
