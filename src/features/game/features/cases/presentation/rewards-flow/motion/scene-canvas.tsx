import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type MotionClock, useTicks } from './motion-clock.ts';

export type Context = CanvasRenderingContext2D;

/** In canvas pixels. */
export interface Size {
  readonly width: number;
  readonly height: number;
}

interface SceneCanvasProps {
  clocks: readonly MotionClock[];
  /** The middle is (0, 0). */
  paint: (context: Context, size: Size) => void;
}

/** Fills its place and is painted when one of its clocks has moved, unless it is hidden. */
export function SceneCanvas({ clocks, paint }: SceneCanvasProps) {
  const ref = useRef<HTMLCanvasElement>(null);
  const size = useRef<Size>({ width: 0, height: 0 });
  const repaint = () => {
    const context = ref.current?.getContext('2d');
    if (!context || size.current.width === 0) return;
    const { width, height } = context.canvas;
    context.reset();
    context.translate(width / 2, height / 2);
    context.scale(width / size.current.width, height / size.current.height);
    paint(context, size.current);
  };
  useTicks(clocks, repaint);

  const onResize = useEffectEvent(repaint);
  useLayoutEffect(() => {
    const canvas = ref.current;
    if (!canvas) return;
    const observer = new ResizeObserver(() => {
      const { width, height } = canvas.getBoundingClientRect();
      size.current = { width: canvas.clientWidth, height: canvas.clientHeight };
      canvas.width = Math.round(width * devicePixelRatio);
      canvas.height = Math.round(height * devicePixelRatio);
      onResize();
    });
    observer.observe(canvas);
    return () => observer.disconnect();
  }, []);

  return (
    <canvas
      ref={ref}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        pointerEvents: 'none',
      }}
    />
  );
}
