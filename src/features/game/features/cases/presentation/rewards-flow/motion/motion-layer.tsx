import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type MotionNode, poseAt, valueAt } from '#core/animation/motion-scene.ts';
import { type MotionClock, useTicks } from './motion-clock.ts';

interface LayerProps {
  node: MotionNode;
  className?: string;
  children?: ReactNode;
}

/** A layer of a scene that keeps its picture while it moves, or holds texts and controls. */
export function MotionLayer({
  node,
  clock,
  className,
  children,
}: LayerProps & { clock: MotionClock }) {
  const ref = useRef<HTMLDivElement>(null);
  const place = () => {
    const style = ref.current?.style;
    if (!style) return;
    const pose = poseAt(node, clock.value);
    style.visibility = pose.opacity > 0 ? '' : 'hidden';
    if (pose.opacity === 0) return;
    style.opacity = `${pose.opacity}`;
    // A height is reached by stretching, which needs no layout.
    if (node.height) pose.scaleY *= valueAt(node.height, clock.value) / valueAt(node.height, 1);
    style.transform = transformOf(pose);
  };
  useTicks([clock], place);
  useLayoutEffect(place);
  return (
    <div ref={ref} className={className}>
      {children}
    </div>
  );
}

/** Repeats its movement, and the browser does that alone: no frame of it takes time from the page. */
export function RepeatingLayer(
  props: LayerProps & {
    /** Of one round, in milliseconds. */
    duration: number;
    /** Otherwise the layer is at rest. */
    isActive?: boolean;
  },
) {
  const { node, duration, isActive = true, className, children } = props;
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (!isActive) return;
    const movement = ref.current?.animate(framesOf(node), { duration, iterations: Infinity });
    return () => movement?.cancel();
  }, [node, duration, isActive]);
  return (
    <div ref={ref} className={className}>
      {children}
    </div>
  );
}

/** All keys of the node, and between them enough for the curves. */
function framesOf(node: MotionNode): Keyframe[] {
  const times = new Set(Array.from({ length: 61 }, (_, index) => index / 60));
  for (const [time] of Object.values(node).flat()) times.add(time);
  return [...times]
    .sort((a, b) => a - b)
    .map((offset) => {
      const pose = poseAt(node, offset);
      const fading = node.opacity && { opacity: pose.opacity };
      return { offset, transform: transformOf(pose), ...fading };
    });
}

function transformOf({ x, y, rotation, scaleX, scaleY }: ReturnType<typeof poseAt>): string {
  const isAtRest = x === 0 && y === 0 && rotation === 0 && scaleX === 1 && scaleY === 1;
  if (isAtRest) return 'none';
  return `translate(${x}px, ${y}px) rotate(${rotation}rad) scale(${scaleX}, ${scaleY})`;
}
