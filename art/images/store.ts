/*
 * Draws the store widget, page background, car placeholder and sale badge, each composed in place
 * from shared parts.
 */
import {
  box,
  cord,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  star,
} from '../parts/drawing.ts';
import { ink, paper, tones } from '../parts/palette.ts';
import { plate } from '../parts/plate.ts';
import { coin } from '../parts/treasure.ts';
import { vehicle } from '../parts/vehicle.ts';

const { gold, red, night, steel } = tones;

/**
 * The bag follows its handle so that it covers the handle's ends, and the eyelets repeat their x
 * values, 80 and 156. The background plate is 80 larger each way and shifted by -40, which pushes
 * its edges out of the picture. Group opacity fades the car as one piece, so overlapping parts
 * don't show through.
 */
export default {
  'store_widget.webp': picture(
    256,
    256,
    coin(166, 76, 46, 14),
    cord('M80 110V70c0-56 76-56 76 0v40', 12, gold.base),
    solid('M44 92h156l18 132q2 18-16 18H42q-18 0-16-18z', red, { outline: 10 }),
    shape(star(122, 170, 50), gold.base, 7),
    ...[80, 156].map((x) => shape(oval(x, 112, 7), paper, 4)),
    sparkle(226, 34, 24),
  ),
  'store_background.webp': picture(2560, 1200, place(-40, -40, 1, plate(night, 2640, 1280))),
  'dealer/car_placeholder.webp': picture(
    640,
    400,
    `<g opacity=".6">${vehicle({ body: 'sedan', paint: steel })}</g>`,
  ),
  'velno_dawn/velno_dawn_sale_badge_background.webp': picture(
    360,
    152,
    shape('M22 58h262l-12 52H10z', red.dark, 6),
    solid('M108 4h168l-14 74H94z', red, { outline: 6, depth: 5 }),
    patch(box(100, 81, 160, 5), ink, 0.3),
    sparkle(300, 30, 24),
  ),
};
