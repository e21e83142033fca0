import { type PointerEvent, useRef } from 'react';

/** A finger that moves further, in the device's pixels, has not tapped. */
export const tapSlop = 18;

/**
 * Tells the taps of the finger that came last, also while another one steers and no click comes.
 * A finger that came down while `getShown` gave something else has not tapped what is there now.
 */
export function useTap(onTap: (event: PointerEvent) => void, getShown?: () => unknown) {
  const down = useRef<{ id: number; x: number; y: number; shown: unknown }>(undefined);
  return {
    onPointerDown({ pointerId, clientX, clientY }: PointerEvent) {
      down.current = { id: pointerId, x: clientX, y: clientY, shown: getShown?.() };
    },
    onPointerUp(event: PointerEvent) {
      const from = down.current;
      if (from?.id !== event.pointerId) return;
      down.current = undefined;
      if (from.shown !== getShown?.()) return;
      if (Math.hypot(event.clientX - from.x, event.clientY - from.y) <= tapSlop) onTap(event);
    },
  };
}
