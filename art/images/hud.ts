/*
 * Draws the pictures of the HUD as SVG strings and exports them under the names of their image
 * files. Most drawings are constants laid out around the origin, which `icon` moves to the middle
 * of a canvas of twice the given size. Parts are listed from back to front, so a later part covers
 * an earlier one and reordering them changes the picture. The shield and the pass are drawn once
 * and used in two pictures each.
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
  sparkle,
  star,
  turn,
  within,
} from '../parts/drawing.ts';
import { emblem } from '../parts/glyph.ts';
import { ink, paper, tones } from '../parts/palette.ts';
import { cashBundle, coin } from '../parts/treasure.ts';

const { gold, red, night, green, orange, purple, brown, silver, blue, black, white, teal } = tones;
/**
 * Spread into the options where a part also needs `on`, and passed as it stands elsewhere, so a
 * change here reaches the main body of several icons.
 */
const bold = { depth: 12, outline: 10 };

/** Drawn at twice the size at which it is shown. */
const icon = (width: number, height: number, ...parts: string[]) =>
  picture(2 * width, 2 * height, place(width, height, 1, ...parts));

/**
 * The bow comes before the lid, whose top at -44 hides the bow's foot at -42. The shade on the box
 * runs from -14 to 22, and the lid covers it down to 4, so only a strip of 18 shows as the lid's
 * shadow.
 */
const gift = turn(
  -7,
  0,
  0,
  solid(box(-76, -14, 152, 112, 12), red, {
    ...bold,
    on: patch(box(-76, -14, 152, 36), ink, 0.25),
  }),
  pair(0, solid('M0-42C-14-96-70-104-68-68-66-46-30-40 0-42z', gold, { depth: 6, outline: 10 })),
  solid(box(-90, -44, 180, 48, 12), red, { depth: 6, outline: 10 }),
  solid(box(-19, -48, 38, 146, 6), gold, { depth: 5 }),
);

/**
 * Both arcs of radius 22 bend inwards and cut the notches at the top and bottom edges. The sparkle
 * is added after the turn, so it stays upright while the ticket tilts.
 */
const pass =
  turn(
    -10,
    0,
    0,
    solid(
      'M-58-96h36a22 22 0 0 0 44 0h36a14 14 0 0 1 14 14V86a14 14 0 0 1-14 14H22a22 22 0 0 0-44 0h-36a14 14 0 0 1-14-14V-82a14 14 0 0 1 14-14z',
      purple,
      {
        ...bold,
        on:
          line(box(-52, -58, 104, 120, 10), 5, gold.base) +
          patch('M-80 20L80-90v40L-80 60z', paper, 0.14),
      },
    ),
    solid(star(0, 4, 50), gold, { depth: 6 }),
  ) + sparkle(78, -84, 24);

/**
 * A list rather than one string, so it has to be spread into `icon`. The awning's hem is five
 * scallops of 39.2, which is 196 from 98 to -98; the last arc names its end point outright, so the
 * hem closes exactly.
 */
const shop = [
  solid(box(-78, -20, 156, 116, 10), tones.sand, {
    ...bold,
    on: patch(box(-80, -20, 160, 40), ink, 0.25),
  }),
  shape(box(-58, 26, 46, 70, 6), teal.base, 7),
  shape(box(4, 26, 56, 42, 6), tones.ice.base, 7),
  solid(
    'M-72-84H72l26 66v6a19.6 19.6 0 0 1-39.200 0 19.6 19.6 0 0 1-39.200 0 19.6 19.6 0 0 1-39.200 0 19.6 19.6 0 0 1-39.200 0A19.6 19.6 0 0 1-98-12v-6z',
    red,
    {
      depth: 5,
      outline: 10,
      on: pair(0, patch('M-43-90h29l-6 72v40h-39v-40z', paper)),
    },
  ),
  coin(66, 70, 38, 10),
];

/**
 * The flap repeats the shoulder curve of the body, so the two paths have to change together. The
 * handle is drawn first and its ends at -70 vanish behind the body, which begins at -74.
 */
const backpack = turn(
  6,
  0,
  0,
  cord('M-26-70v-8a26 20 0 0 1 52 0v8', 10, brown.dark),
  pair(0, solid(box(-94, 14, 40, 70, 14), brown, { depth: 6, outline: 10 })),
  solid(
    'M-72-14a60 60 0 0 1 60-60h24a60 60 0 0 1 60 60v92a22 22 0 0 1-22 22H-50a22 22 0 0 1-22-22z',
    orange,
    bold,
  ),
  solid(box(-46, 34, 92, 50, 12), orange, { depth: 5, outline: 7 }),
  line('M-44 52h88', 5),
  solid(
    'M-72-14a60 60 0 0 1 60-60h24a60 60 0 0 1 60 60c0 20-14 28-32 28H-40c-18 0-32-8-32-28z',
    brown,
    { depth: 7, outline: 10 },
  ),
  pair(0, solid(box(-46, -4, 24, 30, 6), gold, { depth: 2, outline: 7 })),
);

/**
 * Serves as the clip, the backdrop and the outline of the display, which keeps the three aligned.
 */
const screen = box(-58, -100, 116, 196, 14);
/**
 * The bands of the sunset overlap downwards, each covering the lower part of the one before. The
 * three app tiles start at -46, -13 and 20 and are 26 wide, so they end at 46 and sit centred.
 */
const phone = turn(
  8,
  0,
  0,
  solid(box(-74, -120, 148, 244, 28), silver, { depth: 6, outline: 10 }),
  within(
    screen,
    patch(screen, purple.dark),
    patch(box(-60, -40, 120, 140), tones.pink.dark),
    patch(box(-60, 0, 120, 100), orange.base),
    patch(oval(8, 30, 36), gold.light),
    patch(box(-60, 44, 120, 60), night.dark),
    emblem('palm-tree', -18, 4, 96, night.dark),
    ...[green, blue, gold].map(({ base }, index) =>
      patch(box(-46 + 33 * index, 60, 26, 26, 7), base),
    ),
    patch('M-60-20L60-100v36L-60 16z', paper, 0.16),
  ),
  line(screen, 7),
  patch(box(-22, -102, 44, 16, 8), ink),
);

/**
 * The shift of 14 balances the stem: its tip moves from -102 to -88, while the body's lowest point
 * at the centre line moves from 80 to 94.
 */
const pumpkin = place(
  0,
  14,
  1,
  solid('M-14-58c0-20 4-34 16-44l24 12c-10 8-12 18-10 32z', green, { depth: 4, outline: 10 }),
  solid('M0-58C50-84 96-48 96 8c0 58-48 86-96 72C-48 94-96 66-96 8c0-56 46-92 96-66z', orange, {
    ...bold,
    on: pair(0, line('M-22-62C-62-30-62 50-26 82', 6, orange.dark)),
  }),
  pair(0, shape('M-58-22l42 24-36 12z', gold.light, 7)),
  shape('M-58 30l22 8 10-8 12 12L0 32l14 10 12-12 10 8 22-8C46 74-46 74-58 30z', gold.light, 7),
);

/**
 * Rows 0 and 1 get a tick and row 2 an empty box, which starts at y - 7 so that its height of 14
 * is centred on the row's line.
 */
const clipboard = turn(
  -8,
  0,
  0,
  solid(box(-58, -68, 116, 146, 16), blue, { depth: 6, outline: 10 }),
  shape(box(-42, -50, 84, 110, 6), paper, 5),
  ...[-20, 10, 40].map(
    (y, row) =>
      line(`M2 ${y}h26`, 8, silver.dark) +
      (row < 2
        ? line(`M-30 ${y}l8 8 12-16`, 8, green.dark)
        : line(box(-28, y - 7, 14, 14, 3), 5, silver.dark)),
  ),
  solid(box(-28, -82, 56, 34, 10), gold, { depth: 3 }),
);

/**
 * The logo lays a copy at 0.74 over the full shield: the half width of 70 shrinks to 51.8 and
 * leaves a gold rim about 18 wide.
 */
const shield = 'M0-80c22 14 46 19 70 19C74 8 50 54 0 82-50 54-74 8-70-61c24 0 48-5 70-19z';

/** A point of the speedometer's dial; 0 degrees is its top. */
const onDial = (degrees: number, radius: number) => {
  // Math.sin and Math.cos take radians.
  const angle = (degrees * Math.PI) / 180;
  // Sine gives x and the negated cosine gives y, because y grows downwards in SVG. At 80 degrees
  // and radius 226 the result is 222.6 -39.2, right of the centre and slightly above it.
  return `${(radius * Math.sin(angle)).toFixed(1)} ${(-radius * Math.cos(angle)).toFixed(1)}`;
};
/**
 * The flags 0 and 1 ask for the shorter arc, clockwise, so `from` must be the smaller angle and
 * the span must stay below 180 degrees. The longest span used is 120.
 */
const dialArc = (from: number, to: number, colour: string) =>
  line(`M${onDial(from, 226)}A226 226 0 0 1 ${onDial(to, 226)}`, 14, colour);
/**
 * The scale runs from -120 to 120 degrees, and its three coloured arcs meet at 0 and 80.
 */
const dial = [
  patch(oval(0, 0, 256), ink, 0.86),
  patch(oval(0, 0, 150), night.base, 0.4),
  line(oval(0, 0, 254), 14),
  line(oval(0, 0, 250), 5, night.light),
  dialArc(-120, 0, tones.ice.base),
  dialArc(0, 80, gold.base),
  dialArc(80, 120, red.base),
  ...Array.from({ length: 25 }, (_, mark) => {
    // Mark 0 falls at -120, mark 12 at 0 and mark 24 at 120, the same ends as the arcs have.
    const degrees = mark * 10 - 120;
    // Every fourth mark starts further in, at 176 instead of 192. All end at 204, clear of the
    // coloured band around 226.
    const path = `M${onDial(degrees, mark % 4 ? 192 : 176)}L${onDial(degrees, 204)}`;
    return mark % 4 ? line(path, 4, silver.dark) : line(path, 7, paper);
  }),
];

/**
 * The stripes run from y + 80 up to y - 4, past both edges of a plank 76 high, so no gap is left
 * at the edges. They are 54 wide and repeat every 110.
 */
const plank = (y: number) =>
  solid(box(-190, y, 380, 76, 12), white, {
    depth: 6,
    on: [-220, -110, 0, 110]
      .map((x) => patch(`M${x} ${y + 80}l56-84h54l-56 84z`, orange.base))
      .join(''),
  });
/**
 * The planks follow the posts in order to cross in front of them. They span -92 to -16 and 14 to
 * 90, which leaves 30 between them.
 */
const barrier = [
  groundShadow(0, 172, 220),
  pair(
    0,
    solid('M-144-110h36v260h26v24h-88v-24h26z', tones.steel, { depth: 5 }),
    solid(oval(-126, -140, 32), gold, { depth: 6 }),
  ),
  plank(-92),
  plank(14),
  sparkle(190, -160, 26),
  sparkle(-196, -130, 16),
];

/**
 * The keys are output paths. The barrier skips `icon` and is placed at 240, 200, the middle of its
 * canvas of 480 by 400.
 */
export default {
  'hud/ic_hud_menu_gift.webp': icon(122, 128, gift, sparkle(90, -80, 22)),
  'hud/ic_hud_menu_velno_pass.webp': icon(120, 132, pass),
  'velno_pass/velno_pass_hud_icon.webp': icon(105, 115, pass),
  'hud/ic_hud_menu_shop.webp': icon(119, 128, ...shop),
  'hud/ic_hud_menu_inventory.webp': icon(115, 131, backpack),
  'hud/ic_hud_menu_phone.webp': icon(138, 155, phone),
  'hud/ic_hud_menu_phone_bell.webp': icon(
    51,
    53,
    shape(oval(0, 0, 46), red.base),
    turn(-14, 0, 0, emblem('bell', 0, 0, 64)),
  ),
  'hud/ic_hud_event_halloween.webp': icon(107, 120, place(6, -8, 0.92, pumpkin)),
  'hud/ic_hud_task.webp': icon(96, 96, clipboard),
  'hud/ic_hud_safe_zone.webp': icon(
    85,
    92,
    solid(shield, green, bold),
    cord('M-28 0L-6 22 30-24', 14, paper, 5),
  ),
  'hud/ic_hud_reals.webp': icon(
    72,
    72,
    turn(-10, 0, 0, cashBundle(0, 6, 0.5), cashBundle(0, -22, 0.5)),
  ),
  ...family('hud/ic_hud_wanted_star_*.webp', { low: gold, medium: orange, high: red }, (tone) =>
    icon(
      98,
      100,
      solid(star(0, 2, 88, 5, 0.58), tone, { depth: 9, outline: 10 }),
      patch(oval(0, 0, 38), tone.light, 0.7),
    ),
  ),
  'hud/speedometer_dial.webp': icon(264, 264, ...dial),
  'hud/unavailable.webp': picture(480, 400, place(240, 200, 1, ...barrier)),
  'tavermo_logo.webp': icon(
    90,
    90,
    solid(shield, gold, bold),
    place(0, 0, 0.74, shape(shield, black.dark)),
    emblem('palm-tree', 0, -4, 84, gold.base),
  ),
};
