/*
 * Draws the spawn cards, death screens, player effect icons, rating pictures and a few single
 * images, and exports them by file name. Small builders such as `block`, `roof` and `door` return
 * SVG strings that are joined into buildings, and `card` sets these under a sky. Buildings measure
 * height upwards as a positive number, which the builders negate, because y grows downwards. Parts
 * are listed from back to front, so the order within a card decides what hides what.
 */
import { playerEffectIcons } from '../../src/features/game/features/player-effect/domain/player-effect.ts';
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
import { complexions, figure, hairColours } from '../parts/figure.ts';
import { emblem } from '../parts/glyph.ts';
import { ink, paper, type Tone, tones } from '../parts/palette.ts';
import { plate } from '../parts/plate.ts';
import {
  chance,
  coast,
  glow,
  hills,
  type Light,
  lamp,
  lights,
  palm,
  sky,
  times,
} from '../parts/scenery.ts';
import { vehicle } from '../parts/vehicle.ts';

const {
  gold,
  red,
  blue,
  white,
  sand,
  teal,
  pink,
  orange,
  brown,
  steel,
  silver,
  night,
  ice,
  green,
  black,
  purple,
} = tones;
/**
 * Spread where a part adds its own `on`, so buildings, bushes and signs keep the same edge.
 */
const fine = { depth: 8, outline: 6 };

// Buildings stand on y = 0, around x = 0.

function block(
  width: number,
  height: number,
  tone: Tone,
  columns: number,
  rows: number,
  glass = ice.base,
) {
  // Zero rows give no panes, which is how the plain towers and gables are made.
  const panes = times(columns * rows, (index) => {
    // Centres the columns within the width less 20. For a width of 140 and two columns the centres
    // are -30 and 30.
    const x = ((index % columns) + 0.5) * ((width - 20) / columns) - (width - 20) / 2;
    // The first row starts 22 below the top and the others follow every 62. With a height of 260
    // and three rows, y is -238, -176 and -114. The last pane ends 62 times `rows` below the top,
    // so that product must not exceed the height.
    const y = 22 - height + Math.floor(index / columns) * 62;
    // A pane is 32 wide around its centre, so the columns need more than that between them.
    return shape(box(x - 16, y, 32, 40, 4), glass, 5) + line(`M${x} ${y}v40`, 3);
  });
  // The wall comes first, or it would cover its own windows.
  return solid(box(-width / 2, -height, width, height), tone, fine) + panes;
}

/**
 * The eaves stand out by 20 on both sides. A width of 140 at height 150 with a rise of 70 runs
 * from -90, -150 over the ridge at 0, -220 to 90, -150.
 */
const roof = (width: number, y: number, rise: number, tone: Tone) =>
  solid(`M${-width / 2 - 20} ${-y}L0 ${-y - rise} ${width / 2 + 20} ${-y}z`, tone, fine);

/**
 * Lies across the top edge of a wall, 16 above it and 4 below, and stands out by 12 at the sides.
 * Pass the wall's own width and height.
 */
const ledge = (width: number, y: number, tone: Tone) =>
  shape(box(-width / 2 - 12, -y - 16, width + 24, 20, 4), tone.base, 6);

/**
 * The arch is a half circle over the full width, so the height must be at least half the width. A
 * door of 42 by 68 has straight sides of 47 and an arch of 21.
 */
const door = (width: number, height: number, colour = brown.base) =>
  shape(
    `M${-width / 2} 0v${width / 2 - height}a${width / 2} ${width / 2} 0 0 1 ${width} 0V0z`,
    colour,
    6,
  );

/**
 * The roof repeats the 140 and 150 of the block in order to sit on its top edge.
 */
const cottage = (tone: Tone) =>
  block(140, 150, tone, 2, 1) + roof(140, 150, 70, orange) + door(42, 68);

/**
 * The base is level at y and runs from x - 46 to x + 46; the three arcs add up to that width of
 * 92.
 */
const bush = (x: number, y: number) =>
  solid(`M${x - 46} ${y}a26 26 0 0 1 14-42 34 34 0 0 1 62 0 26 26 0 0 1 16 42z`, green, fine);

/**
 * Always centred on x = 0, with y as the height above the ground. The emblem is 1.4 times the
 * radius, so a radius of 32 gives 44.8 and the disc shows around it.
 */
const sign = (name: string, y: number, radius: number, tone: Tone, colour = paper) =>
  solid(oval(0, -y, radius), tone, { depth: 4, outline: 6 }) +
  emblem(name, 0, -y, radius * 1.4, colour);

/** A place under its sky; the parts have their origin in the middle of the ground's edge. */
const card = (light: Light, ...parts: string[]) =>
  picture(
    496,
    648,
    sky(light, [400, 110, 52]),
    hills(60, 500, 220, light.far),
    shape(box(-10, 500, 516, 160), light.ground, 6),
    place(248, 520, 1, ...parts),
  );

/**
 * Widens from 80 at the ground line to 220 at y = 140. On a card that is 660, below the bottom
 * edge at 648, so the path runs out of the picture.
 */
const path = shape('M-40 0h80l70 140h-220z', sand.base, 6);
/**
 * The road spans -260 to 260, wider than a card's half width of 248 on either side. Its dashes
 * start at -250, -110, 30 and 170.
 */
const street =
  shape(box(-260, 20, 520, 120), steel.dark, 6) +
  times(4, (at) => patch(box(at * 140 - 250, 92, 80, 10, 5), gold.base));

/**
 * Each key fills the star in a spawn card's file name. The origin of the parts is at y = 520 on
 * the card while the ground begins at 500, so a building placed at -20 stands right on the
 * ground's edge and one placed at 20 stands nearer the viewer. Signs come after the walls they
 * hang on, and bushes or vehicles in front come last.
 */
const spawnCards = {
  last_position: card(
    lights.dusk,
    place(-150, 0, 1, block(150, 260, night, 2, 3, gold.base)),
    place(160, 0, 1, block(140, 200, night, 2, 2, gold.base)),
    street,
    glow(0, -200, 210, gold.base),
    line(oval(0, 58, 120, 26), 8, gold.base),
    patch(oval(0, 58, 62, 13), gold.light),
    solid('M0 54C-50-40-120-110-120-200a120 120 0 0 1 240 0C120-110 50-40 0 54z', red),
    sign('exit-run', 200, 72, white, night.base),
    sparkle(130, -330, 30),
  ),
  newbie_village: card(
    lights.day,
    place(
      0,
      -20,
      1,
      block(120, 290, white, 1, 0),
      roof(110, 290, 90, orange),
      sign('bell', 232, 32, night, gold.base),
      door(56, 110, blue.dark),
    ),
    place(0, -20, 1, path),
    place(-150, 20, 1, cottage(pink)),
    place(150, 20, 1, cottage(teal)),
    line('M-150-200Q-100-150-60-230M60-230Q100-150 150-200', 4),
    place(-240, 110, 0.85, palm(lights.day, 0)),
    bush(190, 100),
  ),
  station: card(
    lights.autumn,
    place(
      0,
      -10,
      1,
      block(440, 180, sand, 6, 1),
      ledge(440, 180, red),
      block(140, 330, sand, 1, 0),
      roof(140, 330, 80, red),
    ),
    sign('clock-outline', 270, 48, white, ink),
    shape(box(-260, 0, 520, 140), steel.base, 6),
    cord('M-260 100h520', 8, silver.base),
    times(5, (at) => shape(oval(at * 84 - 230, 76, 20), black.base, 6)),
    solid('M-270-70H90q70 0 110 90 12 46-30 46H-270z', white, {
      ...fine,
      on: patch(box(-280, 14, 500, 26), red.base),
    }),
    times(4, (at) => shape(box(at * 78 - 236, -48, 56, 44, 8), ice.dark, 5)),
    shape('M84-48q52 0 76 44H84z', ice.dark, 5),
  ),
  house: card(
    lights.day,
    path,
    solid(box(70, -340, 50, 110), red, fine),
    block(310, 210, sand, 4, 1),
    roof(330, 210, 150, red),
    shape(oval(0, -266, 26), ice.base, 6),
    door(70, 116),
    pair(
      0,
      bush(130, 14),
      cord('M110 66h150', 10, paper, 4),
      times(4, (at) => shape(`M${116 + at * 36} 100V44l11-14 11 14v56z`, paper, 5)),
    ),
  ),
  hotel: card(
    lights.dusk,
    street,
    place(
      0,
      20,
      1,
      block(270, 400, pink, 4, 4, gold.light),
      ledge(270, 400, white),
      door(84, 100, gold.base),
    ),
    solid('M-90-110H90l20 44h-220z', red, {
      ...fine,
      on: times(5, (at) => patch(box(at * 44 - 98, -112, 22, 50), paper)),
    }),
    times(3, (at) =>
      solid(star(at * 76 - 76, at === 1 ? -444 : -430, 34), gold, { depth: 4, outline: 6 }),
    ),
    pair(0, place(190, 40, 0.62, palm(lights.dusk, 0))),
  ),
  family_house: card(
    lights.autumn,
    path,
    pair(
      0,
      cord('M180-220v-130', 6, silver.base, 4),
      shape('M180-350h58l-14 22 14 22h-58z', purple.base, 5),
    ),
    block(440, 220, white, 6, 3),
    ledge(440, 220, purple),
    block(190, 280, sand, 1, 0),
    door(70, 130, purple.dark),
    pair(0, solid(box(60, -270, 28, 270), white, { depth: 4, outline: 6 })),
    roof(210, 270, 100, purple),
    sign('crown', 200, 42, gold, purple.dark),
    pair(0, bush(160, 60)),
  ),
  organization_base: card(
    lights.night,
    patch('M-150-250L-260-520h150zM150-250L260-520H110z', gold.light, 0.2),
    cord('M0-330v-110M-26-400h52M-16-424h32', 5, silver.base, 3),
    street,
    place(
      0,
      20,
      1,
      block(430, 250, steel, 6, 2, gold.base),
      ledge(430, 250, blue),
      block(170, 350, silver, 1, 0),
      ledge(170, 350, blue),
    ),
    sign('shield-star', 236, 62, blue, gold.base),
    place(-200, -112, 0.62, vehicle({ body: 'suv', paint: black })),
  ),
};

/**
 * Shared by the van's livery and the front of the hospital, so both show the same sign.
 */
const cross = (x: number, y: number, size: number) => emblem('hospital', x, y, size, red.base);

/**
 * The livery is given in the vehicle's own coordinates. The paper disc is 88 across and hides the
 * stripe behind a cross of size 84.
 */
const van = vehicle({
  body: 'van',
  paint: white,
  livery:
    patch(box(40, 214, 580, 30), red.base) + patch(oval(300, 230, 44), paper) + cross(300, 230, 84),
});

// The van is cut off under its roof rack.
const ambulance =
  glow(440, 56, 80, ice.base, 0.25) +
  shape(box(400, 44, 40, 30, 8), red.base, 6) +
  shape(box(440, 44, 40, 30, 8), blue.base, 6) +
  within(box(0, 66, 640, 320), van);

/** A dark band that fades at both ends. */
const band = (width: number, height: number, colour: string) =>
  picture(
    width,
    height,
    ...[ink, colour].map(
      (tint, id) =>
        `<linearGradient id="g${id}">${[0, 0.08, 0.92, 1].map((at) => `<stop offset="${at}" stop-color="${tint}" stop-opacity="${at % 1 ? 0.9 : 0}"/>`).join('')}</linearGradient>`,
    ),
    patch(box(0, 0, width, height), 'url(#g0)'),
    patch(box(0, height - 4, width, 4), 'url(#g1)'),
  );

/**
 * Maps an effect's name to the emblem drawn for it. A name without an entry is used as the
 * emblem's name itself, so a new effect needs an entry unless a glyph of the same name exists.
 */
const effectSigns: Record<string, string> = {
  income: 'cash-multiple',
  farm_income: 'barley',
  mine_income: 'pickaxe',
  courier_income: 'package-variant-closed',
  cleaner_income: 'broom',
  bus_income: 'bus',
  firefighter_income: 'fire-truck',
  collector_income: 'safe',
  trucker_income: 'truck',
  satiety_slow: 'silverware-fork-knife',
  satiety_free: 'food-apple',
  food_satiety: 'hamburger',
  damage_reduction: 'shield-half-full',
  damage_increase: 'heart-broken',
  experience: 'star-shooting',
  max_health: 'heart-plus',
  stamina: 'run-fast',
  stamina_free: 'lightning-bolt',
  regeneration: 'medical-bag',
  drunk: 'glass-mug-variant',
  poison: 'skull',
  cow: 'cow',
  chicken: 'bird',
};

// A picture that two effects share has the first one's tone.
const effects = playerEffectIcons
  .toReversed()
  .map(([name, tone]) => [
    `player_effect/player_effect_${name}.webp`,
    picture(
      128,
      128,
      solid(box(5, 5, 118, 118, 28), tones[tone ?? 'green'], { depth: 7 }),
      emblem(effectSigns[name] ?? name, 64, 68, 84, ink),
      emblem(effectSigns[name] ?? name, 64, 61, 84, paper),
    ),
  ]);

/**
 * Turned about its own centre, so the tilt does not move it. The depth follows the size: a radius
 * of 100 gives about 11 and one of 56 about 6.
 */
const goldStar = (x: number, y: number, radius: number, tilt: number) =>
  turn(tilt, x, y, solid(star(x, y, radius), gold, { depth: radius / 9 }));

/**
 * Used in the rating banner at a scale of 1.7. The clip there starts 200 above the panel's origin,
 * which leaves room for the head, and ends at 854, so whatever reaches lower is cut off.
 */
const host = figure({
  sex: 'female',
  skin: complexions.tan,
  hair: ['long', hairColours.brown],
  mouth: 'grin',
  top: { tone: white },
  jacket: { tone: red },
  legs: { tone: blue },
  shoes: white,
});

/**
 * Object.fromEntries keeps the last of several equal keys, and the reversed order of `effects`
 * therefore lets the first effect win. The two death bands differ only in size and colour. On the
 * unconscious screen a dark layer of 0.84 goes over the coast before the red glow, which would
 * otherwise be dimmed with it. The ambulance and support emblems rely on order too: the dark
 * headset lies 8 lower and must precede the light one to read as its shadow.
 */
export default {
  ...family('spawn_card_*.webp', spawnCards, (drawn) => drawn),
  'spawn_card_halftone.webp': picture(
    540,
    800,
    times(32 * 7, (at) => {
      // There are 32 dots to a row and 224 in all, so the row runs from 0 to 6.
      const row = Math.floor(at / 32);
      // Dots grow downwards from a radius of 1 at y = 700 to 5.2 at y = 790, which still ends
      // above the canvas edge at 800. Odd rows are shifted by 4, a quarter of the spacing of 16.
      return patch(
        oval(20 + (at % 32) * 16 + (row % 2) * 4, 700 + row * 15, 1 + row * 0.7),
        '#fff',
      );
    }),
  ),
  'spawn_lock_icon.webp': picture(
    172,
    200,
    cord('M50 96V58a36 36 0 0 1 72 0v38', 18, silver.base, 8),
    solid(box(14, 84, 144, 108, 18), gold, { depth: 10, outline: 10 }),
    patch(oval(86, 126, 15), ink),
    patch('M79 130h14l4 36H75z', ink),
  ),
  'spawn_title_graffiti.webp': picture(
    573,
    206,
    // On a phone the cards begin 140 below its top.
    line('M40 84L210 30 110 100 360 36 270 104 520 50', 52, purple.dark),
    line('M60 116Q260 100 470 112', 14, pink.base),
    line('M130 114v20M160 112v12M340 110v24', 9, pink.base),
    times(22, (at) =>
      patch(oval(12 + chance(at + 1) * 550, 100 + chance(at + 40) * 34, 2 + (at % 4)), purple.base),
    ),
  ),

  'death_screen/death_info_panel_bg.webp': band(1143, 120, red.base),
  'death_screen/death_respawn_timer_bg.webp': band(544, 79, blue.base),
  'death_screen/death_unconscious_bg.webp': picture(
    1920,
    864,
    coast(lights.night, 0),
    patch(box(0, 0, 1920, 864), ink, 0.84),
    glow(960, 310, 420, red.dark, 0.1),
  ),
  'death_screen/death_info_ambulance.webp': picture(
    720,
    400,
    place(-260, -110, 0.62, coast(lights.dusk, 0)),
    place(80, 72, 0.88, ambulance),
  ),
  'death_screen/death_info_hospital.webp': picture(
    720,
    400,
    sky(lights.day, [620, 70, 40]),
    hills(0, 340, 170, lights.day.far),
    shape(box(-10, 340, 740, 70), green.base, 6),
    place(
      360,
      356,
      1,
      path,
      block(520, 200, white, 8, 2),
      ledge(520, 200, teal),
      block(190, 290, white, 1, 0),
      ledge(190, 290, teal),
      cross(0, -210, 140),
      door(90, 110, ice.dark),
      pair(0, bush(150, 10), place(310, 20, 0.6, lamp(lights.day))),
    ),
  ),
  'hud/ic_hud_menu_support.webp': picture(
    240,
    256,
    solid('M60 44h120q40 0 40 40v70q0 40-40 40h-66l-54 42v-42q-40 0-40-40V84q0-40 40-40z', blue, {
      depth: 12,
      outline: 10,
    }),
    emblem('headset', 120, 122, 116, ink),
    emblem('headset', 120, 114, 116, paper),
  ),

  'binder_empty.webp': picture(
    520,
    400,
    groundShadow(250, 368, 200),
    turn(
      -4,
      250,
      260,
      solid(box(50, 150, 400, 204, 16), blue, fine),
      solid('M250 150q-80-44-180-16v194q100-24 180 12z', white, fine),
      solid('M250 150q80-44 180-16v194q-100-24-180 12z', white, fine),
      pair(
        250,
        times(3, (row) => line(`M104 ${180 + row * 44}q58-10 112 10`, 10, silver.dark)),
      ),
      shape('M236 338v44l16-14 16 14v-46z', red.base, 6),
    ),
    solid(
      'M360 20h96q36 0 36 36v36q0 36-36 36h-58l-48 38 8-38q-34 0-34-36V56q0-36 36-36z',
      gold,
      fine,
    ),
    times(3, (dot) => patch(oval(370 + dot * 38, 74, 11), ink)),
    sparkle(70, 80, 28, gold.base),
  ),

  ...Object.fromEntries(effects),
  'player_effect/player_effect_tooltip.webp': picture(
    640,
    224,
    shape(box(14, 14, 612, 196, 12), paper, 6),
  ),

  'rate_us_star_filled.webp': picture(256, 256, solid(star(128, 138, 122), gold, { outline: 12 })),
  'rate_us_star_empty.webp': picture(256, 256, solid(star(128, 138, 122), steel, { outline: 12 })),
  'rate_us_banner.webp': picture(
    2560,
    1184,
    place(
      450,
      170,
      1,
      plate(night, 1620, 860, 320, 380),
      within(
        box(6, -200, 1000, 1054),
        glow(320, 400, 400, gold.base, 0.12),
        place(320, 20, 1.7, host),
      ),
    ),
    goldStar(1170, 310, 100, -12),
    goldStar(540, 300, 56, 14),
    goldStar(1960, 900, 60, 18),
    sparkle(1060, 220, 36),
    sparkle(530, 520, 30),
    sparkle(1860, 820, 26),
    solid(oval(2052, 188, 54), red, fine),
    line('M2032 168l40 40m0-40l-40 40', 14, paper),
  ),
};
