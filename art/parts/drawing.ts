import { createHash } from 'node:crypto';
import { ink, type Tone, tones } from './palette.ts';

/** A whole picture. Everything in it has the outline, unless it says otherwise. */
export const picture = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g stroke="${ink}" stroke-width="8" stroke-linejoin="round" stroke-linecap="round">${parts.join('')}</g></svg>`;

/** One picture for each entry of a table; `*` in the name stands for the entry's key. */
export const family = <T>(name: string, table: Record<string, T>, draw: (entry: T) => string) =>
  Object.fromEntries(
    Object.entries(table).map(([key, entry]) => [name.replace('*', key), draw(entry)]),
  );

// Outlines of simple things, as path data.

export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export function box(x: number, y: number, width: number, height: number, radius = 0) {
  const turn = (dx: number, dy: number) =>
    `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return `M${x + radius} ${y}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}z`;
}

export function star(x: number, y: number, radius: number, points = 5, inner = 0.5) {
  const corners = Array.from({ length: 2 * points }, (_, index) => {
    const [angle, reach] = [(index * Math.PI) / points, index % 2 ? radius * inner : radius];
    return `${(x + reach * Math.sin(angle)).toFixed(1)} ${(y - reach * Math.cos(angle)).toFixed(1)}`;
  });
  return `M${corners.join(' ')}z`;
}

// Ways to paint path data.

/** Filled and outlined. */
export const shape = (path: string, fill: string, outline?: number) =>
  `<path d="${path}" fill="${fill}"${outline === undefined ? '' : ` stroke-width="${outline}"`}/>`;

/** Filled only: light, shade, a pattern. */
export const patch = (path: string, fill: string, opacity = 1) =>
  `<path d="${path}" fill="${fill}" fill-opacity="${opacity}" stroke="none"/>`;

export const line = (path: string, width = 5, colour = ink) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** An outlined line: a strap, a handle, a tube. */
export const cord = (path: string, width: number, colour: string, outline = 6) =>
  line(path, width + 2 * outline) + line(path, width, colour);

/** Cuts parts to a path. */
export function within(path: string, ...parts: string[]) {
  const id = `c${createHash('sha1').update(path).digest('hex').slice(0, 10)}`;
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${parts.join('')}</g>`;
}

/** A body lit from the upper left, with what is painted `on` it under its shade and its outline. */
export function solid(path: string, tone: Tone, { depth = 14, on = '', outline = 8 } = {}) {
  // What the body leaves uncovered when it is shifted.
  const rim = (dx: number, dy: number, colour: string, opacity = 1) =>
    `<path d="M-4000-4000h8000v8000h-8000z${path}" transform="translate(${dx} ${dy})" fill-rule="evenodd" fill="${colour}" fill-opacity="${opacity}" stroke="none"/>`;
  const shine = outline / 2 + depth * 0.35;
  const shade = outline / 2 + depth;
  return (
    patch(path, tone.base) +
    within(
      path,
      rim(shine * 0.8, shine, tone.light),
      rim(-shade, -shade * 0.8, tone.dark),
      on,
      on && rim(-shade, -shade * 0.8, ink, 0.12),
    ) +
    line(path, outline)
  );
}

// Placing.

export const place = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;

export const turn = (degrees: number, x: number, y: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${parts.join('')}</g>`;

export const flip = (axis: number, ...parts: string[]) =>
  `<g transform="matrix(-1 0 0 1 ${2 * axis} 0)">${parts.join('')}</g>`;

/** The parts and their mirror image. */
export const pair = (axis: number, ...parts: string[]) => parts.join('') + flip(axis, ...parts);

// What surrounds a thing.

export const groundShadow = (x: number, y: number, radius: number) =>
  patch(oval(x, y, radius, radius * 0.12), ink, 0.35);

export const sparkle = (x: number, y: number, size: number, colour = tones.gold.light) =>
  place(x, y, size / 46, patch('M0-46q7 40 46 46-39 7-46 46-7-39-46-46 39-6 46-46z', colour));
