import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type MotionClock, useTicks } from './motion-clock.ts';

export type Context = CanvasRenderingContext2D;

/** In canvas pixels. */
export interface Size {
  readonly width: number;
  readonly height: number;
}

interface SceneCanvasProps {
  /** The middle is (0, 0). */
  paint: (context: Context, size: Size) => void;
  /** It is painted when one of them has moved; without any, once. */
  clocks?: readonly MotionClock[];
  /** Of a square around the middle of its place; without it, it fills the place. */
  side?: number;
  /** At most so many dots for a pixel of the page: each costs its time in every frame. */
  density?: number;
}

/** What a picture of the whole screen is painted at while it moves. */
export const movingDensity = 1.5;

const noClocks: MotionClock[] = [];

export function SceneCanvas(props: SceneCanvasProps) {
  const { paint, clocks = noClocks, side, density = Number.POSITIVE_INFINITY } = props;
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
  useLayoutEffect(repaint);

  const onResize = useEffectEvent((canvas: HTMLCanvasElement) => {
    const { clientWidth: width, clientHeight: height, currentCSSZoom: scale } = canvas;
    const dots = scale * Math.min(devicePixelRatio, density);
    size.current = { width, height };
    canvas.width = Math.round(width * dots);
    canvas.height = Math.round(height * dots);
    repaint();
  });
  useLayoutEffect(() => {
    const canvas = ref.current;
    if (!canvas) return;
    const observer = new ResizeObserver(() => onResize(canvas));
    observer.observe(canvas);
    return () => observer.disconnect();
  }, []);

  return (
    <canvas
      ref={ref}
      style={{
        position: 'absolute',
        inset: side ? `calc(50% - ${side / 2}px)` : 0,
        width: side ?? '100%',
        height: side ?? '100%',
        maxWidth: 'none',
        pointerEvents: 'none',
      }}
    />
  );
}
