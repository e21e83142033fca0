import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawPicture, pictureAt, shade } from '../motion/sprites.ts';

// Every shape lies around (0, 0).

export type Point = readonly [x: number, y: number];

export const square = (side: number): Size => ({ width: side, height: side });

export function polygon(corners: readonly Point[]): Path2D {
  const path = new Path2D();
  for (const [x, y] of corners) path.lineTo(x, y);
  path.closePath();
  return path;
}

export function disc(diameter: number): Path2D {
  const path = new Path2D();
  path.arc(0, 0, diameter / 2, 0, 2 * Math.PI);
  return path;
}

/** A regular star that points upwards, with its tips on a circle of the diameter. */
export const starPath = (diameter: number, points: number, innerRatio: number) =>
  polygon(
    Array.from({ length: 2 * points }, (_, index) => {
      const radius = (diameter / 2) * (index % 2 ? innerRatio : 1);
      const angle = (index * Math.PI) / points;
      return [radius * Math.sin(angle), -radius * Math.cos(angle)];
    }),
  );

export function fill(context: Context, path: Path2D, token: string, alpha = 1): void {
  context.fillStyle = shade(token, alpha);
  context.fill(path);
}

export const fillBox = (context: Context, { width, height }: Size) =>
  context.fillRect(-width / 2, -height / 2, width, height);

/** Draws with the middle moved. */
export function at(context: Context, [x, y]: Point, draw: () => void): void {
  context.save();
  context.translate(x, y);
  draw();
  context.restore();
}

/** A disc whose strength changes in even steps from its middle to its rim. */
export function radialGlow(
  context: Context,
  diameter: number,
  token: string,
  alphas: readonly number[],
): void {
  const light = context.createRadialGradient(0, 0, 0, 0, 0, diameter / 2);
  alphas.forEach((alpha, index) => {
    light.addColorStop(index / (alphas.length - 1), shade(token, alpha));
  });
  context.fillStyle = light;
  context.fill(disc(diameter));
}

export const drawLightRing = (context: Context) => radialGlow(context, 2542, 'case-ring', [0, 0.1]);

const spikes = starPath(827.592, 8, 0.018);
const rays = starPath(1008, 5, 0.018);

/** Eight short spikes below five long ones. */
export function drawStarRays(context: Context, spikesAlpha: number, raysAlpha: number): void {
  context.save();
  context.rotate(0.9423);
  fill(context, spikes, 'white', spikesAlpha);
  context.restore();
  at(context, [-1, 0], () => fill(context, rays, 'white', raysAlpha));
}

/** Only for the moments in which a light is blended with it; otherwise it lies below the canvas. */
export const drawBackdrop = (context: Context, size: Size) =>
  drawPicture(context, pictureAt('assets/images/shop/case_bg_rewardscreen.webp'), size, 'cover');
