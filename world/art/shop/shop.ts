/*
 * Builds the shop's pictures as SVG strings when the module loads and exports them in one map
 * keyed by file name. Small drawing functions each make one kind of picture, and the tables beside
 * them give the names, colours and measures that family feeds through those functions. Figures,
 * vehicles and cash are finished pictures from the sibling modules, which inset places by
 * rewriting the first width and height pair it finds. That pair must therefore be whole numbers,
 * side by side, on the outer element. Fragments paint in the order they are listed, so later ones
 * cover earlier ones.
 */
import {
  box,
  family,
  groundShadow,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  star,
} from '../../../art/parts/drawing.ts';
import { emblem } from '../../../art/parts/glyph.ts';
import { ink, paper, type Tone, tone, tones } from '../../../art/parts/palette.ts';
import { plate } from '../../../art/parts/plate.ts';
import currency from '../currency/currency.ts';
import skins from '../skins/skins.ts';
import vehicles from '../vehicles/vehicles.ts';

const { gold, red, blue, teal, purple, night, green, pink, sand, ice } = tones;

/** Another picture, in a box of this one. */
const inset = (svg: string | undefined, x: number, y: number, width: number, height = width) =>
  (svg ?? '').replace(
    /width="\d+" height="\d+"/,
    `x="${x}" y="${y}" width="${width}" height="${height}"`,
  );

/**
 * Each key becomes part of a file name and each value names a glyph. The table is used twice, so
 * offers gives both icon_offers.webp and icon_offers_selected.webp.
 */
const icons = {
  offers: 'sale',
  currencies: 'hand-coin',
  vc: 'star-circle',
  rs: 'cash-multiple',
  vip: 'crown',
  skins_accessories: 'tshirt-crew',
  skins: 'account-tie',
  hats: 'hat-fedora',
  masks: 'glasses',
  gear: 'bag-personal',
  transport: 'car',
  car_economy: 'car-hatchback',
  car_mid: 'car-estate',
  car_high: 'car-convertible',
  car_premium: 'car-sports',
  weapons: 'pistol',
  services: 'card-account-details',
  other: 'medical-bag',
};

/**
 * Takes the colour first, so that family can call the result with each glyph name. The ink copy
 * sits 7 lower and is painted first, which leaves it showing as an edge beneath the coloured one.
 */
const icon = (colour: string) => (name: string) =>
  picture(128, 128, emblem(name, 64, 68, 120, ink), emblem(name, 64, 61, 120, colour));

/**
 * The right edge is notched 26 deep at half height, from x 168 in to 142. The glyph is therefore
 * centred at 72, left of the picture's middle at 88.
 */
const ribbon = ([sign, colour]: readonly [string, Tone]) =>
  picture(
    176,
    96,
    solid('M6 10h162l-26 38 26 38H6z', colour, { outline: 7, depth: 7 }),
    emblem(sign, 74, 51, 64, ink),
    emblem(sign, 72, 46, 64, paper),
  );

/** A lit stage for whatever stands at `x`, `y`. */
const room = ([wall, x, y, radius]: readonly [Tone, number, number, number]) =>
  picture(
    2560,
    1152,
    patch(box(0, 0, 2560, 1152), wall.dark),
    ...[900, 680, 460].map((reach) =>
      patch(oval(x, y - 260, reach * 1.2, reach * 0.8), wall.base, 0.35),
    ),
    ...Array.from({ length: 16 }, (_, index) => patch(box(index * 170, 0, 8, y), ink, 0.18)),
    patch(box(0, y - 90, 2560, 1152), wall.dark),
    patch(box(0, y - 90, 2560, 1152), ink, 0.45),
    line(`M0 ${y - 90}h2560`, 6, wall.base),
    ...[-1, 1].map((side) =>
      patch(
        `M${x + side * 560} 0h${side * 90}L${x + side * radius * 0.7} ${y}H${x - side * radius * 0.5}z`,
        wall.light,
        0.1,
      ),
    ),
    shape(oval(x, y + 26, radius, radius * 0.13), wall.dark),
    shape(oval(x, y, radius, radius * 0.13), wall.base),
    line(oval(x, y, radius - 36, radius * 0.13 - 14), 5, gold.base),
  );

/** The card crops its ground and frames it, so the plate's own frame lies outside. */
const cardGround = (colour: Tone, width: number, height: number) =>
  picture(width, height, place(-20, -20, 1, plate(colour, width + 40, height + 40)));

/**
 * The heroes come after the dark panel, which begins at x 872, so they may overlap it: the racer's
 * box runs from 440 to 906. The two added hex digits make the panel translucent, which works only
 * while ink is a six-digit hex colour.
 */
const offer = (colour: Tone, ...heroes: string[]) =>
  picture(
    1696,
    896,
    plate(colour, 1696, 896, 440, 430),
    shape(box(872, 52, 740, 672, 28), `${ink}99`, 0),
    ...heroes,
    sparkle(790, 130, 40),
    sparkle(90, 330, 28),
  );

/**
 * Joined into one string, so it counts as a single fragment in a list. It belongs at the end,
 * where it covers what lies in the lower right corner.
 */
const badge = (sign: string, colour: Tone) =>
  solid(oval(400, 400, 80), colour, { depth: 8 }) + emblem(sign, 400, 398, 104, paper);

/**
 * Each list is painted in order on a 512 square. In family the boss comes after the other two and
 * overlaps both, and the red banner from y 370 to 462 then hides the lower edges of all three
 * busts, which end at 380 and 450. In business the awning's lower edge is 432 wide, exactly six
 * scallops of 72, so a change of width needs a matching change there.
 */
const services = {
  family: [
    inset(skins['captain_bust.webp'], -10, 80, 300),
    inset(skins['diva_bust.webp'], 220, 80, 300),
    inset(skins['boss_bust.webp'], 70, 80, 370),
    solid('M20 370h472l-30 46 30 46H20l30-46z', red),
    ...[176, 256, 336].map((x) => shape(star(x, 417, 30), gold.base, 5)),
  ],
  gender: [
    ...(
      [
        [160, 190, blue, 'male_1'],
        [350, 290, pink, 'female_1'],
      ] as const
    ).map(
      ([x, y, colour, name]) =>
        solid(box(x - 125, y - 135, 250, 270, 30), colour) +
        inset(skins[`${name}_bust.webp`], x - 125, y - 119, 250),
    ),
    solid(oval(160, 390, 76), gold, { depth: 8 }),
    emblem('autorenew', 160, 388, 112, ink),
  ],
  business: [
    groundShadow(256, 456, 224),
    solid(box(76, 130, 360, 320, 8), sand),
    solid(box(136, 56, 240, 90, 16), night, {
      on: emblem('cash-multiple', 256, 100, 70, gold.base),
    }),
    solid(box(110, 290, 90, 160, 6), teal, { depth: 7 }),
    solid(box(230, 290, 170, 100, 6), ice, { depth: 7 }),
    solid(`M80 170h352l40 80${'q-36 44-72 0'.repeat(6)}z`, red, {
      on: patch('M138 170h59l-13 120h-84zM256 170h59l17 120h-76zM373 170h59l60 120h-82z', paper),
    }),
    badge('plus-thick', green),
  ],
};

/**
 * Later spreads would replace equal keys, so the name patterns have to stay distinct. A room is
 * given as wall tone, x, y and radius of its stage: the wardrobe's y of 950 starts the floor at
 * 860. A name absent from skins, vehicles or currency is drawn as nothing by inset, so renaming a
 * picture there leaves a gap in an offer and raises no error.
 */
export default {
  ...family('icon_*.webp', icons, icon('#c9d6f7')),
  ...family('icon_*_selected.webp', icons, icon(gold.base)),
  ...family('badge_*.webp', { hot: ['fire', red], best: ['thumb-up', green] } as const, ribbon),
  ...family('card_*.webp', { blue, teal }, (colour) => cardGround(colour, 728, 340)),
  'card_purple.webp': cardGround(purple, 632, 752),
  ...family(
    'room_*.webp',
    {
      showroom: [night, 1748, 690, 640],
      wardrobe: [tone('#dbb0ff', '#54309c', '#26184f'), 1650, 950, 340],
      armoury: [tone('#7fe6d6', '#1f5f6e', '#11283f'), 1748, 770, 440],
    } as const,
    room,
  ),
  ...family('*.webp', services, (parts) => picture(512, 512, ...parts, sparkle(470, 50, 28))),
  'offer_racer.webp': offer(
    red,
    inset(vehicles['coupe.webp'], 20, 300, 800, 500),
    inset(skins['racer.webp'], 440, 70, 466, 800),
  ),
  'offer_boss.webp': offer(
    purple,
    inset(vehicles['suv.webp'], 30, 300, 800, 500),
    inset(skins['boss.webp'], 130, 70, 466, 800),
    inset(currency['cash_3.webp'], 510, 560, 320),
  ),
  'offer_newbie.webp': offer(
    teal,
    inset(skins['tourist.webp'], 90, 90, 440, 754),
    inset(vehicles['scooter.webp'], 220, 420, 720, 450),
  ),
};
