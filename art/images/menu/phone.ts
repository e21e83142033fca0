import {
  box,
  cord,
  line,
  oval,
  pair,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  star,
  turn,
  within,
} from '../../parts/drawing.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, paper, type Tone, tones } from '../../parts/palette.ts';
import { coin } from '../../parts/treasure.ts';
import { vehicle } from '../../parts/vehicle.ts';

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

const body = (path: string, tone: Tone, on = '') =>
  solid(path, tone, { depth: 9, outline: 10, on });

const person = (x: number, y: number, scale: number, shirt: Tone, hair = brown) =>
  place(
    x,
    y,
    scale,
    body('M-56 84q0-66 56-66t56 66z', shirt),
    body(oval(0, -22, 40), sand, patch('M-44-24q30-4 52-24 10 20 36 24v-50h-88z', hair.dark)),
  );

const wheels = (y: number, ...places: number[]) =>
  places
    .map((x) => shape(oval(x, y, 22), black.base, 10) + patch(oval(x, y, 9), silver.base))
    .join('');

const carFront = [
  pair(0, shape(box(48, 40, 34, 42, 10), black.base, 10)),
  body('M-74-6l18-56q4-12 18-12h76q14 0 18 12l18 56z', gold),
  shape('M-50-14l11-38h78l11 38z', ice.base, 7),
  body(box(-96, -12, 192, 72, 24), gold),
  pair(0, shape(oval(62, 20, 15), paper, 7)),
  shape(box(-28, 14, 56, 22, 8), black.base, 7),
].join('');

/** Around the middle of a square of 224. */
const icons = {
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

/** Dots that are largest in two opposite corners and vanish away from them. */
function halftone(width: number, height: number, colour: string, opacity: number, scale = 1) {
  const dots: string[] = [];
  const [across, down] = [width / scale, height / scale];
  for (let row = 0; row <= Math.ceil(down / 9.9); row++) {
    for (let column = 0; column <= Math.ceil(across / 18.7); column++) {
      const [x, y] = [18.7 * column + (row % 2) * 9.35, 9.9 * row];
      const radius = 6.6 - 0.052 * Math.min(Math.hypot(x, y), Math.hypot(across - x, down - y));
      if (radius > 0) dots.push(oval(x, y, radius));
    }
  }
  return place(0, 0, scale, patch(dots.join(''), colour, opacity));
}

const skyline = (ground: number, heights: number[], colour: string) =>
  patch(heights.map((height, at) => box(32 + at * 82, ground - height, 83, 700)).join(''), colour);

const screen = box(32, 24, 816, 1392, 56);

export default {
  ...Object.fromEntries(
    Object.entries(icons).map(([name, parts]) => [
      `menu_tile_icon_${name}.webp`,
      picture(224, 224, place(112, 112, 1, ...parts)),
    ]),
  ),
  'phone_bg.webp': picture(
    880,
    1440,
    shape(
      box(4, 260, 30, 130, 8) + box(4, 420, 30, 130, 8) + box(846, 330, 30, 190, 8),
      gold.dark,
      6,
    ),
    shape(box(14, 4, 852, 1432, 76), gold.base),
    shape(box(25, 16, 830, 1408, 64), ink, 4),
    `<linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${night.dark}"/><stop offset=".45" stop-color="${night.base}"/><stop offset=".85" stop-color="${purple.dark}"/></linearGradient>`,
    within(
      screen,
      patch(screen, 'url(#dusk)'),
      patch(oval(600, 880, 190), pink.base, 0.14),
      ...[
        [120, 460],
        [420, 300],
        [740, 520],
        [250, 700],
        [560, 610],
      ].map(([x = 0, y = 0]) => sparkle(x, y, 12, night.light)),
      skyline(1100, [150, 260, 190, 330, 220, 120, 280, 180, 240, 140], '#2c2c78'),
      skyline(1180, [190, 90, 160, 110, 200, 140, 80, 170, 100, 210], night.dark),
      patch('M32 24h420L32 760z', '#fff', 0.04),
    ),
    shape(oval(440, 62, 13), black.dark, 6),
  ),
  'menu_tile_overlay.webp': picture(
    160,
    160,
    patch('M0 0h160v30L0 110z', '#fff', 0.16),
    patch(box(0, 148, 160, 12), ink, 0.2),
    halftone(160, 160, '#fff', 0.12, 0.6),
  ),
  'bg_menu_level_card.webp': picture(
    736,
    144,
    patch('M330 0h130l-90 144H240zM490 0h40l-90 144h-40z', purple.base, 0.45),
    halftone(736, 144, purple.light, 0.22, 1.2),
    sparkle(420, 36, 18),
    sparkle(456, 66, 10),
  ),
  'skip_tutorial_surface.webp': picture(
    736,
    144,
    patch(`M0 0h126l${-0.73 * 144} 144H0zM689 0h47v144H${689 - 0.67 * 144}z`, '#fff', 0.04),
    halftone(736, 144, ink, 0.05),
  ),
  'wallet_panel_print.webp': picture(
    572,
    660,
    ...[
      [70, 50],
      [500, 60],
      [400, 170],
      [530, 230],
      [180, 10],
    ].map(([x = 0, y = 0]) => line(oval(x, y, 44), 8, '#fff') + patch(star(x, y, 26), '#fff')),
  ),
  'menu_transition_vehicle.webp': picture(
    320,
    320,
    solid(box(10, 10, 300, 300, 40), red, { outline: 10 }),
    line('M50 84h90M80 54h110', 12, red.light),
    place(14, 70, 0.46, vehicle({ body: 'coupe', paint: gold })),
    sparkle(256, 70, 28),
  ),
};
