import { type ReactNode, useState } from 'react';
import { classNames } from '../class-names.ts';
import styles from './cross-fade.module.css';

interface CrossFadeProps<T> {
  value: T;
  /** Draws a value: the current one, and those that are still fading out. */
  children: (value: T) => ReactNode;
  /** In milliseconds. */
  duration?: number;
  className?: string;
}

/** Fades from what it shows of one value to what it shows of the next. */
export function CrossFade<T>({ value, children, duration = 250, className }: CrossFadeProps<T>) {
  const [layers, setLayers] = useState([{ id: 0, value }]);
  const top = layers.at(-1);
  if (top && !Object.is(top.value, value)) {
    // Nothing fades while the application is out of sight: without a limit they would pile up.
    setLayers([...layers.slice(-2), { id: top.id + 1, value }]);
  }
  return (
    <div className={classNames(styles.layers, className)} style={{ '--duration': `${duration}ms` }}>
      {layers.map((layer) => (
        <div
          key={layer.id}
          className={classNames(styles.layer, layer !== top && styles.gone)}
          // Those below began to fade no later than this one, so they have gone by now.
          onTransitionEnd={({ target, currentTarget }) => {
            if (layer === top && target === currentTarget) setLayers([layer]);
          }}
        >
          {children(layer.value)}
        </div>
      ))}
    </div>
  );
}
