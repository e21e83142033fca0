/*
 * Supplies seasonal figures and props, partly as descriptions of people for a figure to be drawn
 * from and partly as finished markup. The descriptions are plain data except for the hat, which is
 * a drawing that `worn` first converts to the figure's own measure. Repeated details go through
 * `times`, so their places follow from index arithmetic and stay the same on each run.
 */
import {
  box,
  cord,
  line,
  oval,
  pair,
  patch,
  place,
  shape,
  solid,
  sparkle,
  star,
  turn,
} from './drawing.ts';
import { complexions, hairColours, type Person } from './figure.ts';
import { ink, paper, type Tone, tones } from './palette.ts';
import { bat, pumpkin, times } from './scenery.ts';
import { vehicle } from './vehicle.ts';

const { black, gold, green, orange, purple } = tones;

/** What is drawn in a figure's own measure, as its hat. */
export const worn = (drawn: string) => place(0, 0, 1 / 0.47, place(120, 50, 1, drawn));

/** Its brim lies on y = 0, about 290 wide. */
export const witchHat =
  solid(oval(0, 0, 144, 30), purple, { depth: 8, outline: 6 }) +
  solid(
    'M-72-8C-56-70-40-130 10-172q50 0 86 46-40-14-58-6C46-90 60-50 72-8q-72 24-144 0z',
    purple,
    {
      depth: 10,
      outline: 6,
      on: shape('M-80-50q80 24 160 0v60h-160z', orange.base, 5),
    },
  ) +
  shape(box(-18, -38, 36, 34, 6), gold.base, 5);

/**
 * The hat is shrunk to 0.86 and its brim moved to y = 96 before it is tilted about (0, 100). With
 * the pivot that close to the brim, the hat leans without sliding off its place.
 */
export const witch: Person = {
  sex: 'female',
  skin: complexions.fair,
  hair: ['long', hairColours.ginger],
  pose: 'wave',
  top: { tone: black, neck: 'scoop' },
  jacket: { tone: purple, collar: orange },
  legs: { tone: black, isSkirt: true, length: 0.5 },
  shoes: purple,
  hasBoots: true,
  hat: worn(turn(-8, 0, 100, place(0, 96, 0.86, witchHat))),
};

/** A gentleman with a lantern for a head. */
export const pumpkinHead = (suit: Tone): Person => ({
  sex: 'male',
  skin: complexions.tan,
  hair: ['crop', hairColours.black],
  pose: 'proud',
  top: { tone: tones.white, neck: 'vee' },
  jacket: { tone: suit, collar: orange },
  legs: { tone: suit },
  shoes: black,
  hat: worn(place(0, 254, 0.96, pumpkin(1, 0))),
});

/**
 * Drawn in the car picture's own 640 by 400: it starts at the right edge, x = 640, and its tongues
 * reach left to x = 274. A change of that measure would have to be followed here.
 */
const flames = shape(
  'M640 300V236q-60-30-110-6 10-16-30-14-40 0-70 16 30-2 40 10-70-14-130 12 50-6 64 10-70 0-130 36z',
  gold.base,
  4,
);

/** In a picture of 640 by 400. */
export const hellCar = (paint: Tone, roof = '') =>
  vehicle({ body: 'muscle', paint, rim: gold, livery: flames, roof });

/** A wrapped box around the origin, about 230 across. */
export function gift(wrap: Tone, ribbon: Tone, sign = place(0, 0, 0.62, bat(-0.3))) {
  // Called with more than the part it crosses: on the box it runs from -30 to 110, past the bottom
  // at 100, and on the lid from -70 to 0, past both -62 and -14.
  const band = (y: number, height: number) => shape(box(-20, y, 40, height), ribbon.base, 5);
  // The bow comes before the lid and the knot after it, so the knot hides where the loops meet at
  // y = -62. The sign is shrunk once more by 0.72, which leaves the default bat at 0.62 * 0.72,
  // about 0.45 of its size.
  return turn(
    -6,
    0,
    0,
    solid(box(-84, -30, 168, 130, 12), wrap, {
      on: band(-30, 140) + patch(box(-84, -30, 168, 28), ink, 0.25),
    }),
    pair(0, solid('M0-62C20-124 86-122 74-82 66-60 30-58 0-62z', ribbon, { depth: 7, outline: 7 })),
    solid(box(-100, -62, 200, 48, 12), wrap, { depth: 8, on: band(-70, 70) }),
    shape(oval(0, -68, 18, 15), ribbon.light, 6),
    shape(oval(0, 46, 40), ribbon.light, 6),
    place(0, 48, 0.72, sign),
  );
}

/** Stands on y = 0, about 300 wide. */
export const cauldron = [
  pair(0, cord('M70-30l24 26', 18, black.base)),
  solid('M-118-180C-190-60-100-14 0-14S190-60 118-180z', black),
  solid(box(-140, -204, 280, 36, 18), black, { depth: 6 }),
  solid(
    'M-120-200q10-44 50-26 20-44 66-16 50-30 70 14 44-14 54 28-30 6-34 50-14 22-26-4-4-36-30-40z',
    green,
    { depth: 7, outline: 6 },
  ),
  times(5, (at) =>
    shape(oval(-60 + ((at * 53) % 130), -280 - at * 34, 20 - at * 2.5), green.light, 5),
  ),
].join('');

/** In a corner at the origin. */
export const cobweb = (size: number, colour: string) =>
  times(5, (at) => turn(at * 22.5, 0, 0, line(`M0 0h${size}`, 3, colour))) +
  times(12, (at) => {
    // The twelve threads form three rings of four: indices 0 to 3 lie at 0.3 of the size, 4 to 7
    // at 0.58 and 8 to 11 at 0.86.
    const reach = size * (0.3 + 0.28 * Math.floor(at / 4));
    // Runs from one spoke to the next, as 0.924 and 0.383 are the cosine and sine of 22.5 degrees,
    // the angle between spokes. The control point lies nearer to the corner than both ends, so the
    // thread sags inwards.
    const thread = `M${reach} 0Q${reach * 0.84} ${reach * 0.17} ${reach * 0.924} ${reach * 0.383}`;
    return turn((at % 4) * 22.5, 0, 0, line(thread, 3, colour));
  });

/** Around the origin, about 150 across. */
export const sweet = (tone: Tone) =>
  pair(0, shape('M30 0l44-28-8 28 8 28z', tone.light, 6)) +
  solid(oval(0, 0, 40, 34), tone, {
    depth: 7,
    outline: 6,
    on: line('M-26 30L0-34M4 36L28-28', 9, paper),
  });

/**
 * The half-opaque star goes first, so that the sparkle stays crisp on top of it.
 */
export const twinkle = (x: number, y: number, size: number) =>
  patch(star(x, y, size * 0.6, 4, 0.4), paper, 0.5) + sparkle(x, y, size);
