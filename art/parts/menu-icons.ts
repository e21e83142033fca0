/*
 * Composes small pictures out of shared drawing helpers and leaves them as lists of markup
 * strings, which a caller still has to join. The local helpers give repeated parts one look, and
 * the finished lists sit in a record keyed by menu entry, with two more exported by themselves. A
 * list is painted in its order, so whatever should lie in front has to come later. All of it is
 * computed once while the module loads.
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
import { emblem } from './glyph.ts';
import { paper, type Tone, tones } from './palette.ts';
import { coin } from './treasure.ts';

const {
  gold,
  red,
  night,
  green,
  orange,
  purple,
  brown,
  silver,
  black,
  white,
  teal,
  pink,
  sand,
  ice,
} = tones;

/**
 * Fixes the depth at 9 and the outline at 10, so parts that go through here share one weight. `on`
 * is passed to `solid` as what is painted on the shape. The columns of `organization` need a depth
 * of 4 and therefore call `solid` directly.
 */
const body = (path: string, tone: Tone, on = '') =>
  solid(path, tone, { depth: 9, outline: 10, on });

/**
 * The head's lowest point, -22 + 40 = 18, meets the top of the shoulders, which rise by 66 from y
 * = 84 to 18; being painted second, the head covers the join. Of `hair` just the dark shade is
 * used, as a patch on the head.
 */
const person = (x: number, y: number, scale: number, shirt: Tone, hair = brown) =>
  place(
    x,
    y,
    scale,
    body('M-56 84q0-66 56-66t56 66z', shirt),
    body(oval(0, -22, 40), sand, patch('M-44-24q30-4 52-24 10 20 36 24v-50h-88z', hair.dark)),
  );

/**
 * The first argument is the height the wheels share, the others are the x of one wheel each:
 * `wheels(56, -56, 58)` gives two, at (-56, 56) and (58, 56).
 */
const wheels = (y: number, ...places: number[]) =>
  places
    .map((x) => shape(oval(x, y, 22), black.base, 10) + patch(oval(x, y, 9), silver.base))
    .join('');

/**
 * Joined into one string, because `car_theft` repaints the car by replacing gold's three colour
 * values in the finished markup. No shade of red equals one of gold, so a replaced value is not
 * replaced again. A further gold part added here would turn red there as well.
 */
const carFront = [
  pair(0, shape(box(48, 40, 34, 42, 10), black.base, 10)),
  body('M-74-6l18-56q4-12 18-12h76q14 0 18 12l18 56z', gold),
  shape('M-50-14l11-38h78l11 38z', ice.base, 7),
  body(box(-96, -12, 192, 72, 24), gold),
  pair(0, shape(oval(62, 20, 15), paper, 7)),
  shape(box(-28, 14, 56, 22, 8), black.base, 7),
].join('');

/** What the phone and the actions menu lead to, each around the middle of a square of 224. */
export const menuIcons = {
  free_daily_rewards: [
    turn(
      -7,
      0,
      0,
      body(box(-72, -12, 144, 104, 12), purple),
      pair(0, body('M0-42C-14-96-70-104-68-68-66-46-30-40 0-42z', white)),
      body(box(-86, -44, 172, 46, 12), purple),
      shape(box(-17, -46, 34, 138, 6), paper),
    ),
    sparkle(88, -80, 22, '#fff'),
  ],
  shop: [
    turn(
      -6,
      0,
      0,
      body('M-66-42H66l14 134H-80z', red, patch(star(0, 38, 40), paper)),
      cord('M-32-18v-38a32 32 0 0 1 64 0v38', 10, paper),
    ),
    coin(68, 66, 36, 10),
  ],
  velno_pass: [
    turn(
      -16,
      0,
      0,
      body('M-94-58H94v36a22 22 0 0 0 0 44v36H-94v-36a22 22 0 0 0 0-44z', night),
      shape('M-42 30l-8-56 28 20L0-38l22 32 28-20-8 56z', gold.base, 7),
    ),
    sparkle(-70, -76, 24, '#fff'),
  ],
  vehicles: [carFront],
  contacts: [
    shape(box(56, -62, 36, 40, 8), red.base),
    shape(box(56, -14, 36, 40, 8), green.base),
    body(box(-76, -92, 148, 184, 18), gold),
    person(2, -6, 0.72, night),
    ...[-54, 0, 54].map((y) => cord(`M-90 ${y}h24`, 8, paper, 5)),
  ],
  messages: [
    body('M8-10h64q26 0 26 26v32q0 20-16 25l4 25-30-24H8q-26 0-26-26V16q0-26 26-26z', green),
    body('M-66-84H34q32 0 32 32v50q0 32-32 32h-60l-42 34 4-34q-34 0-34-32v-50q0-32 32-32z', white),
    ...[-56, -17, 22].map((x) => patch(oval(x, -28, 12), night.base)),
  ],
  inventory: [
    cord('M-26-66v-8q0-18 26-18t26 18v8', 10, brown.base),
    pair(0, body(box(56, 6, 38, 72, 14), brown)),
    body('M-70 72v-92q0-52 70-52t70 52v92q0 22-22 22h-96q-22 0-22-22z', orange),
    body(box(-46, 22, 92, 54, 12), sand),
    line('M-68-16q68 26 136 0', 8),
    shape(box(-13, -16, 26, 30, 6), gold.base, 7),
  ],
  navigator: [
    body(
      'M-80-14l54-16 54 16 54-16 16 106-66 16-64-16-66 16z',
      green,
      line('M-90 62q50-44 90-16t96-10', 16, paper),
    ),
    body('M0 46Q-52-14-52-46a52 52 0 0 1 104 0Q52-14 0 46z', red),
    shape(oval(0, -46, 19), paper),
  ],
  family: [
    person(-42, -22, 0.95, green),
    person(44, -16, 0.9, pink, orange),
    person(0, 42, 0.64, gold),
  ],
  organization: [
    body(box(-78, -30, 156, 100), night),
    ...[-72, -15, 42].map((x) => solid(box(x, -30, 30, 100), white, { depth: 4 })),
    body('M-96-30 0-94l96 64z', gold),
    body(box(-94, 64, 188, 28, 6), white),
  ],
  trucker_orders: [
    body(box(-100, -66, 124, 116, 10), white, patch(box(-100, -20, 124, 22), orange.base)),
    body('M24-36h42l34 44v46H24z', orange),
    shape('M42-18h17L78 8H42z', ice.base, 6),
    wheels(56, -56, 58),
  ],
  car_theft: [
    place(
      -8,
      -24,
      0.88,
      carFront
        .replaceAll(gold.base, red.base)
        .replaceAll(gold.dark, red.dark)
        .replaceAll(gold.light, red.light),
    ),
    turn(
      -20,
      0,
      56,
      body('M34 44H-66l-14 14 14 14 14-8 12 10 12-10 12 10h50z', gold),
      body(oval(54, 58, 36), gold),
      shape(oval(62, 58, 11), night.base, 7),
    ),
  ],
  players_list: [
    body(box(-80, -92, 160, 184, 18), white),
    ...[red, green, gold].map(
      (tone, row) =>
        shape(oval(-40, row * 52 - 54, 16), tone.base, 7) +
        line(`M-4 ${row * 52 - 54}h50`, 14, night.base),
    ),
  ],
  promo: [
    body(star(0, 0, 100, 12, 0.82), pink),
    emblem('percent', 0, 0, 112, paper),
    line('M-30 30 30-30', 14, paper),
    sparkle(84, -82, 22, '#fff'),
  ],
  support: [
    cord('M-70 0v-14a70 70 0 0 1 140 0V0', 16, paper),
    cord('M70 36q0 44-56 44', 8, paper),
    pair(0, body(box(48, -22, 48, 78, 20), teal)),
    body(box(-24, 62, 52, 34, 17), gold),
  ],
  settings: [
    body(
      `M${Array.from({ length: 32 }, (_, corner) => {
        const angle = ((corner - 0.5) * Math.PI) / 16;
        const reach = corner % 4 < 2 ? 98 : 72;
        return `${(reach * Math.sin(angle)).toFixed(1)} ${(reach * Math.cos(angle)).toFixed(1)}`;
      }).join(' ')}z`,
      silver,
    ),
    shape(oval(0, 0, 42), gold.base),
    shape(oval(0, 0, 20), night.dark),
  ],
};

/**
 * The limbs come first so that the shirt hides their upper ends: the legs start at y = 40 and the
 * shirt reaches down to 44. The sparkle stays outside the turn and so does not lean with the
 * figure.
 */
export const dancer = [
  turn(
    -8,
    0,
    40,
    cord('M-16 40l-22 24 6 30M16 40l34 14 14 34', 22, tones.blue.base, 9),
    cord('M-26-14l-40 4-16-34M26-14l34-24 10-44', 18, sand.base, 9),
    body('M-34-18q0-12 14-12h40q14 0 14 12l-4 62h-60z', purple, patch(star(0, 6, 18), gold.base)),
    body(oval(0, -60, 32), sand, patch('M-36-62q26-2 42-18 8 16 30 18v-40h-72z', brown.dark)),
  ),
  sparkle(-80, 40, 20),
];

/**
 * The stroke of the mark ends at y = -14 and its dot, of radius 14 around 22, begins at 8, so the
 * two stay apart.
 */
export const complaint = [
  body('M-58-88H58q36 0 36 36v70q0 36-36 36H4l-54 42 4-42h-12q-36 0-36-36v-70q0-36 36-36z', red),
  line('M0-58v44', 24, paper),
  patch(oval(0, 22, 14), paper),
];
