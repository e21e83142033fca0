import { box, line, oval, patch, shape, solid, sparkle } from './drawing.ts';
import { emblem } from './glyph.ts';
import { ink, paper, tones } from './palette.ts';

const { gold, red, white } = tones;

/** An icon of the package with the outline around it. */
export const outlined = (
  name: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  outline = 8,
) =>
  emblem(name, x, y, size, colour).replace(
    'stroke="none"',
    `stroke-width="${(24 * outline) / size}" paint-order="stroke"`,
  );

/** Light that fades to nothing, or with `isRim` shade that grows towards the edge. */
export function glow(
  x: number,
  y: number,
  rx: number,
  ry: number,
  colour: string,
  opacity: number,
  isRim = false,
) {
  const id = `g${[x, y, rx, colour.slice(1)].join('-')}`;
  const stop = (offset: number, value: number) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${value}"/>`;
  const stops = isRim ? stop(0.35, 0) + stop(1, opacity) : stop(0, opacity) + stop(1, 0);
  return `<radialGradient id="${id}">${stops}</radialGradient>${patch(oval(x, y, rx, ry), `url(#${id})`)}`;
}

export const bulb = (x: number, y: number, radius = 13) =>
  patch(oval(x, y, radius * 1.8), gold.light, 0.3) +
  shape(oval(x, y, radius), gold.light, 4) +
  patch(oval(x - radius / 4, y - radius / 4, radius / 2), '#fff');

/** The places of the pips, on a grid of three by three. */
const pips = ['4', '26', '246', '0268', '02468', '023568'];

/** A die from above, 200 wide, around its middle. */
export const die = (count: number, tone = white, dots = count === 1 ? red.base : ink) =>
  solid(box(-100, -100, 200, 200, 40), tone, { outline: 10, depth: 12 }) +
  [...(pips[count - 1] ?? '')]
    .map((at) =>
      patch(
        oval(-52 + 48 * (+at % 3), -52 + 48 * Math.floor(+at / 3), count === 1 ? 30 : 19),
        dots,
      ),
    )
    .join('');

/** The lucky seven, 160 wide, around its middle. */
const sevenPath = 'M-70-82H72v38Q14 10 8 84h-62Q-44 16 8-36h-44v18h-34z';
export const seven =
  line(sevenPath, 32) +
  line(sevenPath, 20, gold.base) +
  solid(sevenPath, red, { depth: 9, outline: 6 });

/** 220 wide, around its middle. */
export const crown = [
  solid('M-84 52L-104-44-48-4 0-70 48-4 104-44 84 52z', gold, { depth: 10 }),
  solid(box(-90, 44, 180, 36, 12), gold, { depth: 6 }),
  ...[
    [-100, -50],
    [0, -76],
    [100, -50],
  ].map(([x = 0, y = 0]) => shape(oval(x, y, 14), paper, 7)),
  shape('M0-10L18 14 0 36-18 14z', red.base, 6),
  sparkle(-52, 20, 14, paper),
].join('');
