/*
 * Draws a square icon: a gift box tilted by 8 degrees on a purple star, both centred near 138,
 * 138.
 */
import { picture, place, solid, sparkle, star, turn } from '../parts/drawing.ts';
import { giftBox } from '../parts/gift.ts';
import { tones } from '../parts/palette.ts';

export default {
  'special_offer_icon.webp': picture(
    276,
    276,
    solid(star(138, 138, 130, 12, 0.8), tones.purple, { depth: 8 }),
    turn(-8, 138, 138, place(36, 30, 0.4, giftBox(tones.red))),
    sparkle(232, 48, 30),
  ),
};
