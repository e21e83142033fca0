import { drawDrive } from './drive.ts';
import type { PictureOrder } from './picture.ts';

/** Few frames: without a graphics card, each is paid for by the processor. */
const frameMs = 50;
const speed = 9;

let brush: OffscreenCanvasRenderingContext2D | null = null;
let timer: ReturnType<typeof setInterval> | undefined;
let driven = 0;

self.onmessage = ({ data: { canvas, width, height, moving } }: MessageEvent<PictureOrder>) => {
  if (canvas) brush = canvas.getContext('2d', { alpha: false });
  if (brush) Object.assign(brush.canvas, { width, height });
  paint(0);
  clearInterval(timer);
  if (moving) timer = setInterval(() => paint(frameMs), frameMs);
};

function paint(passedMs: number): void {
  driven += (speed * passedMs) / 1000;
  if (brush) drawDrive(brush, driven);
}
