import type { PictureOrder } from './picture.ts';
import { drawStreet } from './street.ts';

/** Few frames while only the clouds move: without a graphics card, the processor pays for each. */
const idleFrameMs = 200;

let brush: OffscreenCanvasRenderingContext2D | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let drift = 0;

self.onmessage = ({ data: order }: MessageEvent<PictureOrder>) => {
  if (order.canvas) brush = order.canvas.getContext('2d', { alpha: false });
  // Orders that came while it painted take each other's place.
  clearTimeout(timer);
  timer = setTimeout(paint, 0, order);
};

function paint(order: PictureOrder): void {
  const { width, height, moving, view } = order;
  if (!brush) return;
  if (brush.canvas.width !== width || brush.canvas.height !== height) {
    Object.assign(brush.canvas, { width, height });
  }
  if (moving) {
    drift += 0.5;
    timer = setTimeout(paint, idleFrameMs, order);
  }
  drawStreet(brush, view, drift);
}
