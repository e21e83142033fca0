/*
 * Draws the pieces of the Halloween event's screens: sprayed signs, plates, cards, locks, gifts,
 * coins and masks. Shared builders come first, and the table of pieces calls them with sizes and
 * tones to make finished pictures. Reward slots and rating gifts are kept as plain colour data
 * instead and are drawn at the export, where the groups are merged under a common file name
 * prefix. The order inside a picture is the order of painting, so later parts cover earlier ones.
 */
import {
  box,
  cord,
  family,
  flip,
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
  within,
} from '../../parts/drawing.ts';
import { ink, paper, type Tone, tone, tones } from '../../parts/palette.ts';
import { plate } from '../../parts/plate.ts';
import { bat, chance, faded, ghost, pumpkin, times } from '../../parts/scenery.ts';
import { skull } from '../../parts/skull.ts';
import { cobweb, gift, sweet, twinkle } from '../../parts/spooky.ts';

const { black, blue, bronze, gold, green, orange, pink, purple, red, silver, teal } = tones;
/**
 * The event's own violet, used for the plain cards and the anomaly board.
 */
const dusk = tone('#7a5cc8', '#3d2a78', '#26164f');
const deep = '#1d1040';
const slime = '#b6f25a';

/** Paint from a can: a line with a mist around it. */
const spray = (path: string, colour: string, width = 12) =>
  faded(0.18, line(path, width * 2, colour)) + line(path, width, colour);

/**
 * The lock is designed 72 high and scaled by height alone. At 75 by 82 the factor is about 1.14,
 * which makes the 64-wide design about 73 wide, so it still fits. A narrower picture would cut it
 * off.
 */
const padlock = (width: number, height: number) =>
  picture(
    width,
    height,
    place(
      0,
      0,
      height / 72,
      cord('M19 34V22a13 13 0 0 1 26 0v12', 6, silver.base, 4),
      solid(box(7, 30, 50, 38, 9), gold, { depth: 4, outline: 5 }),
      patch(`${oval(32, 45, 6)}M29 46h6l2 13h-10z`, ink),
    ),
  );

/**
 * Designed for a square of 200. rating_check scales it by 0.35, which brings it to 70, the width
 * of that picture.
 */
const tick =
  cord('M40 108l42 44 80-100', 30, green.base, 10) + line('M40 102l42 42 76-94', 8, green.light);

/**
 * The cobweb's colour gets two more hex digits for its opacity: '#7a5cc8' becomes '#7a5cc870',
 * about 44 percent. This needs a material whose light colour is written with six digits. The clip
 * is inset by 8 to keep the web off the rim. Without a y, the plate gets 45 percent of the height,
 * about 178 for a slot of 396.
 */
const card = (material: Tone, width: number, height: number, y = height * 0.45) =>
  plate(material, width, height, width / 2, y) +
  within(
    box(8, 8, width - 16, height - 16, 16),
    place(8, 8, 1, cobweb(110, `${material.light}70`)),
  );

/**
 * The keys are the endings of the file names, and the tone is the one thing in which the slots
 * differ.
 */
const slots = { bg: dusk, bg_claimable: green, bg_special: purple, bg_special_gold: gold };

/** A strip whose ends are cut at a slant and whose middle may be stretched. */
const strip = (width: number, height: number) => `M16 4H${width - 4}l-12 ${height - 8}H4z`;

/**
 * The sweets come before the pumpkin so that they stick out from behind it. One half of the bow is
 * drawn and mirrored about x = 0, and the knot then covers the seam.
 */
const basket = [
  place(-46, -70, 0.62, turn(-50, 0, 0, sweet(pink))),
  place(50, -72, 0.62, turn(40, 0, 0, sweet(teal))),
  place(0, -84, 0.6, turn(80, 0, 0, sweet(purple))),
  place(0, 104, 0.84, pumpkin(1, 0)),
  pair(0, solid('M0-58C20-96 66-92 58-62 50-42 24-48 0-58z', purple, { depth: 5, outline: 6 })),
  shape(oval(0, -58, 13), purple.light, 6),
].join('');

/**
 * The pair is spread into the first two arguments of gift, so its order decides which part of the
 * wrapping gets which tone.
 */
const ratingGifts: Record<number, [Tone, Tone]> = {
  1: [gold, red],
  2: [silver, blue],
  3: [bronze, teal],
  4: [purple, gold],
  5: [blue, orange],
  6: [green, purple],
};

/**
 * The face is clipped to a radius of 60, just within the ring of 62, so a large pumpkin cannot
 * spill over the rim. The coin not yet found uses the dusk shades moved one step darker, ending in
 * the deep violet, with a face at a fifth of full strength.
 */
const coin = (material: Tone, face: string) =>
  solid(oval(87, 87, 80), material, { depth: 8, outline: 7 }) +
  shape(oval(87, 87, 62), material.dark, 4) +
  within(oval(87, 87, 60), place(87, 134, 0.41, face));

/**
 * A card of 350 by 440 placed at (24, 18) has its centre at (199, 238), which is also the centre
 * of the picture and of the turn. Tilted by 5 degrees it reaches about 194 to the side and 234 up
 * and down, so the margins are just wide enough; a larger angle would soon cut its corners.
 */
const specialCard = (material: Tone) =>
  picture(
    398,
    476,
    turn(
      5,
      199,
      238,
      place(24, 18, 1, card(material, 350, 440, 160), patch(box(12, 316, 326, 112, 14), ink, 0.4)),
    ),
  );

const board = 'M24 26L1660 8l18 580-1668 16z';
/**
 * Shared by the claim arrows and both rating arrows, the right one being mirrored. Strokes shrink
 * with the drawing, so the smaller copies ask for a wider line: 15 at a scale of 0.54 comes out at
 * about 8.
 */
const arrow = 'M10 60Q60 40 116 62M84 26l36 37-42 28';

/**
 * The keys complete the file names, and the values are finished pictures. In the swirl mask the
 * five swirls fade from full strength to 0.28. On the anomaly board the seeds for x run from 0 to
 * 13 and those for y from 20 to 33, so that the scratches do not fall along a diagonal.
 */
const pieces = {
  graffiti_cross: picture(
    253,
    209,
    faded(
      0.75,
      times(3, (at) =>
        turn(
          at * 14 - 12,
          26 + at * 52,
          164,
          spray(`M${26 + at * 52} 136v56m-17-38h34`, pink.dark, 8),
        ),
      ),
    ),
  ),
  graffiti_star: picture(
    213,
    208,
    turn(-14, 106, 110, spray('M50 184L106 30l54 156L26 88l162-2z', purple.base, 10)),
  ),
  graffiti_claim_arrows: picture(
    585,
    192,
    place(2, 4, 0.8, spray(arrow, slime)),
    turn(-32, 60, 150, place(20, 116, 0.62, spray(arrow, slime, 14))),
    spray('M130 142q150-14 280-4M190 166q100-10 180-4', slime, 8),
  ),
  header_arrow: picture(
    234,
    271,
    spray('M30 30q70 0 60 60t-50 20q-10-50 60-30M40 120q-10 70 36 104M36 226l46 4-6-46', slime, 9),
  ),
  header_crown: picture(
    143,
    151,
    turn(
      12,
      72,
      90,
      solid('M26 124L14 56l34 26 24-46 24 46 34-26-12 68z', gold, { depth: 7, outline: 7 }),
      shape(oval(72, 102, 10), purple.base, 4),
    ),
  ),
  header_swirl_mask: picture(
    1073,
    218,
    times(5, (at) =>
      faded(
        1 - at * 0.18,
        place(
          90 + at * 215,
          at % 2 ? 70 : 150,
          1,
          line(
            'M0 0a14 14 0 0 1 28 0 30 30 0 0 1-60 0 48 48 0 0 1 96 0 66 66 0 0 1-132 0 84 84 0 0 1 168 0',
            15,
            '#fff',
          ),
        ),
      ),
    ),
  ),
  info_button: picture(
    80,
    88,
    shape(oval(40, 47, 35), ink, 6),
    solid(oval(40, 40, 35), gold, { depth: 5, outline: 6 }),
    line('M29 31q2-12 13-11t9 13q-2 5-10 9v4M41 59v.5', 8),
  ),
  clock: picture(
    48,
    52,
    shape(oval(24, 28, 21), ink, 4),
    shape(oval(24, 24, 21), orange.base, 4),
    shape(oval(24, 24, 14), paper, 2),
    line('M24 15v10l7 4', 4),
  ),
  timer_plate_base: picture(642, 75, shape(strip(642, 75), deep, 6)),
  timer_plate_accent_mask: picture(642, 75, patch('M18 7h8l-10 55H627l-1 6H8z', '#fff')),
  next_reward_plate: picture(
    738,
    74,
    shape(strip(738, 74), deep, 6),
    line('M22 11H725l-9 52H13z', 3, purple.base),
  ),
  level_requirement_bg: picture(
    693,
    115,
    solid(strip(693, 115), tone(red.base, '#7a1c38', '#55142c'), { depth: 6, outline: 6 }),
    pair(346, place(48, 57, 0.4, turn(-10, 0, 0, skull))),
  ),
  side_panel_bg: picture(
    494,
    924,
    `<path d="M12 6H482V900l-40 16-44-14-50 16-56-16-50 14-60-14-56 16-60-16-54 12z" fill="${deep}" fill-opacity=".88" stroke="${dusk.base}" stroke-width="5"/>`,
  ),
  tab_selected_bg: picture(
    507,
    186,
    solid('M14 12L476 5l26 86-30 82H330q-6 14-14 0H130q-10 16-20 0L5 176z', orange, {
      depth: 8,
      outline: 7,
      on:
        place(500, 0, 1, turn(90, 0, 0, cobweb(150, orange.dark))) +
        patch(oval(80, 90, 55), gold.base, 0.6),
    }),
  ),
  lock: padlock(64, 72),
  special_reward_card_lock: padlock(75, 82),
  check: picture(200, 200, tick),
  rating_check: picture(70, 66, place(0, -2, 0.35, tick)),
  gift: picture(264, 264, place(132, 136, 1.02, gift(purple, orange))),
  gift_pumpkin: picture(264, 264, place(132, 140, 1, basket), twinkle(232, 44, 22)),
  gift_freak: picture(
    292,
    292,
    place(176, 176, 0.86, turn(14, 0, 0, ghost())),
    place(136, 186, 0.92, gift(black, green, place(0, -2, 0.62, skull))),
    twinkle(48, 70, 22),
  ),
  reward_ribbon_mask: picture(231, 74, patch('M0 10L231 0l-14 32 14 32L0 74l14-32z', '#fff')),
  reward_slot_current_frame: picture(333, 392, spray(box(12, 9, 309, 374, 22), slime, 9)),
  leaderboard_marker: picture(57, 70, solid('M7 7l44 28L7 63z', orange, { depth: 4, outline: 6 })),
  leaderboard_row_dots_mask: picture(
    216,
    129,
    times(96, (at) => {
      // The 96 dots form 8 rows of 12.
      const [column, row] = [at % 12, Math.floor(at / 12)];
      // Odd rows move by 9, half the spacing, and the radius falls from 7 in the first column to
      // 0.95 in the last, so the pattern thins out to the right.
      return patch(oval(4 + column * 18 + (row % 2) * 9, 2 + row * 18, 7 - column * 0.55), '#fff');
    }),
  ),
  rating_claim_frame: picture(120, 121, spray(box(8, 7, 105, 107, 10), slime, 7)),
  // A long score reaches into its left half.
  rating_claim_arrow_left: picture(133, 118, place(62, 24, 0.54, spray(arrow, slime, 15))),
  rating_claim_arrow_right: picture(74, 69, flip(37, place(0, 2, 0.54, spray(arrow, slime, 15)))),
  anomaly_board_bg: picture(
    1687,
    612,
    solid(board, dusk, {
      depth: 10,
      on: [
        times(5, (at) => line(`M0 ${96 + at * 92}l1700-14`, 4, dusk.dark)),
        times(14, (at) =>
          line(
            `M${chance(at) * 1500} ${50 + chance(at + 20) * 400}q60-10 140 0`,
            3,
            `${dusk.light}50`,
          ),
        ),
        patch('M0 472l1700-14v200H0z', deep, 0.8),
        place(24, 26, 1, cobweb(170, `${dusk.light}b0`)),
        place(1150, 90, 0.6, turn(14, 0, 0, bat(-0.3))),
      ].join(''),
    }),
  ),
  anomaly_coin: picture(174, 174, coin(tone(dusk.base, dusk.dark, deep), faded(0.2, pumpkin(0)))),
  anomaly_coin_found: picture(
    180,
    176,
    coin(tone(gold.light, gold.base, purple.dark), pumpkin()),
    twinkle(152, 28, 22),
  ),
  special_reward_card_bg: specialCard(purple),
  special_reward_card_bg_ready: specialCard(orange),
  special_reward_card_rays: picture(
    400,
    399,
    patch(star(196, 196, 168, 14, 0.6), purple.light, 0.45),
  ),
  shop_slot_bg: picture(
    264,
    368,
    card(dusk, 264, 368),
    patch(box(12, 274, 240, 82, 14), ink, 0.55),
  ),
};

/**
 * The pieces are already pictures and pass through unchanged. Later groups win when names clash: a
 * piece called reward_slot_bg would be replaced by the slot of that name.
 */
export default {
  ...family('halloween_*.webp', pieces, (drawn) => drawn),
  ...family('halloween_reward_slot_*.webp', slots, (material) =>
    picture(312, 396, card(material, 312, 396)),
  ),
  ...family('halloween_rating_gift_*.webp', ratingGifts, (wrapping) =>
    picture(196, 196, place(98, 102, 0.8, gift(...wrapping))),
  ),
};
