/*
 * Describes people as data and draws each of them three times: a standing picture, a tall one and
 * a bust. The helpers at the top return SVG fragments for patterns and accessories, and the people
 * table puts these into the pattern, over and behind slots of a person. Fragments use the figure's
 * own coordinates, where x 0 is the middle of the body and y grows downwards. The table is
 * evaluated at load, so each helper has to be defined above it. The shop looks up some of the
 * finished pictures by file name.
 */
import {
  box,
  cord,
  family,
  groundShadow,
  line,
  oval,
  pair,
  patch,
  picture,
  place,
  shape,
  solid,
  star,
  turn,
} from '../../../art/parts/drawing.ts';
import {
  bust,
  complexions,
  figure,
  hairColours as hair,
  type Person,
} from '../../../art/parts/figure.ts';
import { emblem } from '../../../art/parts/glyph.ts';
import { ink, paper, type Tone, tones } from '../../../art/parts/palette.ts';
import {
  cap,
  cowboyHat,
  crown,
  fedora,
  guitar,
  peakedCap,
  sunglasses,
  wing,
} from '../../../art/parts/wear.ts';

const { fair, tan, brown, deep } = complexions;
/**
 * The name brown already belongs to a complexion here, so the brown tone is written tones.brown
 * throughout, and hair.brown is a third, separate colour.
 */
const { white, black, red, blue, gold, teal, green, orange, pink, purple, sand, silver } = tones;

/**
 * Calls draw at 104 points, 8 to a row in 13 rows, with odd rows shifted by 22, half the spacing,
 * so that the marks don't line up in columns. Index 9 is row 1, column 1: x is 44 - 160 + 22 = -94
 * and y is 280 + 38 = 318. The rows run from y 280 to 736, which lets one pattern serve both a
 * jacket and a long skirt.
 */
const scattered = (draw: (x: number, y: number) => string) =>
  Array.from({ length: 104 }, (_, index) => {
    const row = Math.floor(index / 8);
    return draw((index % 8) * 44 - 160 + (row % 2) * 22, 280 + row * 38);
  }).join('');
/**
 * The paper dot follows its star in the same string, so it is painted on top as the flower's
 * centre.
 */
const flowers = scattered(
  (x, y) => patch(star(x, y, 13, 6, 0.6), gold.base) + patch(oval(x, y, 4), paper),
);
const sequins = scattered((x, y) => patch(star(x, y, 8, 4, 0.35), gold.light));
/**
 * Six lines, 27 apart, from y 300 to 435, each running from x -170 to 170. The control point lies
 * 14 below the ends, and a quadratic curve reaches half of that, so a line sags by 7 in the
 * middle, as cloth does round a chest.
 */
const stripes = (colour: string) =>
  [0, 1, 2, 3, 4, 5]
    .map((row) => line(`M-170 ${300 + row * 27}q170 14 340 0`, 10, colour))
    .join('');
/**
 * The knot narrows from 18 to 12 wide, and the blade widens to 30 before its point at y 400. The
 * collar is painted second so that it covers the top of the knot. One path describes one collar
 * point, and pair supplies both sides.
 */
const tie = (tone: Tone) =>
  shape('M-9 282h18l-3 16 9 84-15 18-15-18 9-84z', tone.base, 4) +
  pair(0, shape('M0 282l-22-26-8 12 12 28z', paper, 4));
/**
 * Takes the strap's top edge and half its width, since the figure is centred on 0. With y 410 and
 * half 51, the strap spans -51 to 51 and 410 to 426. The buckle spans 407 to 429, standing out by
 * 3 above and below.
 */
const belt = (y: number, half: number, tone: Tone) =>
  shape(box(-half, y, 2 * half, 16, 4), tone.base, 5) +
  shape(box(-13, y - 3, 26, 22, 5), gold.base, 4);
/**
 * The cord's lowest point is 258 + 76 / 2 = 296. The star centred at 304 with a radius of 12
 * reaches up past it, so it seems to hang there; moving one means moving the other.
 */
const necklace =
  cord('M-22 258q22 76 44 0', 4, gold.base, 2) + shape(star(0, 304, 12, 2, 0.8), gold.base, 3);
/**
 * Only the side can be chosen; the height stays at 326, on the chest.
 */
const badge = (x: number) => shape(star(x, 326, 17), gold.base, 3.5);

/**
 * Keys become file names, so renaming one changes three pictures and can empty a place in the
 * shop, which asks for the boss, the racer, the tourist and several busts. As the key type is
 * plain string, the compiler doesn't catch a mistyped name. Strings joined in over are painted
 * from left to right: the cowboy's neckerchief comes last and lies above his belt and badge. The
 * racer's chequers are two rows of 26 squares: index 0 puts ink at y 312 and paper at 325, and
 * index 1 swaps them.
 */
const people: Record<string, Person> = {
  male_1: {
    sex: 'male',
    skin: tan,
    hair: ['quiff', hair.brown],
    top: { tone: red, pattern: emblem('palm-tree', 0, 350, 76, paper) },
    legs: { tone: blue },
    shoes: white,
  },
  male_2: {
    sex: 'male',
    skin: deep,
    hair: ['crop', hair.black],
    beard: true,
    pose: 'easy',
    top: { tone: white },
    jacket: { tone: green, collar: gold, hem: 448 },
    legs: { tone: black },
    shoes: red,
  },
  male_3: {
    sex: 'male',
    skin: fair,
    hair: ['swept', hair.blond],
    eyes: blue,
    mouth: 'smile',
    pose: 'proud',
    top: { tone: white, sleeves: 0.7, pattern: stripes(blue.dark) },
    legs: { tone: sand },
    shoes: tones.brown,
  },
  male_4: {
    sex: 'male',
    skin: brown,
    hair: ['curls', hair.black],
    pose: 'wave',
    top: { tone: gold, neck: 'vee', pattern: patch(box(-90, 330, 180, 30), teal.base) },
    legs: { tone: teal, length: 0.48 },
    shoes: white,
  },
  female_1: {
    sex: 'female',
    skin: tan,
    hair: ['long', hair.brown],
    top: { tone: white, neck: 'scoop' },
    jacket: { tone: blue, hem: 404, sleeves: 0.7 },
    legs: { tone: black },
    shoes: white,
  },
  female_2: {
    sex: 'female',
    skin: deep,
    hair: ['afro', hair.black],
    pose: 'proud',
    top: { tone: gold, sleeves: 0, neck: 'scoop' },
    legs: { tone: blue },
    shoes: red,
    over: necklace,
  },
  female_3: {
    sex: 'female',
    skin: fair,
    hair: ['ponytail', hair.blond],
    eyes: blue,
    pose: 'wave',
    top: { tone: pink, pattern: emblem('heart', 0, 338, 50, paper) },
    legs: { tone: blue, length: 0.2 },
    shoes: white,
  },
  female_4: {
    sex: 'female',
    skin: fair,
    hair: ['bob', hair.ginger],
    eyes: green,
    mouth: 'smile',
    top: { tone: teal, neck: 'vee', sleeves: 0.2 },
    legs: {
      tone: teal,
      isSkirt: true,
      length: 0.36,
      pattern: scattered((x, y) => patch(oval(x, y, 5), paper)),
    },
    shoes: tones.brown,
    hasBoots: true,
    over: belt(410, 51, tones.brown),
  },

  boss: {
    sex: 'male',
    skin: tan,
    hair: ['crop', hair.black],
    beard: true,
    hat: fedora(white, red),
    top: { tone: black },
    jacket: { tone: white, hem: 486 },
    legs: { tone: white },
    shoes: tones.brown,
    over: tie(red),
  },
  tourist: {
    sex: 'male',
    skin: fair,
    hair: ['quiff', hair.ginger],
    pose: 'wave',
    glasses: sunglasses(gold, purple),
    top: { tone: white, neck: 'vee' },
    jacket: { tone: teal, sleeves: 0.34, pattern: flowers },
    legs: { tone: orange, length: 0.45 },
    shoes: white,
    over: necklace,
  },
  cowboy: {
    sex: 'male',
    skin: brown,
    hair: ['swept', hair.brown],
    mouth: 'smile',
    pose: 'proud',
    hat: cowboyHat(tones.brown),
    top: { tone: sand },
    jacket: { tone: tones.brown, collar: sand, hem: 436 },
    legs: { tone: blue },
    shoes: tones.brown,
    hasBoots: true,
    over:
      belt(446, 66, black) +
      badge(56) +
      solid('M-30 250q30 18 60 0l4 14L0 314l-34-50z', red, { outline: 5, depth: 6 }),
  },
  captain: {
    sex: 'male',
    skin: fair,
    hair: ['crop', hair.grey],
    beard: true,
    eyes: blue,
    pose: 'easy',
    hat: peakedCap(white, 'anchor'),
    top: { tone: white },
    jacket: { tone: blue, collar: gold, hem: 484 },
    legs: { tone: white },
    shoes: black,
    over:
      tie(black) +
      pair(
        0,
        shape(box(52, 262, 44, 13, 6), gold.base, 4),
        ...[372, 400].map((y) => shape(oval(36, y, 6), gold.base, 3)),
      ),
  },
  rapper: {
    sex: 'male',
    skin: deep,
    hair: ['crop', hair.black],
    hat: cap(red, black, 'crown'),
    top: { tone: black },
    jacket: { tone: gold, collar: white, hem: 452, pattern: stripes(gold.dark) },
    legs: { tone: purple },
    shoes: gold,
    over:
      cord('M-26 258q26 150 52 0', 7, gold.base, 3) +
      shape(oval(0, 350, 22), gold.base, 5) +
      patch(star(0, 350, 15), paper),
  },
  diva: {
    sex: 'female',
    skin: brown,
    hair: ['long', hair.black],
    mouth: 'smile',
    top: { tone: red, sleeves: 0, neck: 'scoop' },
    legs: { tone: red, isSkirt: true, length: 0.9, pattern: sequins },
    shoes: gold,
    over: necklace + belt(410, 51, gold),
  },
  rocker: {
    sex: 'female',
    skin: fair,
    hair: ['bob', hair.pink],
    eyes: purple,
    top: { tone: purple, pattern: emblem('lightning-bolt', 0, 344, 56, gold.base) },
    jacket: { tone: black, collar: silver, hem: 408 },
    legs: { tone: red, isSkirt: true, length: 0.2 },
    shoes: black,
    hasBoots: true,
    behind: turn(-32, 0, 400, place(-230, 110, 0.9, guitar(teal))),
  },
  racer: {
    sex: 'female',
    skin: tan,
    hair: ['ponytail', hair.ginger],
    eyes: green,
    pose: 'proud',
    top: {
      tone: orange,
      sleeves: 0.94,
      pattern:
        Array.from(
          { length: 26 },
          (_, index) =>
            patch(box(index * 13 - 169, 312 + (index % 2) * 13, 13, 13), ink) +
            patch(box(index * 13 - 169, 325 - (index % 2) * 13, 13, 13), paper),
        ).join('') + line('M0 280v150', 4),
    },
    legs: { tone: orange, pattern: line('M54 490l4 250', 9, paper) },
    shoes: white,
    hasBoots: true,
    over: belt(416, 54, black),
  },
  queen: {
    sex: 'female',
    skin: deep,
    hair: ['long', hair.black],
    hat: place(51, 20, 0.8, crown()),
    pose: 'wave',
    top: { tone: purple, neck: 'scoop', sleeves: 0.2 },
    legs: {
      tone: purple,
      isSkirt: true,
      length: 0.95,
      pattern: sequins + shape('M0 420L-44 770h88z', gold.light, 4),
    },
    shoes: gold,
    over: necklace + belt(410, 51, gold),
    behind: solid('M-60 270h120q60 220 96 470-156 36-312 0 36-250 96-470z', red, {
      outline: 6,
      on: shape('M-170 706q170 36 340 0v70h-340z', paper, 5),
    }),
  },
  angel: {
    sex: 'female',
    skin: fair,
    hair: ['long', hair.blond],
    eyes: blue,
    mouth: 'smile',
    pose: 'easy',
    top: { tone: white, sleeves: 0, neck: 'vee' },
    legs: { tone: white, isSkirt: true, length: 0.5 },
    shoes: gold,
    hasBoots: true,
    over: belt(410, 51, gold),
    behind:
      pair(0, place(-250, 90, 0.92, wing(tones.ice))) + cord(oval(12, 26, 50, 12), 8, gold.base, 4),
  },
};

/**
 * Each figure is shifted to half the picture's width, 210 of 420 or 327 of 654, because its own
 * middle is 0. The shadow at y 692 matches a figure height of about 781, as 20 + 0.86 * 781 is
 * roughly 692; a new scale needs a new shadow. At 1.62 the same height lands near 1285, just
 * inside 1308. Busts are drawn from a copy with an empty behind, which leaves out the guitar, the
 * cloak and the wings without changing the shared entry. No person's key should end in _tall or
 * _bust, or two names could collide.
 */
export default {
  ...family('*.webp', people, (person) =>
    picture(420, 720, groundShadow(210, 692, 130), place(210, 20, 0.86, figure(person))),
  ),
  // For the creation of a character, which shows a figure as high as the screen.
  ...family('*_tall.webp', people, (person) =>
    picture(654, 1308, place(327, 20, 1.62, figure(person))),
  ),
  ...family('*_bust.webp', people, (person) => picture(512, 512, bust({ ...person, behind: '' }))),
};
