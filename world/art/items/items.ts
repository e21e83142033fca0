/*
 * Draws the items of an inventory as pictures of 512 by 512. Three helpers give pieces their
 * weight: `slab` for flat things with an edge, `body` for large forms and `detail` for small ones.
 * Pieces are strings joined from back to front, so moving one in a sum changes what it hides.
 * Shapes used more than once or built in steps stand before the table, and the frame at the end
 * tilts each item and adds sparkles.
 */
import {
  box,
  cord,
  family,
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
} from '../../../art/parts/drawing.ts';
import { bust, complexions, hairColours } from '../../../art/parts/figure.ts';
import { emblem } from '../../../art/parts/glyph.ts';
import { ink, paper, type Tone, tones } from '../../../art/parts/palette.ts';
import { vehicle } from '../../../art/parts/vehicle.ts';
import { crown } from '../../../art/parts/wear.ts';

const {
  gold,
  silver,
  bronze,
  red,
  white,
  black,
  blue,
  green,
  orange,
  brown,
  night,
  steel,
  teal,
  purple,
  sand,
} = tones;
/**
 * A heavier outline and more depth than `detail`, so the large form stands out from what is laid
 * on it. `on` carries markings that belong to the surface.
 */
const body = (path: string, tone: Tone, on = '') =>
  solid(path, tone, { outline: 10, depth: 18, on });
const detail = (path: string, tone: Tone, on = '') =>
  solid(path, tone, { outline: 7, depth: 7, on });
/** A thing with a thickness. */
const slab = (path: string, tone: Tone, on = '') =>
  place(16, 14, 1, shape(path, tone.dark, 10)) + solid(path, tone, { outline: 10, depth: 8, on });
/**
 * Walks once around the outline from the upper left corner of the top arm. The whole is three arms
 * wide and high: for 248, 304 and 38 it starts at 229, 247 and spans 191 to 305 across and 247 to
 * 361 down, so the given point is its centre.
 */
const cross = (x: number, y: number, arm: number) =>
  `M${x - arm / 2} ${y - arm * 1.5}h${arm}v${arm}h${arm}v${arm}h${-arm}v${arm}h${-arm}v${-arm}h${-arm}v${-arm}h${arm}z`;
/**
 * The badge of the two slot items. They add it last, so that it lies over their lower right
 * corner.
 */
const plus = detail(oval(400, 390, 74), green) + shape(cross(400, 390, 29), paper, 6);
/**
 * One outline for the VIP cards and the licence, so that they have the same size and place.
 */
const card = box(36, 112, 428, 280, 30);
/**
 * A wide and a narrow slanting band. They run from 100 to 400, a little past the card's 112 to
 * 392, so that the shine has no visible end on it.
 */
const gloss = patch('M300 100h70L230 400h-70zM392 100h22L274 400h-22z', paper, 0.28);

/**
 * The letters are strokes of a single path, so they share one width and outline. Stars stand 92
 * apart around 250: one at 250, two at 204 and 296, three at 158, 250 and 342. Only the card with
 * three also gets the crown.
 */
const vipCard = (metal: Tone, ground: Tone, stars: number) =>
  slab(
    card,
    metal,
    shape(box(60, 136, 380, 232, 16), ground.base, 5) +
      within(box(62, 138, 376, 228, 15), patch(star(250, 240, 420, 12, 0.1), ground.light, 0.3)) +
      gloss,
  ) +
  cord('M126 196l38 96 38-96M248 196v96M302 292v-96h34c46 0 46 60 0 60h-34', 22, metal.base, 7) +
  Array.from({ length: stars }, (_, index) =>
    detail(star(250 + (index - (stars - 1) / 2) * 92, 376, 50, 5, 0.55), metal),
  ).join('') +
  (stars === 3 ? place(152, 14, 0.38, crown()) : '');

/**
 * Drawn upwards from 0, 0, which makes the lower end the point it turns about. The repair kit sets
 * that end at 200, 316, below the top of the box at 240, and draws the box afterwards, so the tool
 * seems to stick out of it.
 */
const spanner = detail(
  'M-18 0v-150c-50-20-50-90-6-108v58l24 14 24-14v-58c44 18 44 88-6 108V0z',
  silver,
);
/**
 * Stands on 0, 0 like the spanner, so both are placed the same way. The handle follows the shaft
 * and hides its lower part.
 */
const screwdriver =
  detail('M-8 0v-200l-8-24 6-30h20l6 30-8 24V0z', silver) +
  detail(box(-25, -140, 50, 140, 20), gold, line('M-8-116v80M8-116v80', 4, gold.dark));
/**
 * The photo of the licence, which shrinks it to 0.34 and cuts it to a frame of 146 by 162.
 */
const portrait = bust({
  sex: 'male',
  skin: complexions.tan,
  hair: ['quiff', hairColours.brown],
  top: { tone: red },
  legs: { tone: night },
  shoes: white,
});

/**
 * Handles come before the boxes that hide their ends, and the burger is stacked from the lower bun
 * up. Its buns replace only the middle colour of `orange` and keep its light and dark. Seeds step
 * 34 to the right while a remainder scatters their height: seed 2 gives 74 % 60 = 14, so it lies
 * at 204, 160, turned by 80 degrees. The ridges of the fuel can are a wide dark line and a thin
 * light one, set 4 left and 6 up.
 */
const things = {
  medkit:
    cord('M184 150v-38q0-22 22-22h84q22 0 22 22v38', 22, black.base, 9) +
    slab(
      box(52, 144, 392, 276, 44),
      white,
      shape(box(40, 130, 420, 84), green.base, 7) + patch(box(80, 160, 330, 10, 5), green.light),
    ) +
    pair(248, detail(box(96, 190, 42, 54, 9), silver)) +
    detail(oval(248, 304, 86), green) +
    shape(cross(248, 304, 38), paper, 6),
  repair_kit:
    place(200, 316, 1, turn(-20, 0, 0, spanner)) +
    place(300, 316, 1, turn(22, 0, 0, screwdriver)) +
    slab(
      'M66 262h364l-14 156q-2 20-22 20H102q-20 0-22-20z',
      red,
      patch(box(50, 262, 400, 52), ink, 0.22),
    ) +
    body(box(50, 240, 408, 56, 14), red) +
    pair(252, detail(box(106, 270, 40, 58, 8), silver)) +
    emblem('cog', 254, 368, 104, red.dark) +
    emblem('cog', 250, 362, 104, paper),
  fuel_can:
    turn(
      -38,
      150,
      140,
      detail(box(122, 76, 56, 80), steel),
      detail(box(108, 54, 84, 42, 10), gold),
    ) +
    cord('M226 130l22-54h96q30 0 30 30v40', 26, red.base, 10) +
    slab('M196 118h172q34 0 34 34v272q0 34-34 34H134q-34 0-34-34V204z', red) +
    line('M152 224l196 186M348 190L152 410', 22, red.dark) +
    line('M148 218l196 186M344 184L148 404', 7, red.light) +
    detail('M250 210c30 46 62 74 62 108 0 78-124 78-124 0 0-34 32-62 62-108z', gold),
  burger:
    body('M76 360h360c4 56-30 76-80 76H156c-50 0-84-20-80-76z', { ...orange, base: '#f0a950' }) +
    body(box(58, 306, 396, 68, 34), brown) +
    detail('M70 296h372l-20 26-70 4-44 44-62-44-70 2-40 30-34-36z', gold) +
    detail(box(76, 266, 360, 38, 19), red) +
    detail(
      'M70 240h372c36 30 0 56-30 36-22 28-52 20-66 0-24 28-58 26-78 2-24 26-60 24-78-2-20 24-52 24-68 0-40 24-84-6-52-36z',
      green,
    ) +
    body(
      'M68 228C68 40 444 40 444 228q0 24-30 24H98q-30 0-30-24z',
      { ...orange, base: '#f0a950' },
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((seed) =>
          turn(
            seed * 40,
            136 + seed * 34,
            146 + ((seed * 37) % 60),
            patch(oval(136 + seed * 34, 146 + ((seed * 37) % 60), 12, 6), paper),
          ),
        )
        .join(''),
    ),
  energy_drink:
    detail(box(166, 430, 180, 40, 16), silver) +
    body(
      'M172 76h168l24 44v294l-20 32H168l-20-32V120z',
      teal,
      patch('M140 200l230-60v210l-230 60z', night.dark) +
        patch(box(174, 126, 16, 280, 8), paper, 0.45),
    ) +
    detail(box(162, 52, 188, 32, 14), silver) +
    detail('M282 150l-82 140h48l-16 110 88-156h-52z', gold),
  sim_card:
    slab('M146 60h150l96 96v264q0 30-30 30H146q-30 0-30-30V90q0-30 30-30z', blue, gloss) +
    detail(
      box(160, 222, 188, 184, 26),
      gold,
      line(
        `M160 284h62M160 344h62M286 284h62M286 344h62M254 222v40M254 366v40${box(222, 262, 64, 104, 12)}`,
        6,
        '#a85a08',
      ),
    ) +
    line('M168 180v-12M198 180v-34M228 180v-56M258 180v-76', 18, paper),
  passport:
    shape(box(130, 70, 282, 392, 20), red.dark, 10) +
    shape(box(120, 62, 278, 386, 14), paper, 6) +
    body(
      box(98, 50, 284, 386, 20),
      { light: red.base, base: red.dark, dark: '#7d1a32' },
      line('M130 50v390', 6, '#7d1a32'),
    ) +
    line(oval(252, 220, 84), 5, gold.base) +
    emblem('web', 252, 220, 160, gold.base) +
    line('M186 344h132M212 374h80', 13, gold.base) +
    [202, 252, 302].map((x) => patch(star(x, x === 252 ? 100 : 112, 17), gold.base)).join(''),
  licence:
    slab(
      card,
      white,
      shape(box(20, 100, 460, 80), blue.base, 7) +
        emblem('car-side', 96, 146, 60) +
        line('M150 148h170', 14, paper),
    ) +
    within(
      box(64, 202, 146, 162, 14),
      patch(box(64, 202, 146, 162), blue.light),
      place(50, 196, 0.34, portrait),
    ) +
    line(box(64, 202, 146, 162, 14), 6) +
    line('M242 222h180M242 262h130M242 302h80', 16, silver.dark) +
    detail(star(394, 330, 46, 10, 0.8), gold, emblem('check-bold', 394, 330, 50, ink)),
  garage_slot:
    body('M76 190l174-96 176 96v230H76z', sand) +
    shape(box(112, 226, 278, 194), night.dark) +
    detail(box(112, 220, 278, 60), silver, line('M112 240h278M112 260h278', 4, silver.dark)) +
    body('M36 196L250 72l216 124-20 32-196-108L56 228z', red) +
    place(90, 250, 0.5, vehicle({ body: 'coupe', paint: gold })) +
    plus,
  inventory_slot:
    slab(box(66, 66, 350, 350, 40), brown) +
    ['food-apple', 'wrench', 'key-variant', 'plus']
      .map((icon, index) => {
        // Two columns, filled row by row: index 3 lands at 248, 248. Tiles of 136 at steps of 152
        // leave gaps of 16.
        const [x, y] = [96 + (index % 2) * 152, 96 + Math.floor(index / 2) * 152];
        // The lighter patch starts 16 lower than the dark tile, which leaves a shadow along the
        // top and makes the compartment look sunken. Colours match the icons by position; the
        // fourth icon has none in the list and so falls back to the dark sand.
        return (
          shape(box(x, y, 136, 136, 20), brown.dark, 6) +
          patch(box(x + 4, y + 16, 128, 116, 16), sand.base) +
          emblem(icon, x + 68, y + 74, 100, [red.base, steel.base, gold.dark][index] ?? sand.dark)
        );
      })
      .join('') +
    plus,
  vip_bronze: vipCard(bronze, night, 1),
  vip_silver: vipCard(silver, purple, 2),
  vip_gold: vipCard(gold, black, 3),
};

/**
 * Only the item is tilted. The sparkles stay outside the turn, so they keep their corners whatever
 * the item is.
 */
export default family('*.webp', things, (thing) =>
  picture(512, 512, turn(-7, 256, 256, thing), sparkle(464, 60, 28), sparkle(44, 460, 18)),
);
