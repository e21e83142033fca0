import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { canvasRect } from '../canvas-rect.ts';

/** In canvas pixels. */
export interface Point {
  x: number;
  y: number;
}

export type Alignment =
  `${'top' | 'center' | 'bottom'}${'Left' | 'Right'}` | 'topCenter' | 'center' | 'bottomCenter';

interface TutorialPlacementProps {
  at: Point;
  /** Which point of the content goes to `at`. */
  alignment?: Alignment;
  /** Moves it away from there; what changes sides keeps its distance. */
  offset?: Point;
  children: ReactNode;
}

/** Puts its content at a point, on the other side of it where the screen has no room for it. */
export function TutorialPlacement({
  at,
  alignment = 'topLeft',
  offset = { x: 0, y: 0 },
  children,
}: TutorialPlacementProps) {
  const piece = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const element = piece.current;
    const layer = element?.parentElement;
    if (!element || !layer) return;
    // Called before the first paint too.
    const resize = new ResizeObserver(() => {
      const { width, height } = canvasRect(element);
      const room = canvasRect(layer);
      const fractionX = alignment.endsWith('Left') ? 0 : alignment.endsWith('Right') ? 1 : 0.5;
      const fractionY = alignment.startsWith('top') ? 0 : alignment.startsWith('bottom') ? 1 : 0.5;
      const x = fitAxis(at.x, offset.x, fractionX, width, room.width);
      const y = fitAxis(at.y, offset.y, fractionY, height, room.height);
      element.style.translate = `${x}px ${y}px`;
    });
    resize.observe(element);
    resize.observe(layer);
    return () => resize.disconnect();
  }, [at.x, at.y, alignment, offset.x, offset.y]);

  return (
    <div ref={piece} style={{ position: 'absolute', top: 0, left: 0, width: 'max-content' }}>
      {children}
    </div>
  );
}

/** Where on an axis something of this length begins. */
export function fitAxis(
  at: number,
  offset: number,
  fraction: number,
  length: number,
  room: number,
): number {
  const overflow = (start: number) => Math.max(0, -start) + Math.max(0, start + length - room);
  const wanted = at + offset - fraction * length;
  const mirrored = at - offset - (1 - fraction) * length;
  const better = overflow(mirrored) < overflow(wanted) ? mirrored : wanted;
  return Math.max(0, Math.min(better, room - length));
}
