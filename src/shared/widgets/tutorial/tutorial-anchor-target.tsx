import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { canvasRect } from '../canvas-rect.ts';
import { TutorialContext } from './tutorial-scope.tsx';

/** Lets a tutorial point at its child, a single element, under the name of the anchor. */
export function TutorialAnchorTarget({
  anchor,
  children,
}: {
  anchor: string;
  children: ReactNode;
}) {
  const { isActive, onTargetRect, litTarget, litPlace } = use(TutorialContext);
  const place = useRef<HTMLSpanElement>(null);
  const report = useEffectEvent((of: string, rect: DOMRect) => onTargetRect?.(of, rect));

  useEffect(() => {
    if (!isActive) return;
    let last = new DOMRect();
    const moveTo = (rect: DOMRect) => {
      const { x, y, width, height } = last;
      if (rect.x === x && rect.y === y && rect.width === width && rect.height === height) return;
      last = rect;
      report(anchor, rect);
    };
    let frame = 0;
    const measure = () => {
      const target = place.current?.firstElementChild;
      moveTo(target ? canvasRect(target) : new DOMRect());
      frame = requestAnimationFrame(measure);
    };
    measure();
    return () => {
      cancelAnimationFrame(frame);
      moveTo(new DOMRect());
    };
  }, [isActive, anchor]);

  return (
    <>
      <span ref={place} style={{ display: 'contents' }}>
        {children}
      </span>
      {litPlace && litTarget === anchor && createPortal(children, litPlace)}
    </>
  );
}
