/**
 * Paints simple shapes on a canvas. Each helper sets its own colour and begins a new path, so
 * nothing of an earlier shape is painted again. Coordinates pass through the transform that the
 * caller has set, so they may be metres as well as pixels.
 */
export type Brush = OffscreenCanvasRenderingContext2D;

export function fill(brush: Brush, colour: string, points: [x: number, y: number][]): void {
  brush.fillStyle = colour;
  brush.beginPath();
  // On an empty path the first `lineTo` only sets the start, and `fill` closes the shape.
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.fill();
}

export function line(
  brush: Brush,
  colour: string,
  thick: number,
  ...points: [number, number][]
): void {
  brush.strokeStyle = colour;
  brush.lineWidth = thick;
  brush.beginPath();
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.stroke();
}

export function disc(brush: Brush, colour: string, x: number, y: number, radius: number): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.arc(x, y, radius, 0, 2 * Math.PI);
  brush.fill();
}

export function block(
  brush: Brush,
  colour: string,
  x: number,
  y: number,
  w: number,
  h: number,
  round: number,
): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.roundRect(x, y, w, h, round);
  brush.fill();
}
