/*
 * Lets a person choose a whole number between two ends, by dragging along a track or with the
 * arrow keys. Both ways go through `moveTo`, which turns a share of the track into a value, shows
 * it at once and tells `onMoved`. Lifting the finger or pressing a key then tells `onChanged`.
 * `drag` carries the latest value from one pointer event to the next.
 */
import { type KeyboardEvent, type PointerEvent, useRef } from 'react';
import styles from './settings-slider.module.css';
import { useLocalValue } from './use-local-value.ts';

interface SettingsSliderProps {
  /** For those who can't see the row's title. */
  label: string;
  value: number;
  min: number;
  max: number;
  /** How many steps lie between the ends; without it, each is 1. */
  divisions?: number;
  isPercent?: boolean;
  /** Told once, when the finger lifts. */
  onChanged?(value: number): void;
  /** Told of every change on the way. */
  onMoved?(value: number): void;
}

const keySteps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Chooses a whole number and shows it in a box. `--slider-width` around it changes its length. */
export function SettingsSlider(props: SettingsSliderProps) {
  const { label, min, max, divisions = max - min, isPercent, onChanged } = props;
  const [local, setLocal] = useLocalValue(props.value);
  // Set while a pointer is down. It is a ref because events can come faster than renders, and each
  // must see the newest value.
  const drag = useRef<{ pointerId: number; value: number }>(undefined);
  const clamp = (value: number) => Math.min(Math.max(value, min), max);
  const value = clamp(local);
  const share = (value - min) / (max - min);

  function moveTo(share: number): number {
    // With 0 to 10 in 4 divisions, a share of 0.3 gives step 1, which is 2.5, shown as 3. A
    // pointer beyond the track is held at the end.
    const next = clamp(Math.round(min + (Math.round(share * divisions) * (max - min)) / divisions));
    setLocal(next);
    if (next !== (drag.current?.value ?? value)) props.onMoved?.(next);
    return next;
  }
  function follow({ currentTarget, pointerId, clientX }: PointerEvent) {
    const { left, width } = currentTarget.getBoundingClientRect();
    // `moveTo` runs before the assignment, so it still compares with the previous value.
    drag.current = { pointerId, value: moveTo((clientX - left) / width) };
  }
  function release({ pointerId }: PointerEvent) {
    // Another finger's lift must not end the drag. A cancelled pointer also ends here and keeps
    // the value reached.
    if (drag.current?.pointerId !== pointerId) return;
    onChanged?.(drag.current.value);
    drag.current = undefined;
  }
  function step({ key }: KeyboardEvent) {
    if (!keySteps[key]) return;
    const next = moveTo(share + keySteps[key] / divisions);
    onChanged?.(next);
  }

  return (
    <div className={styles.slider}>
      <div
        role="slider"
        tabIndex={0}
        aria-label={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        className={styles.track}
        style={{ '--share': share }}
        onPointerDown={(event) => {
          // Without capture, moves and the lift would be lost once the finger leaves the track.
          event.currentTarget.setPointerCapture(event.pointerId);
          follow(event);
        }}
        onPointerMove={(event) => drag.current?.pointerId === event.pointerId && follow(event)}
        onPointerUp={release}
        onPointerCancel={release}
        onKeyDown={step}
      >
        <span className={styles.thumb} />
      </div>
      <span className={styles.value}>{isPercent ? `${value}%` : value}</span>
    </div>
  );
}
