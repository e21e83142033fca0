import type { Color } from '#core/color/color.ts';

const pixel = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });

const known = new Map<string, Color>();

/** The colour of a token, for what is computed or painted in code. */
export function tokenColor(name: `--color-${string}`): Color {
  const color = known.get(name) ?? read(name);
  known.set(name, color);
  return color;
}

/** Has the browser style the whole page first. */
function read(name: string): Color {
  if (!pixel) throw new Error('No canvas');
  pixel.clearRect(0, 0, 1, 1);
  pixel.fillStyle = getComputedStyle(document.documentElement).getPropertyValue(name);
  pixel.fillRect(0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0, alpha = 0] = pixel.getImageData(0, 0, 1, 1).data;
  return { red: red / 255, green: green / 255, blue: blue / 255, alpha: alpha / 255 };
}
