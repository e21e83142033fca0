/*
 * Draws a side view as markup for one moment: `coast` and `woods` take a light, the distance gone
 * and a time, and join their layers from back to front. Depth comes from giving each layer a
 * fraction of `x`, small for the far hills and whole for the road, through `row`, which repeats a
 * drawing without an end in sight. No state is kept and nothing is truly random: `chance` derives
 * the variations from indices, so the same arguments give the same picture.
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
  turn,
} from './drawing.ts';
import { ink, tone, tones } from './palette.ts';

// A wide view from the side, in layers that pass at their own speeds. `x` is how far one has gone.

export const stage = { width: 1920, height: 864 };

export interface Light {
  /** From the top to the horizon. */
  sky: [string, string, string];
  far: string;
  near: string;
  /**
   * Also colours the roofs of `mansion`.
   */
  ground: string;
  /**
   * Also colours the glints on the water in `coast`.
   */
  orb: string;
  /**
   * Decides more than brightness: it brings out the stars, lights the lamps and the pumpkins by
   * the road, and strips the trees of their crowns.
   */
  isDark: boolean;
}

export const lights = {
  day: {
    sky: ['#3f8ef0', '#8fd3ff', '#fff1c2'],
    far: '#8db8e8',
    near: '#5f86d1',
    ground: '#5fc25a',
    orb: '#fff1c2',
    isDark: false,
  },
  autumn: {
    sky: ['#4aa8d8', '#b5e2dc', '#ffdf9e'],
    far: '#d9a58a',
    near: '#c27a4a',
    ground: '#b9913c',
    orb: '#fffaf0',
    isDark: false,
  },
  dusk: {
    sky: ['#1b2560', '#a3488f', '#ffb35c'],
    far: '#7a4090',
    near: '#3a2f74',
    ground: '#27407f',
    orb: '#ffd96b',
    isDark: true,
  },
  night: {
    sky: ['#0b1236', '#1d3170', '#4568b8'],
    far: '#27407f',
    near: '#1b2a5c',
    ground: '#16224d',
    orb: '#fff1c2',
    isDark: true,
  },
  haunted: {
    sky: ['#120a30', '#46207c', '#c2508a'],
    far: '#4a2480',
    near: '#2b1656',
    ground: '#1d1040',
    orb: '#ffdf8a',
    isDark: true,
  },
} satisfies Record<string, Light>;

/** The same for the same seed, from 0 to 1. */
export const chance = (seed: number) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;

/**
 * Indices run from 0 to count - 1; a count of 0 gives an empty string.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * At 0 the group is left out altogether instead of being drawn invisibly.
 */
export const faded = (opacity: number, ...parts: string[]) =>
  opacity > 0 ? `<g opacity="${opacity}">${parts.join('')}</g>` : '';

/** An endless row; each thing is drawn around x = 0. */
export function row(x: number, gap: number, y: number, draw: (index: number) => string) {
  // Starts at least 300 left of the picture, so that wide things slide out of view before they
  // vanish. Indices belong to the world and not to the screen, so a thing keeps its index, and
  // with it its looks, while it moves. With x = 1000 and gap = 420, `first` is floor(700 / 420) =
  // 1, drawn at 420 - 1000 = -580. Near the origin indices are negative, and `draw` has to cope
  // with that.
  const first = Math.floor((x - 300) / gap);
  // The extra one makes up for the first standing further left than 300. A gap of 420 gives 2520 /
  // 420 + 1 = 7 things, in the example above from -580 to 1940; the next would stand at 2360, more
  // than 300 past the right edge.
  return times(Math.ceil((stage.width + 600) / gap) + 1, (count) =>
    place((first + count) * gap - x, y, 1, draw(first + count)),
  );
}

/**
 * Three translucent ovals of 1, 0.78 and 0.56 of the radius lie on each other, so the colour adds
 * up towards the middle.
 */
export const glow = (x: number, y: number, radius: number, colour: string, strength = 0.1) =>
  times(3, (ring) => patch(oval(x, y, radius * (1 - ring * 0.22)), colour, strength));

const cloud = (colour: string) =>
  patch(
    'M-150 0a36 36 0 0 1 40-44 62 62 0 0 1 116-26 48 48 0 0 1 80 24 34 34 0 0 1 54 46z',
    colour,
    0.8,
  );

export function sky(light: Light, orb: [x: number, y: number, radius: number], time = 0) {
  // Dividing by 2 puts the three colours at offsets 0, 0.5 and 1, so it fits exactly the three
  // entries that the type of `sky` demands.
  const stops = light.sky.map((colour, at) => `<stop offset="${at / 2}" stop-color="${colour}"/>`);
  // Places depend on the index alone, with different seeds for x, y and size so that they do not
  // vary together. `time` changes just the size, which stays between 5 and 13.
  const stars = times(46, (index) =>
    sparkle(
      chance(index + 1) * stage.width,
      chance(index + 70) * 330,
      5 + 8 * chance(index + 9) * (0.6 + 0.4 * Math.sin(time * 3 + index)),
    ),
  );
  const [x, y, radius] = orb;
  return [
    `<linearGradient id="sky" x2="0" y2=".72">${stops.join('')}</linearGradient>`,
    patch(box(0, 0, stage.width, stage.height), 'url(#sky)'),
    light.isDark ? stars : '',
    row(time * 14 + 200, 560, 0, (index) =>
      place(
        0,
        130 + chance(index + 3) * 170,
        0.6 + chance(index) * 0.6,
        cloud(light.isDark ? light.far : '#fff'),
      ),
    ),
    glow(x, y, radius * 1.9, light.orb),
    patch(oval(x, y, radius), light.orb),
  ].join('');
}

/**
 * Each hump is 760 wide but they stand 380 apart, so one peaks where its neighbour has run down to
 * y and no gap opens.
 */
export const hills = (x: number, y: number, height: number, colour: string) =>
  row(x, 380, y, (index) => {
    // Ranges from 0.55 to 1.15 of `height`. With `y` in the seed, ranges at different heights do
    // not run in step.
    const top = height * (0.55 + chance(index + y) * 0.6);
    return patch(`M-380 400V0C-200 0-130 ${-top} 0 ${-top}S200 0 380 0V400z`, colour);
  });

function skyline(light: Light, x: number, y: number) {
  const far = row(x * 0.12, 96, y, (index) =>
    patch(box(-50, -130 - chance(index + 40) * 190, 90, 400), light.far),
  );
  const near = row(x * 0.25, 150, y, (index) => {
    // Gives 3 to 9 floors of 32 each. With 5 floors the top lies at -5 * 32 - 24 = -184, and there
    // are 20 panes in rows of four.
    const floors = 3 + Math.floor(chance(index + 5) * 7);
    const top = -floors * 32 - 24;
    const windows = times(floors * 4, (pane) => {
      // Seeded by tower and pane and not by time, so windows do not flicker as the view moves. A
      // tower has at most 36 panes, so steps of 37 keep its seeds apart from those of the next.
      const isLit = chance(index * 37 + pane) > 0.45;
      const colour = light.isDark ? tones.gold.base : tones.ice.light;
      const frame = box(-48 + (pane % 4) * 25, top + 18 + Math.floor(pane / 4) * 32, 14, 18, 2);
      return patch(frame, isLit ? colour : light.far, 0.9);
    });
    // Reserved for towers of 8 or 9 floors, and painted before the tower, which covers its foot.
    const mast =
      floors > 7
        ? shape(box(-26, top - 20, 52, 24), light.near, 4) + line(`M0 ${top - 20}v-44`, 4)
        : '';
    return (
      mast +
      shape(box(-62, top, 124, -top + 10, 5), light.near, 4) +
      patch(box(46, top + 2, 14, -top), ink, 0.25) +
      windows
    );
  });
  return far + near;
}

/**
 * Just the crown sways: it turns about its own root at the trunk's top, (36, -380), while trunk
 * and nuts stay still. The nuts come last, to lie over the roots of the fronds.
 */
export function palm(light: Light, sway: number) {
  const leaves = light.isDark ? tones.teal : tones.green;
  const frond = solid('M0 0C40-62 130-56 176 22 120-8 60-6 0 0z', leaves, { depth: 7, outline: 6 });
  return [
    solid('M-20 0C-8-120 0-260 22-380h26C34-260 26-120 22 0z', tones.brown, {
      depth: 8,
      outline: 6,
      on: times(8, (ring) => line(`M-30 ${-40 - ring * 42}l100 10`, 4, tones.brown.dark)),
    }),
    place(
      36,
      -380,
      1,
      turn(sway, 0, 0, pair(0, ...[-52, -14, 26].map((angle) => turn(angle, 0, 0, frond)))),
    ),
    ...[22, 50].map((nut) => shape(oval(nut, -368, 14), tones.bronze.dark, 5)),
  ].join('');
}

export const lamp = (light: Light) =>
  (light.isDark ? glow(0, -272, 84, tones.gold.base, 0.12) : '') +
  cord('M0 0v-240', 8, tones.black.light, 4) +
  shape('M-14-244l-10-50h48l-10 50z', light.isDark ? tones.gold.light : tones.ice.light, 5) +
  shape('M-30-294L0-320l30 26z', tones.black.base, 5);

const road = (light: Light, x: number) =>
  shape(box(-20, 690, stage.width + 40, 200), light.isDark ? '#262c52' : tones.steel.dark, 6) +
  patch(box(0, 693, stage.width, 16), ink, 0.25) +
  row(x, 280, 790, () => patch(box(0, 0, 130, 12, 6), tones.gold.base));

/** The city across its bay, from the promenade. Wheels and feet stand at about y = 770. */
export function coast(
  light: Light,
  x: number,
  time = 0,
  orb: Parameters<typeof sky>[1] = [1320, 250, 130],
) {
  const pavement = light.isDark ? tones.steel.base : tones.sand.base;
  // Palms and lamps alternate by `index % 2`, which also works left of the origin, where -1 % 2 is
  // -1 and still counts as odd.
  return [
    sky(light, orb, time),
    hills(x * 0.05, 500, 250, light.far),
    skyline(light, x, 520),
    shape(box(-20, 520, stage.width + 40, 160), light.isDark ? '#24479a' : tones.ice.dark, 4),
    row(x * 0.4, 44, 534, (index) => {
      // Swings between 6 and 54 with time; the index shifts the phase, so neighbouring glints do
      // not stretch together.
      const length = 30 + 24 * Math.sin(time * 2.5 + index);
      return patch(box(-length / 2, chance(index) * 100, length + 10, 5, 2), light.orb, 0.55);
    }),
    row(x, 90, 0, () => cord('M0 600v56', 6, tones.silver.base, 3)),
    cord(`M-20 600H${stage.width + 20}`, 7, tones.silver.base, 3),
    shape(box(-20, 650, stage.width + 40, 40), pavement, 5),
    row(x - 130, 420, 672, (index) =>
      index % 2 ? lamp(light) : palm(light, 3 * Math.sin(time * 2 + index)),
    ),
    road(light, x),
  ].join('');
}

/** Stands on y = 0, about 260 wide. Its face is lit from 0 to 1. */
export function pumpkin(lit = 1, halo = lit) {
  const face =
    'M-74-112l30-44 26 48zM74-112l-30-44-26 48zM-10-88l10-20 10 20zM-88-84q30 20 50 18l10 14 14-12h28l14 12 10-14q20 2 50-18-14 54-54 60l-10-14-14 16h-20l-14-16-10 14q-40-6-54-60z';
  const lobe = (x: number, rx: number) =>
    solid(oval(x, -100, rx, 100), tones.orange, { depth: 10, outline: 6 });
  // The middle lobe follows the side ones and overlaps them. The dark face is drawn in any case
  // and the bright one faded in over it, so `lit` blends between them, while `halo` sets the glow
  // separately.
  return [
    glow(0, -100, 230, tones.orange.base, 0.09 * halo),
    solid('M-16-190q-4-40 22-58l26 16q-20 14-16 42z', tones.olive, { depth: 5, outline: 6 }),
    lobe(-66, 68),
    lobe(66, 68),
    lobe(0, 76),
    shape(face, '#4a1c20', 5),
    faded(lit, shape(face, '#ffe97a', 5)),
  ].join('');
}

/**
 * The wing is turned inside the pair, so one angle serves both sides; `flap` = 1 turns it by 34,
 * and a negative value turns it the other way.
 */
export const bat = (flap: number) =>
  pair(
    0,
    turn(
      flap * 34,
      0,
      0,
      patch('M0-6C20-30 52-32 76-12 62-12 56-4 54 6 44-4 34 0 30 12 20 4 10 6 0 14z', ink),
    ),
  ) +
  patch('M-12-26l7 10h10l7-10c6 30-2 46-12 46s-18-16-12-46z', ink) +
  pair(0, patch(oval(5, -7, 2.5), tones.gold.base));

export const ghost = () =>
  solid(
    'M-70 0v-100a70 70 0 0 1 140 0V0q-18 22-35 0-18 22-35 0-18 22-35 0-18 22-35 0z',
    tones.white,
    { outline: 6 },
  ) +
  pair(0, patch(oval(24, -104, 10, 16), ink)) +
  patch(oval(0, -64, 12, 15), ink);

function tree(light: Light, index: number) {
  const bark = light.isDark ? tone('#5a3a8c', '#2f1b5c', '#1d1040') : tones.brown;
  const trunk = solid(
    'M-36 0q22-70 16-170-60-30-84-110 40 54 88 66 4-70-16-140 44 56 50 128 50-20 72-84-2 90-68 132Q18-70 40 0z',
    bark,
    { depth: 8, outline: 6 },
  );
  if (light.isDark) return trunk;
  const crown =
    'M-120-230a62 62 0 0 1-14-112 76 76 0 0 1 110-70 72 72 0 0 1 122 42 72 72 0 0 1 22 136q-120 44-240 4z';
  // Indices can be negative. Without `Math.abs`, -1 % 3 would be -1, find no entry and end at the
  // gold fallback.
  return (
    trunk +
    solid(crown, [tones.orange, tones.gold, tones.red][Math.abs(index) % 3] ?? tones.gold, {
      depth: 20,
      outline: 6,
    })
  );
}

const grave = (index: number) =>
  turn(
    chance(index) * 16 - 8,
    0,
    0,
    solid('M-34 6v-62a34 34 0 0 1 68 0V6z', tones.steel, { depth: 7, outline: 5 }),
    line('M0-66v40M-13-53h26', 6, tones.steel.dark),
  );

/** Stands on y = 0. */
export function mansion(light: Light, time: number) {
  // The walls reach 40 below y = 0, so that no gap shows above uneven ground. There is one window
  // for each full 75 of height, so 200 gives 2 and 270 gives 3; they flicker out of step because x
  // and floor are part of the sine.
  const wing = (x: number, width: number, height: number, roof: number) =>
    shape(box(x - width / 2, -height, width, height + 40), light.near, 6) +
    shape(
      `M${x - width / 2 - 18} ${-height}Q${x - 14} ${-height - roof * 0.4} ${x} ${-height - roof}Q${x + 14} ${-height - roof * 0.4} ${x + width / 2 + 18} ${-height}z`,
      light.ground,
      6,
    ) +
    times(Math.floor(height / 75), (floor) =>
      shape(
        `M${x - 15} ${-height + 62 + floor * 70}v-26a15 15 0 0 1 30 0v26z`,
        Math.sin(time * 4 + x + floor * 2) > -0.7 ? tones.gold.base : tones.orange.dark,
        4,
      ),
    );
  // The middle wing comes last and covers the inner edges of the side ones.
  return pair(0, wing(180, 84, 200, 130), wing(96, 110, 150, 70)) + wing(0, 116, 270, 150);
}

/** A country road in the pumpkins' season; `behind` stands on its hills. */
export function woods(
  light: Light,
  x: number,
  time: number,
  orb: Parameters<typeof sky>[1],
  behind = '',
) {
  return [
    sky(light, orb, time),
    hills(x * 0.06, 540, 210, light.far),
    behind,
    hills(x * 0.18, 610, 110, light.near),
    row(x * 0.45, 330, 630, (index) => place(0, 0, 0.42 + chance(index) * 0.2, tree(light, index))),
    shape(box(-20, 626, stage.width + 40, 80), light.ground, 5),
    row(x - 110, 240, 676, (index) => {
      // The second remainder brings negative indices into 0 to 6: -1 gives (-1 + 7) % 7 = 6. Among
      // seven neighbours, kind 0 is a tree, the odd kinds 1, 3 and 5 are pumpkins and 2, 4 and 6
      // are graves.
      const kind = ((index % 7) + 7) % 7;
      if (kind === 0) return tree(light, index);
      return kind % 2 ? place(0, 0, 0.36, pumpkin(light.isDark ? 1 : 0)) : grave(index);
    }),
    road(light, x),
  ].join('');
}
