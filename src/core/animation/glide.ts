import { type Easing, easeOut } from './easing.ts';

interface GlideOptions {
  duration?: number;
  easing?: Easing;
  onEnd?: () => void;
}

/** Scrolls an element to an offset, easing out. Gives what stops it; `onEnd` comes either way. */
export function glide(
  element: Element,
  axis: 'scrollLeft' | 'scrollTop',
  target: number,
  { duration = 250, easing = easeOut, onEnd }: GlideOptions = {},
): () => void {
  const from = element[axis];
  const start = performance.now();
  let frame = requestAnimationFrame(function step() {
    const time = Math.min((performance.now() - start) / duration, 1);
    element[axis] = from + (target - from) * easing(time);
    if (time < 1) frame = requestAnimationFrame(step);
    else onEnd?.();
  });
  return () => {
    cancelAnimationFrame(frame);
    onEnd?.();
  };
}
