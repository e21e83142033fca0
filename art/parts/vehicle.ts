/*
 * Draws cars and two-wheelers seen from the side as strings of SVG markup. `vehicle` lays down a
 * shadow, then hands motorbikes and scooters to functions of their own, while the other names pick
 * a set of measurements from `bodies` for `car`. The pieces are simply joined, and SVG paints in
 * document order, so their order decides what hides what.
 */
import {
  box,
  cord,
  line,
  oval,
  patch,
  place,
  shape,
  solid,
  star,
  turn,
  within,
} from './drawing.ts';
import { ink, paper, type Tone, tones } from './palette.ts';

// Seen from the side, driving to the right, on a road at y = 340 in a picture of 640 by 400.

const { black, silver, gold, red, night, blue } = tones;
/**
 * A wheel's centre lies its radius above this, so tyres of different sizes touch the same ground.
 * The body paths hold fixed heights and would not follow a change here.
 */
const road = 340;

/**
 * `car` works out handles, lamps, sill and arches from these numbers, so they must agree with the
 * outline: reshape the path and they need adjusting too.
 */
interface Body {
  outline: string;
  glass: string;
  /** Where the windows are divided. */
  pillars: number[];
  /** The height of the crease along the side, and that of the floor. */
  waist: number;
  floor: number;
  /** The door's back and front edges. */
  doors: number[];
  /**
   * The back wheel's x, then the front one's. The dark underside is as wide as the second minus
   * the first, so the order matters.
   */
  axles: [number, number];
  /**
   * The radius, which also sets the height of the wheel's centre and the size of the arches. Above
   * 55 the tyre gets a jagged edge.
   */
  tyre: number;
  /** The body's two ends. */
  ends: [number, number];
  /**
   * The y is used beyond the mirror: door lines start at it, and the blue tint on the glass ends
   * 30 above it.
   */
  mirror: [number, number];
  behind?: string;
  /**
   * Painted after the body, glass and mirror but before the wheels, which cover it where they
   * meet.
   */
  trim?: string;
}

/**
 * For (22, 168) the strut runs from (52, 176) to (66, 216). The supercar's back is at about y =
 * 210 there, and the body is painted later, so it hides the strut's foot.
 */
const spoiler = (x: number, y: number) =>
  cord(`M${x + 30} ${y + 8}l14 40`, 8, black.base, 4) +
  shape(`M${x} ${y - 12}l84 12q6 12-8 12H${x + 8}z`, black.base, 6);

/**
 * `satisfies` checks the entries against `Body` yet keeps their literal keys, which `Vehicle`
 * turns into allowed names. A new entry is therefore accepted by `vehicle` without further code.
 */
const bodies = {
  hatchback: {
    outline:
      'M88 306q-18-4-16-40 0-50 16-68l36-72q10-20 40-22 90-8 170 2 26 4 44 22l62 62q80 8 108 30 22 18 20 60 0 26-22 26z',
    glass: 'M122 190l26-56q6-11 22-12 80-6 158 2 20 2 34 16l52 54z',
    pillars: [232],
    waist: 216,
    floor: 306,
    doors: [228, 410],
    axles: [168, 474],
    tyre: 48,
    ends: [72, 568],
    mirror: [396, 190],
  },
  sedan: {
    outline:
      'M48 304q-22-4-22-36l6-48q2-14 22-16l72-6 62-58q16-14 44-16 70-4 126 2 24 4 42 18l66 54q96 6 130 24 20 12 20 52 0 30-22 30z',
    glass: 'M158 198l46-46q10-10 30-11 66-4 120 2 18 2 32 14l52 43z',
    pillars: [290],
    waist: 222,
    floor: 304,
    doors: [186, 290, 436],
    axles: [146, 504],
    tyre: 48,
    ends: [28, 616],
    mirror: [420, 198],
  },
  coupe: {
    outline:
      'M54 308q-26-6-28-40l4-54 52-4c70-18 110-66 210-66 60 0 90 22 140 58 80 2 150 18 176 44 12 14 10 62-12 62z',
    glass: 'M166 204c40-22 70-44 128-44 48 0 72 16 112 48z',
    pillars: [246],
    waist: 230,
    floor: 308,
    doors: [242, 420],
    axles: [146, 498],
    tyre: 50,
    ends: [28, 612],
    mirror: [388, 206],
  },
  muscle: {
    outline:
      'M52 300l-24-30-4-66 90-6 96-56q14-8 34-8h104q16 0 26 10l52 52 174 10q16 2 14 20l-6 56-14 18z',
    glass: 'M176 196l50-38q8-7 22-7h96q10 0 16 6l40 41z',
    pillars: [254],
    waist: 222,
    floor: 300,
    doors: [250, 418],
    axles: [146, 506],
    tyre: 53,
    ends: [26, 612],
    mirror: [388, 196],
    behind: shape('M466 204v-30h62l12-8v42z', silver.base, 6) + line('M480 184h34', 4),
    trim: cord('M226 302h170', 9, silver.base, 4),
  },
  supercar: {
    outline:
      'M50 314l-24-40 6-60 96-12c70-22 110-40 180-40 56 0 96 26 146 54 70 8 126 30 162 62l-6 36z',
    glass: 'M206 202c36-14 60-25 104-25 44 0 74 18 116 45l-120-2z',
    pillars: [272],
    waist: 240,
    floor: 314,
    doors: [276, 430],
    axles: [142, 500],
    tyre: 52,
    ends: [28, 604],
    mirror: [398, 218],
    behind: spoiler(22, 168),
    trim:
      shape('M212 236l62 10-22 42-30 4q6-30-10-56z', ink, 4) +
      line('M228 254l30 4M230 270l20 2', 3, black.light),
  },
  cabriolet: {
    outline: 'M52 304q-24-4-26-36l-6-76 150 16h270q120 0 158 20 20 12 18 48 0 28-22 28z',
    glass: '',
    pillars: [],
    waist: 232,
    floor: 304,
    doors: [250, 420],
    axles: [148, 502],
    tyre: 48,
    ends: [24, 614],
    mirror: [392, 206],
    behind:
      [172, 268]
        .map((x) =>
          turn(-14, x, 210, solid(box(x, 156, 36, 76, 16), tones.sand, { depth: 8, outline: 6 })),
        )
        .join('') +
      cord('M362 172l-12 36M358 190l36 16', 6, black.base, 3) +
      patch('M384 140l72 70h-56z', tones.ice.base, 0.7) +
      cord('M384 140l72 70', 7, silver.base, 4),
    trim: cord('M216 256h214', 5, silver.light, 2),
  },
  suv: {
    outline:
      'M72 286q-16-2-16-24l4-84 14-82q4-16 22-16h290q16 0 24 14l40 76 124 10q24 4 26 26l2 60q0 20-20 20z',
    glass: 'M88 168l10-62q2-8 10-8h272q10 0 14 8l32 62z',
    pillars: [186, 300],
    waist: 198,
    floor: 286,
    doors: [190, 300, 432],
    axles: [160, 498],
    tyre: 60,
    ends: [58, 600],
    mirror: [414, 168],
    behind:
      solid(box(24, 150, 50, 112, 18), black, { depth: 8 }) +
      cord('M120 80V62h236v18M200 62v18M280 62v18', 7, black.base, 4),
    trim: cord('M242 292h174', 9, silver.base, 4),
  },
  pickup: {
    outline:
      'M44 286q-16-2-16-22v-88h216l10-74q2-16 20-16h112q16 0 24 14l44 72 130 10q26 4 28 28v56q0 20-20 20z',
    glass: 'M270 170l8-58q1-8 10-8h92q10 0 14 8l36 60z',
    pillars: [],
    waist: 202,
    floor: 286,
    doors: [256, 436],
    axles: [140, 512],
    tyre: 60,
    ends: [28, 612],
    mirror: [416, 170],
    behind:
      cord('M160 180l54-78h22v78', 10, silver.base, 5) + shape(oval(226, 84, 13), gold.light, 6),
    trim: shape(box(22, 168, 224, 14, 6), black.base, 5),
  },
  van: {
    outline: 'M70 304q-20-2-20-28V120q0-50 54-50h366q40 0 58 36l42 88q18 20 18 78 0 32-22 32z',
    glass: 'M80 176v-54q0-26 28-26h356q26 0 38 24l28 56z',
    pillars: [184, 292, 404],
    waist: 204,
    floor: 304,
    doors: [292, 404],
    axles: [156, 478],
    tyre: 48,
    ends: [50, 586],
    mirror: [510, 178],
    behind:
      cord('M180 70V54M400 70V54', 8, silver.base, 4) +
      solid('M84 44c100-30 320-30 430-4-110 26-330 26-430 4z', tones.orange, {
        depth: 5,
        outline: 6,
        on: line('M84 42h430', 5, paper),
      }),
  },
} satisfies Record<string, Body>;

/**
 * Draws the wheel around the origin at radius 50, then scales it and sets it on the road. A radius
 * of 60 gives a scale of 1.2, a centre at y = 280 and the jagged tyre; 53 keeps the round one.
 */
function wheel(x: number, radius: number, rim: Tone) {
  // Five steps of 72 degrees fill the circle. A spoke is 31 long, so its outer end lies under the
  // rim ring of that radius, which is drawn later.
  const spokes = [0, 1, 2, 3, 4].map((index) =>
    turn(
      index * 72 + 12,
      0,
      0,
      patch('M-5 0l-4-31h18L5 0z', rim.base),
      patch('M0 0v-31h9L5 0z', rim.dark),
    ),
  );
  return place(
    x,
    road - radius,
    radius / 50,
    radius > 55
      ? shape(star(0, 0, 52, 18, 0.92), black.dark, 5)
      : shape(oval(0, 0, 50), black.dark, 6),
    line('M-40-10a41 41 0 0 1 34-31', 4, black.light),
    patch(oval(0, 0, 35), ink),
    line('M14-17a22 22 0 0 1 7 22', 8, red.base),
    ...spokes,
    line(oval(0, 0, 31), 5, rim.light),
    shape(oval(0, 0, 8), rim.base, 3),
  );
}

/**
 * Paints from back to front, ending with the wheels. The livery goes on after the shading but
 * before the sill, door lines, handles, arches and lamps, so those stay visible over it. `slice(0,
 * -1)` leaves the foremost door edge without a handle: 186, 290 and 436 give handles at x = 204
 * and 308. A missing `behind` or `trim` is undefined, which `join` turns into nothing.
 */
function car(body: Body, paint: Tone, rim: Tone, livery: string, wheelTurn: number) {
  const {
    outline,
    glass,
    pillars,
    waist,
    floor,
    doors,
    axles,
    tyre,
    ends: [back, front],
    mirror,
  } = body;
  // Circles share the wheels' centres. The calls must go from the largest gap to the smallest, as
  // each covers the middle of the last: a tyre of 48 gives radii of 65, 61 and 56, leaving a light
  // ring 4 wide and a dark one 5 wide.
  const arches = (gap: number) => axles.map((x) => oval(x, road - tyre, tyre + gap)).join('');
  return [
    body.behind,
    patch(box(axles[0], floor - 10, axles[1] - axles[0], 22), ink),
    solid(outline, paint, {
      depth: 6,
      on: [
        patch(`M0 ${floor - 34}Q320 ${floor - 26} 640 ${floor - 50}V400H0z`, paint.dark),
        patch(
          `M0 ${waist - 12}Q320 ${waist - 12} 640 ${waist + 8}Q320 ${waist + 6} 0 ${waist - 2}z`,
          paint.light,
          0.8,
        ),
        livery,
        patch(box(0, floor - 13, 640, 20), black.base),
        ...doors.map((x) => line(`M${x} ${mirror[1]}q8 40 0 ${floor - mirror[1] - 14}`, 3.5)),
        ...doors.slice(0, -1).map((x) => shape(box(x + 18, waist + 4, 28, 9, 4), silver.light, 3)),
        patch(arches(17), paint.light),
        patch(arches(13), paint.dark),
        patch(arches(8), ink),
        shape(`M${front + 8} ${waist + 8}l-56-2q6 24 56 28z`, gold.light, 4.5),
        shape(box(back - 10, waist, 38, 22, 7), red.base, 4.5),
        shape(box(front - 34, floor - 34, 50, 13, 5), black.dark, 3),
      ].join(''),
    }),
    glass &&
      patch(glass, night.base) +
        within(
          glass,
          patch(box(0, 0, 640, mirror[1] - 30), blue.base, 0.55),
          patch(
            'M380 60h44L324 240h-44zM438 60h12L350 240h-12zM250 60h26L176 240h-26z',
            blue.light,
            0.6,
          ),
          ...pillars.map((x) => cord(`M${x} 60V240`, 9, paint.base, 4)),
        ) +
        line(glass, 5),
    shape(`M${mirror[0]} ${mirror[1] + 4}v-18q26-2 28 18z`, paint.base, 5),
    body.trim,
    ...axles.map((x) => turn(wheelTurn, x, road - tyre, wheel(x, tyre, rim))),
  ].join('');
}

const part = (path: string, tone: Tone, on = '') =>
  solid(path, tone, { depth: 10, outline: 7, on });

/**
 * The wheels are drawn at radius 54, so they keep the round tyre, and then enlarged 1.4 times. The
 * shift of -136 brings them back to the road: centre 286 becomes 264.4, and radius 75.6 reaches
 * down to 340.
 */
const motorbike = (paint: Tone, rim: Tone) =>
  [
    place(0, -136, 1.4, wheel(116, 54, rim), wheel(346, 54, rim)),
    cord('M162 264l130-20', 18, silver.dark),
    cord('M484 264l-56-150', 13, gold.base),
    cord('M220 170l60 60', 12, black.base),
    part(
      box(256, 180, 130, 104, 26),
      tones.steel,
      line('M270 206h100M270 220h100', 4) + shape(oval(294, 252, 20), silver.base, 5),
    ),
    cord('M330 292l-80-6', 9, silver.base),
    cord('M250 284l-84-44', 24, silver.base),
    part('M438 196q46-32 98 2l-14 14q-36-18-74 0z', paint),
    part('M170 118l130 14v40H210z', black),
    part(
      'M96 96l92 12 44 40h50c20-60 80-66 130-34l-30 70-110 18-84-30z',
      paint,
      patch('M96 96l26 4 8 24z', red.base),
    ),
    shape('M426 96l-6-48q46 14 72 62z', tones.ice.base, 6),
    cord('M410 104l-28-22h-22', 8, black.base, 4),
    part(
      'M402 100c50-14 104 10 126 56l-80 14c-30 24-42 70-46 124h-76l30-60-26-50z',
      paint,
      patch('M340 200l120-62 14 12-124 70z', paper) +
        shape('M480 124l50 14v16l-40-6z', gold.light, 4) +
        line('M378 236l26-14M372 256l26-14', 6),
    ),
  ].join('');

/**
 * The wheels come first, so the panel arching over the back one hides it down to y = 276 and
 * leaves the rest showing.
 */
const scooter = (paint: Tone, rim: Tone) =>
  [
    wheel(196, 50, rim),
    wheel(462, 50, rim),
    cord('M462 290l-18-70', 10, silver.base, 5),
    cord('M150 168h-32l-8-34', 7, silver.base, 4),
    cord('M402 76l-18-44', 4, silver.base, 3),
    shape(oval(382, 28, 12), silver.light, 5),
    part(
      'M116 274c-4-70 36-106 96-106h86c-10 50-4 94 40 94 50 0 70-30 56-160l36-6c30 70 30 130-14 180q-14 18-44 18H270z',
      paint,
      patch(box(260, 278, 170, 20), paper),
    ),
    part('M122 276c0-100 156-100 160 0z', paint, line('M160 240h56M154 256h62', 5, paper)),
    part('M410 262c4-62 104-68 116 2q-60-22-116-2z', paint),
    part('M152 170q-8-34 26-34 60 10 108 2 26 4 18 32z', tones.brown),
    cord('M404 86l-46 2', 11, tones.brown.base, 5),
    part(box(390, 64, 58, 42, 20), paint),
    shape(oval(448, 85, 10, 19), gold.light, 6),
  ].join('');

/**
 * `livery`, `roof` and `wheelTurn` have no effect on a motorbike or scooter, which are returned
 * before these are used.
 */
export interface Vehicle {
  body: keyof typeof bodies | 'motorbike' | 'scooter';
  paint: Tone;
  rim?: Tone;
  /** Painted on a car's side. */
  livery?: string;
  /** Stands on a car's roof. */
  roof?: string;
  /** Degrees that a car's wheels have turned. */
  wheelTurn?: number;
}

/**
 * The roof piece goes between shadow and car, so the body covers it where they overlap.
 */
export function vehicle({
  body,
  paint,
  rim = silver,
  livery = '',
  roof = '',
  wheelTurn = 0,
}: Vehicle) {
  const shadow = (radius: number) => patch(oval(320, road + 2, radius, 17), ink, 0.35);
  if (body === 'motorbike') return shadow(250) + motorbike(paint, rim);
  if (body === 'scooter') return shadow(220) + scooter(paint, rim);
  // Half the length plus 12 lets the shadow show past both ends: the hatchback's 72 and 568 give
  // 260, so it runs from 60 to 580.
  const [back, front] = bodies[body].ends;
  return shadow((front - back) / 2 + 12) + roof + car(bodies[body], paint, rim, livery, wheelTurn);
}
