/*
 * Draws a standing person as SVG text from one `Person` description. `figure` asks separate
 * functions for the arms, lower body, upper body and head, then stacks their strings from back to
 * front. They agree on one set of coordinates and on the measures in `builds`, so a change to a
 * shoulder, neck or waist there moves limbs and clothes with it. Paired parts are drawn on the
 * right side, where x is positive, and mirrored for the left. Arms and legs, with their sleeves,
 * trousers and boots, are stretches of one bent outline.
 */
import {
  box,
  cord,
  flip,
  line,
  oval,
  pair,
  patch,
  place,
  shape,
  solid,
  turn,
  within,
} from './drawing.ts';
import { ink, paper, type Tone, tone, tones } from './palette.ts';

// A person stands on x = 0: the crown at y = 70, the chin at 232, the waist at 410, the soles at 780.

export const complexions = {
  fair: tone('#ffe3cc', '#f8cba8', '#e0a17e'),
  tan: tone('#f3c096', '#e2a472', '#c07e50'),
  brown: tone('#dc9c6c', '#c07c4c', '#9a5a36'),
  deep: tone('#ad724c', '#925a3a', '#70402c'),
};

export const hairColours = {
  black: tone('#6b5878', '#352a44', '#231b32'),
  brown: tone('#a86a44', '#6e3f2a', '#4c2a22'),
  blond: tone('#fff0b0', '#f5c55c', '#d2922e'),
  ginger: tone('#ffa060', '#dc5f2c', '#a63c20'),
  grey: tones.silver,
  pink: tones.pink,
};

export interface Person {
  sex: 'male' | 'female';
  skin: Tone;
  /**
   * The style picks the shapes in `hairstyles`. The colour also paints the beard, and its dark
   * shade the eyebrows.
   */
  hair: [style: keyof typeof hairstyles, colour: Tone];
  beard?: boolean;
  eyes?: Tone;
  mouth?: 'grin' | 'smile';
  /**
   * `arm` falls back to 'hip' when this is absent, while `bust` overrides it with 'easy'.
   */
  pose?: keyof typeof poses;
  /** Sleeves, like legs, are a part of the limb's length. `pattern` is painted on the cloth. */
  top: { tone: Tone; sleeves?: number; neck?: keyof typeof necklines; pattern?: string };
  /**
   * A jacket takes over the arms completely: its own `sleeves`, 0.94 by default, count and those
   * of `top` are ignored. `hem` is a height in the person's measure, 466 by default.
   */
  jacket?: { tone: Tone; sleeves?: number; hem?: number; collar?: Tone; pattern?: string };
  /**
   * For trousers `length` is a share of the leg, but for a skirt it sets the height of the hem and
   * the width there.
   */
  legs: { tone: Tone; length?: number; isSkirt?: boolean; pattern?: string };
  shoes: Tone;
  hasBoots?: boolean;
  /** Things from `wear.ts`. */
  hat?: string;
  /**
   * Scaled by 0.29 and placed so that x = 256 of this drawing falls on the middle of the face. A
   * hat is scaled by 0.47 and centred on the same x.
   */
  glasses?: string;
  /** Drawn behind the person, and over the clothes. */
  behind?: string;
  over?: string;
}

const mass = (path: string, colour: Tone, on = '', depth = 10) =>
  solid(path, colour, { outline: 6, depth, on });

type Joint = [x: number, y: number, radius: number];
/**
 * Runs from shoulder or hip to wrist or ankle, so 0 is the root and 1 the tip in `stretch`. The
 * radius is blended along the way just like x and y.
 */
type Limb = [Joint, Joint, Joint];

/** The outline of a stretch of an arm or a leg, which bends softly at its middle joint. */
function stretch([root, middle, tip]: Limb, from: number, to: number, ease = 0) {
  // A weighted quadratic curve that passes through the middle joint at t = 0.5. The factor 0.4
  // must stay 2 / 5, where 5 is the factor in `weight`. For radii 24, 21 and 15 the bend is 21.6,
  // and (0.25 * 39 + 1.25 * 21.6) / 1.75 gives 21 again.
  const at = (t: number, axis: 0 | 1 | 2) => {
    const weight = 5 * t * (1 - t);
    const bend = middle[axis] + (middle[axis] - (root[axis] + tip[axis]) / 2) * 0.4;
    // The divisor equals 1 + 3t - 3t², which falls to zero near t = 1.26. Callers may run past the
    // tip, as the trouser cuff does with 1.2, but must stay below that.
    return (
      ((1 - t) ** 2 * root[axis] + weight * bend + t ** 2 * tip[axis]) /
      ((1 - t) ** 2 + weight + t ** 2)
    );
  };
  const edge = (side: number) =>
    Array.from({ length: 25 }, (_, step) => {
      const t = from + ((to - from) * step) / 24;
      // The direction comes from a point slightly further on, so the last step of a whole limb
      // looks just beyond the tip.
      const angle = Math.atan2(at(t + 0.01, 1) - at(t, 1), at(t + 0.01, 0) - at(t, 0));
      // Steps sideways from the centre line, to one edge for 1 and to the other for -1. `ease`
      // widens cloth beyond the skin it covers: 3 for a sleeve, 4 for its cuff.
      const reach = side * (at(t, 2) + ease);
      return `${(at(t, 0) - reach * Math.sin(angle)).toFixed(1)} ${(at(t, 1) + reach * Math.cos(angle)).toFixed(1)}`;
    });
  const [left, right] = [edge(1), edge(-1).reverse()];
  // The second edge is reversed so the outline runs down one side and back up the other. From the
  // root the gap is closed by an arc whose radius of 1 is too small, which SVG enlarges to a half
  // circle, giving a round shoulder or hip. Any other start gets a straight cut.
  return `M${left.join(' ')} ${right.join(' ')}${from ? '' : `A1 1 0 0 0 ${left[0]}`}z`;
}

/**
 * `shoulder`, `waist` and `neck` are distances from the middle line. `girth` scales the radii of
 * arms, knees and ankles, and more gently the hands and feet: 0.4 + 0.78 * 0.6 = 0.868 for the
 * female build.
 */
const builds = {
  male: {
    torso: 'M-24 250l-48 20q-12 8-8 36l18 104-3 46q65 16 130 0l-3-46 18-104q4-28-8-36l-48-20z',
    hips: 'M-64 440h128l4 56L0 520l-68-24z',
    face: 'M-64 130c0-84 128-84 128 0v42c0 26-30 60-60 60s-68-30-68-60z',
    shoulder: 74,
    waist: 62,
    girth: 1,
    neck: 22,
  },
  female: {
    torso:
      'M-18 252l-38 18q-10 8-6 30c-6 30 4 46 10 60q12 30 6 52l-6 16q52 14 104 0l-6-16q-6-22 6-52c6-14 16-30 10-60q4-22-6-30l-38-18z',
    hips: 'M-48 412h96q22 40 20 84L0 516l-68-20q-2-44 20-84z',
    face: 'M-63 130c0-84 126-84 126 0v30c0 36-36 68-59 68s-67-30-67-68z',
    shoulder: 57,
    waist: 48,
    girth: 0.78,
    neck: 16,
  },
};

/** Elbow, wrist and the hand's turn, for the left and the right arm; x counts from the shoulder. */
const hanging = [26, 392, 28, 478, 4] as const;
const akimbo = [72, 378, 10, 432, 62] as const;
/**
 * The wrist at 290 is above the elbow at 372. Palms are drawn with the fingers down, so a turn of
 * 196 degrees points them up.
 */
const waving = [56, 372, 86, 290, 196] as const;
/**
 * The first arm is the mirrored one, on the left of the picture.
 */
const poses = {
  easy: [hanging, hanging],
  hip: [hanging, akimbo],
  proud: [akimbo, akimbo],
  wave: [waving, akimbo],
} as const;

/**
 * Each piece starts at -28, 256 and must end at 28, 256, because the relative path of the throat
 * goes on from there. The vee, for instance, drops to 0, 312 and comes back by 28, -56.
 */
const necklines = { round: 'q0 28 28 28t28-28', vee: 'L0 312l28-56', scoop: 'c-22 66 78 66 56 0' };

/**
 * `back` is drawn behind the whole body and may be missing. `front` serves twice, as the hair
 * itself and, moved down by 9, as its shadow on the face. `strands` are light strokes on top.
 */
const hairstyles = {
  quiff: {
    front:
      'M-64 160c-14-30-14-60-2-76-6-30 30-54 66-50 26 2 44-2 58-10 10 14 10 30 2 44 18 16 16 60 4 92l-10-8-6-44c-30 10-70 8-94-2l-8 46z',
    strands: 'M-44 82q20-28 64-26M-14 88q26-4 48-22',
  },
  crop: {
    front: 'M-64 158c-14-60-4-104 64-104s78 44 64 104l-9-6-5-42q-50-14-100 0l-5 42z',
    strands: 'M-42 84q18-16 44-16',
  },
  curls: {
    front:
      'M-64 158c-18-12-22-34-10-46-12-24 4-46 24-44 4-26 36-32 52-18 20-16 50-4 52 18 24 2 32 28 20 46 10 14 4 34-10 44l-10-42q-14 6-26-4-14 10-28 0-14 10-28 0-12 10-26 4z',
    strands: 'M-52 92q2-12 16-12M-22 72q8-10 20-4M20 72q12-4 18 8',
  },
  swept: {
    front:
      'M-64 166C-92 100-60 44 0 46c60-4 90 50 64 118l-8-12-8-44C30 130-6 138-34 132l12-14q-18 10-32 12z',
    strands: 'M-52 104q16-32 56-38M-10 110q28-10 42-32',
  },
  long: {
    back: 'M0 50c-70 0-88 60-86 120 2 50-24 70-14 110-14 40 20 70 60 64h80c40 6 74-24 60-64 10-40-16-60-14-110C88 110 70 50 0 50z',
    front: 'M-68 184C-88 100-56 48 4 50c60 0 84 60 64 134-8-30-20-60-44-82-20 28-60 32-80 50z',
    strands: 'M-54 116q18-36 58-46M42 84q16 16 20 38',
  },
  bob: {
    back: 'M0 50c-70 0-90 60-90 130q0 50 34 56H56q34-6 34-56C90 110 70 50 0 50z',
    front: 'M-68 190C-90 100-60 50 0 50s90 50 68 140l-14-66q-14 2-26-2l-6-16-6 16q-36 4-70 2z',
    strands: 'M-52 100q14-28 44-32M20 70q18 6 28 22',
  },
  ponytail: {
    back: 'M20 60c20-50 96-36 96 36 0 60-16 90 10 150-50-6-72-60-60-130z',
    front: 'M-65 164C-82 100-56 52 0 52s82 48 65 112C56 140 40 118-14 100q-36 20-51 64z',
    strands: 'M-54 108q8-22 28-32M4 74q32 8 46 34',
  },
  afro: {
    back: 'M0 26q34-12 52 14 36 0 42 36 28 18 14 52 16 34-14 54-4 36-44 34H-50q-40 2-44-34-30-20-14-54-14-34 14-52 6-36 42-36 18-26 52-14z',
    front: 'M-64 150c-8-60 20-82 64-82s72 22 64 82C52 116 30 102 0 102s-52 14-64 48z',
    strands: 'M-84 104q0-16 14-20M-48 60q8-14 24-10M30 50q14 0 20 12',
  },
} satisfies Record<string, { back?: string; front: string; strands: string }>;

/**
 * Ears come first so the face overlaps them, then the features, which sit 3 to the right, and the
 * hair over both. With a hat the hair is cut off above y = 96, so none sticks out over the crown.
 */
function head({
  sex,
  skin,
  hair: [style, hair],
  beard,
  eyes = tones.brown,
  mouth = 'grin',
  hat,
  glasses,
}: Person) {
  const isWoman = sex === 'female';
  const white = 'M-41 158c2-18 26-22 30 2-6 9-24 9-30-2z';
  // Drawn for the left eye and mirrored for the right. The mirrored call gets the opposite `gaze`:
  // -25 + 1.2 = -23.8 on one side, and -26.2 becoming 26.2 on the other, so both irises move
  // right.
  const eye = (gaze: number) =>
    patch(white, '#fff') +
    within(
      white,
      patch(oval(-25 + gaze, 156, 10), eyes.dark),
      patch(oval(-25 + gaze, 156, 5.5), ink),
      patch(oval(-25 + gaze * 2.6, 152, 3), '#fff'),
    ) +
    line(isWoman ? 'M-47 151l6 5c4-16 26-19 30 3' : 'M-41 157c3-17 26-20 30 2', isWoman ? 5 : 4) +
    line(isWoman ? 'M-43 135q14-10 29-3' : 'M-43 136q14-9 30-3', isWoman ? 4.5 : 8, hair.dark);
  const lips = isWoman ? '#c22c4a' : ink;
  const grin = 'M-21 194q22 6 44-2c-4 26-38 28-44 2z';
  return [
    pair(
      0,
      shape(oval(-65, 166, 11, 16), skin.base, 5),
      isWoman ? cord(oval(-66, 192, 9, 12), 3.5, tones.gold.base, 2) : '',
    ),
    mass(
      builds[sex].face,
      skin,
      place(0, 9, 1, patch(hairstyles[style].front, skin.dark)) +
        (beard
          ? shape('M-70 150l14 4q6 34 24 36 36-18 70 0 14-4 18-36l14-4v100H-70z', hair.base, 3)
          : ''),
      7,
    ),
    place(
      3,
      0,
      1,
      eye(1.2),
      flip(0, eye(-1.2)),
      beard ? '' : pair(0, patch(oval(-38, 182, 11, 6), tones.red.base, isWoman ? 0.28 : 0.12)),
      line(isWoman ? 'M5 172q5 8-5 9' : 'M4 162q12 18-6 19', 4, skin.dark),
      mouth === 'grin'
        ? patch(grin, '#8f2238') +
            within(grin, patch(box(-24, 188, 50, 16), '#fff')) +
            line(grin, 3.5, lips)
        : isWoman
          ? patch('M-17 197q10-4 17-1 8-4 19-2c-6 20-28 20-36 3z', lips) +
            line('M-18 197q18 9 38-3', 2.5)
          : line('M-16 200q20 10 38-6', 4.5, beard ? paper : ink),
      glasses ? place(-74, 80, 0.29, glasses) : '',
    ),
    within(
      hat ? box(-120, 96, 240, 300) : box(-120, 0, 240, 400),
      mass(hairstyles[style].front, hair, '', 7),
      line(hairstyles[style].strands, 5, hair.light),
    ),
    hat ? place(-120, -50, 0.47, hat) : '',
  ].join('');
}

/**
 * Returns the limb and the hand separately, because `figure` puts the torso and `over` between
 * them.
 */
function arm({ sex, skin, top, jacket, pose = 'hip' }: Person, side: 0 | 1) {
  const { shoulder, girth } = builds[sex];
  const [elbowX, elbowY, wristX, wristY, angle] = poses[pose][side];
  const limb: Limb = [
    [shoulder, 296, 24 * girth],
    [shoulder + elbowX, elbowY, 21 * girth],
    [shoulder + wristX, wristY, 15 * girth],
  ];
  // An explicit 0 survives `??` and leaves the arm bare. Above 0.8 a cuff is added over the last
  // 0.05, so 0.94 gets one from 0.89 and 0.7 gets none.
  const sleeves = jacket ? (jacket.sleeves ?? 0.94) : (top.sleeves ?? 0.3);
  const cloth = jacket ?? top;
  const palm =
    pose === 'wave' && side === 0
      ? mass(
          'M-14-4l-6 14-14 12c-6 8 2 14 8 10l8-6-2 28c0 8 10 8 11 0l2 6c1 7 10 7 11 0l1-3c2 7 11 6 11-2l1-5c4 6 11 3 10-4L22 14l-8-18z',
          skin,
          line('M-8 52l1-16M4 56V38M16 50l-1-14', 3),
          3,
        )
      : mass(
          'M-14-4l-10 24c-2 10 6 14 11 8-2 26 30 28 33 2q2-16-6-34z',
          skin,
          line('M-12 26l2-10M1 46V34M11 43V32', 3),
          3,
        );
  return [
    mass(stretch(limb, 0, 1), skin, '', 6) +
      (sleeves ? mass(stretch(limb, 0, sleeves, 3), cloth.tone, cloth.pattern, 8) : '') +
      (sleeves > 0.8
        ? shape(stretch(limb, sleeves - 0.05, sleeves, 4), (jacket?.collar ?? cloth.tone).light, 4)
        : ''),
    place(shoulder + wristX, wristY, 0.4 + girth * 0.6, turn(angle, 0, 0, palm)),
  ].map((part) => (side ? part : flip(0, part)));
}

function lowerBody({ sex, skin, legs, shoes, hasBoots }: Person) {
  const { hips, girth } = builds[sex];
  const { length = 0.97, isSkirt, pattern } = legs;
  // `spread` moves knee and ankle outwards. The calls use 3 on the left and 11 or 8 on the right,
  // which keeps the stance from being symmetrical.
  const leg = (spread: number) => {
    const ankle = 30 + spread * 2;
    const limb: Limb = [
      [33, 480, 32],
      [35 + spread, 600, 27 * girth],
      [ankle, 738, 18 * girth],
    ];
    // The sole is at y = 780 and the placing below scales about that height. At 0.868 the offset
    // is 102.96, and 102.96 + 0.868 * 780 is 780 again, so smaller feet still touch the ground.
    const shoe = 'M-19 730h36c4 16 34 16 38 40v10h-78q-2-26 4-50z';
    // Trousers cover the top of the shoe, and a boot's shaft, from 0.7 of the leg down, covers the
    // trousers. The cuff line is a band running far past the ankle, clipped by the cloth so that
    // just its upper edge shows.
    return [
      mass(stretch(limb, 0, 1), skin, '', 7),
      place(
        ankle,
        780 * (1 - (0.4 + girth * 0.6)),
        0.4 + girth * 0.6,
        mass(
          shoe,
          shoes,
          shape(box(-30, 767, 96, 20), hasBoots ? tones.black.dark : paper, 4) +
            line('M12 748l8-6M22 755l7-7', 3.5, hasBoots ? shoes.light : ink),
          5,
        ),
      ),
      isSkirt
        ? ''
        : mass(
            stretch(limb, 0, length, 3),
            legs.tone,
            (pattern ?? '') + line(stretch(limb, length - 0.06, 1.2, 9), 3, legs.tone.dark),
          ),
      hasBoots ? mass(stretch(limb, 0.7, 1, 5), shoes, '', 6) : '',
    ].join('');
  };
  // Used by the skirt: a `length` of 0.5 puts the hem at 610 and its corners at 76 + 12 = 88 from
  // the middle.
  const hem = 470 + length * 280;
  const skirt = `M-47 408h94Q76 450 ${76 + length * 24} ${hem}Q0 ${hem + 26} ${-76 - length * 24} ${hem}Q-76 450-47 408z`;
  // The hips are filled without an outline to join both trouser legs, and their outline is drawn
  // just between y = 400 and 494, so no seam crosses the thighs.
  return (
    flip(0, leg(3)) +
    leg(sex === 'male' ? 11 : 8) +
    (isSkirt
      ? mass(
          skirt,
          legs.tone,
          (pattern ?? '') +
            line(`M-26 450L-44 ${hem + 10}M22 460L36 ${hem + 10}`, 4, legs.tone.dark),
          14,
        )
      : patch(hips, legs.tone.base) +
        within(box(-90, 400, 180, 94), line(hips, 6)) +
        line('M0 460v56', 4) +
        pair(0, line('M-60 486q22-4 26-26', 3.5, legs.tone.dark)))
  );
}

function upperBody({ sex, skin, top, jacket }: Person) {
  const { torso, neck } = builds[sex];
  const throat = `M${-neck} 210v38l${neck - 28} 8${necklines[top.neck ?? 'round']}l${neck - 28}-8v-38z`;
  // The throat is skin painted over the top, which is how the neckline appears. Its upper end at y
  // = 210 is hidden later by the chin.
  return (
    mass(torso, top.tone, top.pattern, 12) +
    patch(throat, skin.base) +
    within(throat, patch(oval(4, 222, 40, 28), skin.dark)) +
    line(throat, 5) +
    (jacket ? coat(sex, jacket) : '')
  );
}

function coat(
  sex: Person['sex'],
  { tone, collar = tone, hem = 466, pattern = '' }: NonNullable<Person['jacket']>,
) {
  const { shoulder, waist, neck } = builds[sex];
  // The front edge stays right of the middle line, so the top shows between the two panels. Below
  // 400 the side flares by 0.16 for each unit: a male jacket with hem 466 ends at 67 + 10.56 =
  // 77.56.
  const panel = `M${neck + 2} 246L${shoulder} 268q12 8 9 38L${waist + 5} 400L${waist + 5 + (hem - 400) * 0.16} ${hem}L${neck + 4} ${hem + 6}Q${neck - 8} 360 ${neck + 2} 246z`;
  // The pattern is mirrored along with the panel. The pocket line stays at least 30 above the hem,
  // at 374 when the hem is 404.
  return pair(
    0,
    mass(panel, tone, pattern + line(`M${waist - 22} ${Math.min(hem - 30, 424)}l18-4`, 4), 8),
    mass(`M${neck + 1} 242l30 22-4 24-10 2 8 12L${neck - 3} 356z`, collar, '', 2),
  );
}

/** The whole person, in the measure above. */
export function figure(person: Person) {
  const [style, colour] = person.hair;
  const hairstyle: { back?: string; front: string } = hairstyles[style];
  const [left, right] = [arm(person, 0), arm(person, 1)];
  // Back hair and head are drawn far apart in the stack but share this turn about the chin, so
  // they stay aligned. The default covers styles without `back`.
  const tilted = (part = '') => turn(person.sex === 'male' ? -3 : 4, 0, 230, part);
  // From back to front. `join` turns a missing `behind` or `over` into nothing.
  return [
    person.behind,
    tilted(hairstyle.back && mass(hairstyle.back, colour)),
    lowerBody(person),
    left[0],
    right[0],
    upperBody(person),
    person.over,
    left[1],
    right[1],
    tilted(head(person)),
  ].join('');
}

/** Head and shoulders, filling a picture of 512. */
export const bust = (person: Person) => place(256, 20, 1.36, figure({ ...person, pose: 'easy' }));
