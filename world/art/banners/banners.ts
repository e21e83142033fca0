/*
 * Composes wide promotion pictures in which the offer fills a middle area and the rest stays
 * empty. Three are parts moved into that area by `card`, one of them taken ready from the shop's
 * pictures; the showroom is cut to the same area by `poster`.
 */
import { box, line, patch, picture, place, sparkle, within } from '../../../art/parts/drawing.ts';
import { ink, tones } from '../../../art/parts/palette.ts';
import {
  bonusGem,
  bonusGround,
  bonusPanel,
  dawnGround,
  ribbon,
} from '../../../art/parts/promotions.ts';
import { coast, lights } from '../../../art/parts/scenery.ts';
import { vehicle } from '../../../art/parts/vehicle.ts';
import shop from '../shop/shop.ts';

const { gold, purple, red, ice } = tones;

/** A card where the offer layouts expect it. */
const card = (...parts: string[]) => picture(2560, 1184, place(432, 144, 1, ...parts));

/**
 * Begins where `card` puts its parts. 432 + 1696 is 2128, which leaves 432 on the right as well.
 */
const poster = box(432, 144, 1696, 936, 28);

/**
 * The frame lines stand outside `within`, so the cut does not halve them.
 */
export default {
  'showroom.webp': picture(
    2560,
    1184,
    within(
      poster,
      place(
        320,
        100,
        1,
        coast(lights.dusk, 430, 0, [960, 250, 180]),
        place(440, 170, 1.65, vehicle({ body: 'supercar', paint: gold })),
      ),
      patch('M400 850l1760-30v280H400z', ink, 0.92),
      line('M400 850l1760-30', 8, gold.base),
    ),
    line(poster, 14),
    line(box(441, 153, 1678, 918, 20), 5, gold.base),
    sparkle(1700, 470, 44),
  ),
  'racer.webp': card(shop['offer_racer.webp']),
  'dawn.webp': card(
    dawnGround(),
    place(232, 12, 1, ribbon(purple, 860, 104)),
    place(40, 660, 1, bonusPanel(), place(16, 6, 1, bonusGem()), sparkle(180, 26, 38, ice.light)),
  ),
  'bonus.webp': card(bonusGround(), place(232, 12, 1, ribbon(red, 860, 88))),
};
