import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type MotionNode, poseAt, valueAt } from '#core/animation/motion-scene.ts';
import { type MotionClock, useTicks } from './motion-clock.ts';

interface MotionLayerProps {
  node: MotionNode;
  clock: MotionClock;
  className?: string;
  children?: ReactNode;
}

/** A layer of a scene that holds texts or controls, and so can't be on a canvas. */
export function MotionLayer({ node, clock, className, children }: MotionLayerProps) {
  const ref = useRef<HTMLDivElement>(null);
  const place = () => {
    const style = ref.current?.style;
    if (!style) return;
    const { x, y, scaleX, scaleY, opacity } = poseAt(node, clock.value);
    style.visibility = opacity > 0 ? '' : 'hidden';
    if (opacity === 0) return;
    style.opacity = `${opacity}`;
    // A height is reached by stretching, which needs no layout.
    const stretch = node.height ? valueAt(node.height, clock.value) / valueAt(node.height, 1) : 1;
    const isAtRest = x === 0 && y === 0 && scaleX === 1 && scaleY * stretch === 1;
    style.transform = isAtRest ? '' : `matrix(${scaleX}, 0, 0, ${scaleY * stretch}, ${x}, ${y})`;
  };
  useTicks([clock], place);
  useLayoutEffect(place);
  return (
    <div ref={ref} className={className}>
      {children}
    </div>
  );
}
