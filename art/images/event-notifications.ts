/*
 * Draws the parts of an event notice: ribbons in two tones, a crown, a duel badge and a spark.
 * Symmetrical pieces are described for one side and mirrored about a middle x, which therefore has
 * to match the middle of the artwork.
 */
import {
  box,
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
  turn,
  within,
} from '../parts/drawing.ts';
import { ink, type Tone, tones } from '../parts/palette.ts';
import { skull } from '../parts/skull.ts';

/** A ribbon whose tails lie behind it. */
function bar(tone: Tone) {
  const face = 'M62 6h668l-12 84h-644z';
  // The stripes start 56 apart from 0 to 728 and run past the ribbon's slanted ends, so they need
  // the clip to the face.
  const stripes = Array.from({ length: 14 }, (_, index) =>
    patch(`M${index * 56} 0h26l-34 106h-26z`, tone.light, 0.14),
  );
  return picture(
    792,
    106,
    pair(396, shape('M110 26H6l28 37-28 37h104z', tone.dark, 6), patch('M74 90h36v10z', ink, 0.6)),
    solid(face, tone, { depth: 9, outline: 6 }),
    within(face, ...stripes),
    line('M92 77h608', 3, tone.light),
  );
}

/**
 * The sword stands upright about x = 104, the middle of the 208-wide duel picture. Turned by 45
 * degrees there and mirrored about the same x, it gives a crossed pair.
 */
const sword =
  solid('M104 6l16 22v118h-32V28z', tones.silver, { depth: 6, outline: 7 }) +
  shape(box(96, 158, 16, 36, 6), tones.brown.base, 7) +
  shape(box(72, 144, 64, 16, 8), tones.gold.base, 7) +
  shape(oval(104, 198, 11), tones.gold.base, 7);

const gem = (x: number, y: number, size: number, tone: Tone) =>
  solid(oval(x, y, size), tone, { depth: 3, outline: 6 });

/**
 * Scaling the swords by 1.2 with an offset of -21 keeps their crossing in place, since 104 * 1.2 -
 * 21 is 103.8, and the skull at 104 then covers it.
 */
export default {
  ...family(
    'event_notifications/event_notice_bar_*.webp',
    { gold: tones.gold, purple: tones.purple },
    bar,
  ),
  'event_notifications/event_notice_crown.webp': picture(
    261,
    217,
    // The banner's middle is at x = 109.5.
    place(
      0,
      0,
      0.84,
      solid('M44 180 20 52l62 44 48-72 49 72 62-44-24 128z', tones.gold),
      pair(130.5, gem(22, 46, 14, tones.gold)),
      gem(130.5, 20, 15, tones.red),
      gem(130.5, 86, 13, tones.ice),
    ),
  ),
  'event_notifications/event_notice_icon_duel.webp': picture(
    208,
    208,
    place(-21, -21, 1.2, pair(104, turn(45, 104, 104, sword))),
    place(104, 104, 0.52, skull),
  ),
  'event_notifications/event_notice_spark.webp': picture(
    160,
    160,
    sparkle(80, 80, 62, tones.gold.base),
    sparkle(80, 80, 44, '#fff'),
  ),
};
