import { useEffect, useEffectEvent, useRef } from 'react';

interface MotionCanvasProps {
  /** Of the square, in canvas pixels; the middle is (0, 0). */
  size: number;
  /** Paints the moment that many milliseconds after the canvas appeared. */
  paint: (context: CanvasRenderingContext2D, elapsed: number) => void;
  className?: string;
}

/** Paints a moving scene frame by frame, without any component taking part. Touches pass it. */
export function MotionCanvas({ size, paint, className }: MotionCanvasProps) {
  const ref = useRef<HTMLCanvasElement>(null);
  const onFrame = useEffectEvent((context: CanvasRenderingContext2D, elapsed: number) => {
    const { width } = context.canvas;
    context.reset();
    context.translate(width / 2, width / 2);
    context.scale(width / size, width / size);
    paint(context, elapsed);
  });

  useEffect(() => {
    const canvas = ref.current;
    const context = canvas?.getContext('2d');
    if (!canvas || !context) return;

    let start: number | undefined;
    let frame = requestAnimationFrame(function next(now) {
      start ??= now;
      onFrame(context, now - start);
      frame = requestAnimationFrame(next);
    });
    // One dot of the picture for each dot of the screen, whatever the scale.
    const resize = new ResizeObserver(([entry]) => {
      const dots = entry?.devicePixelContentBoxSize[0]?.inlineSize ?? size;
      canvas.width = dots;
      canvas.height = dots;
    });
    resize.observe(canvas, { box: 'device-pixel-content-box' });
    return () => {
      cancelAnimationFrame(frame);
      resize.disconnect();
    };
  }, [size]);

  return (
    <canvas
      ref={ref}
      className={className}
      style={{ width: size, height: size, pointerEvents: 'none' }}
    />
  );
}
