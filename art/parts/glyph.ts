import { icons } from '@iconify-json/mdi';

/** An icon of the package, `size` wide around a point, to be used inside a drawing. */
export function emblem(name: string, x: number, y: number, size: number, colour = '#fff') {
  const body = icons.icons[icons.aliases?.[name]?.parent ?? name]?.body;
  if (!body) throw new Error(`The icon package has no "${name}"`);
  return `<g stroke="none" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${body.replaceAll('currentColor', colour)}</g>`;
}

/** An icon of the package as a picture of its own. */
export const glyph = (name: string, size = 48, colour = '#fff') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 24 24">${emblem(name, 12, 12, 24, colour)}</svg>`;
