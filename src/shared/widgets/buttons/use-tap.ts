import { type PointerEvent, useRef } from 'react';

/** A finger that moves further, in the device's pixels, has not tapped. */
export const tapSlop = 18;

/** Tells the taps of the finger that came last, also while another one steers and no click comes. */
export function useTap(onTap: (event: PointerEvent) => void) {
  const down = useRef<{ id: number; x: number; y: number }>(undefined);
  return {
    onPointerDown({ pointerId, clientX, clientY }: PointerEvent) {
      down.current = { id: pointerId, x: clientX, y: clientY };
    },
    onPointerUp(event: PointerEvent) {
      const from = down.current;
      if (from?.id !== event.pointerId) return;
      down.current = undefined;
      if (Math.hypot(event.clientX - from.x, event.clientY - from.y) <= tapSlop) onTap(event);
    },
  };
}
