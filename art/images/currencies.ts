/*
 * Draws the currency icons, the shop's treasure pictures and the rays behind rewards. Icons and
 * treasures share a square design space of 512, which thing scales to the side asked for; treasure
 * adds sparkles on top of that. halo stands apart and draws directly in a square of 1024.
 */
import {
  family,
  groundShadow,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  turn,
} from '../parts/drawing.ts';
import { ink, rarities, type Tone, tones } from '../parts/palette.ts';
import { cashBundle, chest, coin, coinStack, dustHeap, gem, hoard } from '../parts/treasure.ts';

const { gold, red, purple, pink, blue, black, silver, green, orange } = tones;

/**
 * Parts keep their 512 coordinates at any output size. A side of 128 scales them by 0.25 and one
 * of 768 by 1.5.
 */
const thing = (side: number, ...parts: string[]) =>
  picture(side, side, place(0, 0, side / 512, ...parts));
/**
 * The three sparkles come after the given parts, so they lie over the chest and its contents.
 */
const treasure = (...parts: string[]) =>
  thing(768, ...parts, sparkle(474, 44, 30), sparkle(50, 140, 24), sparkle(420, 110, 14));

const oneGem = gem(256, 256, 220, -8);

/**
 * The middle lobe is listed last and is the largest, so it overlaps the two side lobes. The face
 * follows, as it would otherwise be hidden.
 */
const pumpkin = turn(
  -6,
  256,
  290,
  solid('M228 150q-4-66 34-104l52 26q-34 28-28 78z', green, { outline: 12 }),
  ...[140, 372, 256].map((x) =>
    solid(oval(x, 298, x === 256 ? 132 : 112, x === 256 ? 172 : 152), orange, { outline: 12 }),
  ),
  shape('M138 282l50-76 44 82zM374 282l-50-76-44 82z', gold.light, 12),
  shape('M132 334l56 18 22 26 24-20h44l24 20 22-26 56-18q-24 96-124 96t-124-96z', gold.light, 12),
);

/** Rays that fade outwards, behind a single reward. */
function halo({ light, base }: Tone) {
  // User space coordinates fix the fade to the centre of the picture. With the default, relative
  // to the painted shape, a ray would fade from the middle of its own box and not from the point
  // where the rays meet.
  const fade = (id: string, colour: string, opacity: number) =>
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="512" cy="512" r="510"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${base}" stop-opacity="0"/></radialGradient>`;
  // Sixteen rays at 22.5 degrees complete the circle, alternating between 112 and 44 wide at the
  // rim. Turning about (512, 512) leaves the centre of the gradient where it is.
  const rays = Array.from({ length: 16 }, (_, index) =>
    turn(
      index * 22.5,
      512,
      512,
      patch(index % 2 ? 'M512 512l-22-510h44z' : 'M512 512l-56-510h112z', 'url(#ray)'),
    ),
  );
  return picture(
    1024,
    1024,
    fade('glow', base, 0.75),
    fade('ray', light, 0.7),
    patch(oval(512, 512, 510), 'url(#glow)'),
    ...rays,
    sparkle(170, 330, 26, light),
    sparkle(850, 290, 34, light),
    sparkle(880, 620, 18, light),
    sparkle(140, 640, 16, light),
  );
}

/**
 * hoard takes a function that draws one item at a given spot, which lets the same heap hold coins,
 * cash or gems. In the gem chest a tilt above 14 gives a pink gem, and the others leave the tone
 * undefined, as oneGem does. The common reward takes its rays from the rare colours.
 */
export default {
  'menu/wallet_icon_velno_coins.webp': thing(512, coin(256, 256, 210, -12)),
  'menu/wallet_icon_dust.webp': thing(
    512,
    dustHeap(256, 452, 1.32),
    gem(256, 104, 48, 12, purple),
    gem(120, 226, 30, -24, pink),
    gem(388, 214, 34, 26, pink),
  ),
  'dust_icon.webp': thing(
    192,
    dustHeap(256, 420, 1.36),
    sparkle(410, 150, 76, pink.light),
    sparkle(110, 190, 52, purple.light),
  ),
  'reals_currency.webp': thing(512, cashBundle(250, 270, 1.75), cashBundle(262, 190, 1.75)),
  'velno_gem_icon.webp': thing(512, oneGem),
  'halloween/halloween_currency.webp': thing(
    512,
    patch(oval(256, 462, 190, 22), ink, 0.35),
    pumpkin,
  ),
  'shop/currency_velno_gems.webp': thing(128, oneGem),
  'shop/velno_coins.webp': treasure(
    place(
      26,
      10,
      0.9,
      chest({
        body: red,
        trim: gold,
        lid: 'open',
        sign: 'crown',
        seal: purple,
        contents: hoard((x, y, tilt) => coin(x, y, 42, tilt)) + coin(200, -168, 46, 14),
      }),
    ),
    coinStack(74, 440, 7),
    coinStack(440, 440, 6),
    coinStack(360, 474, 3),
    coin(170, 452, 48, -10),
  ),
  'shop/reals.webp': treasure(
    chest({
      body: black,
      trim: silver,
      lid: 'open',
      sign: 'cash',
      seal: green,
      contents: hoard((x, y) => cashBundle(x + 8, y - 12, 0.52)),
    }),
    cashBundle(396, 432, 0.7),
    cashBundle(110, 446, 0.55),
  ),
  'shop/velno_gems_art.webp': treasure(
    groundShadow(256, 470, 230),
    chest({
      body: purple,
      trim: gold,
      lid: 'open',
      sign: 'diamond-stone',
      seal: blue,
      contents: hoard((x, y, tilt) => gem(x, y - 8, 52, tilt, tilt > 14 ? pink : undefined)),
    }),
    gem(432, 436, 64, 20),
    gem(72, 444, 50, -22, pink),
  ),
  ...family(
    'shop/shop_case_reward_rarity_*.webp',
    { common: rarities.rare, epic: rarities.epic, legendary: rarities.legendary },
    halo,
  ),
};
