/*
 * Builds the wide backgrounds of promotion cards, and the pieces that go with them, as markup
 * strings. A ground starts from `plate` and then puts its scenery within a box inset by 12 on each
 * side, which leaves the plate's two border lines, at 3 and 9 from the edge, uncovered. The
 * free-standing sparkles, and in one ground the chest and gems, are added after that and so lie on
 * top.
 */
import {
  box,
  line,
  oval,
  pair,
  patch,
  place,
  shape,
  solid,
  sparkle,
  star,
  turn,
  within,
} from './drawing.ts';
import { giftBox } from './gift.ts';
import { ink, type Tone, tone, tones } from './palette.ts';
import { plate } from './plate.ts';
import { chest, gem, hoard } from './treasure.ts';
import { carnivalMask, crown, guitar, headphones, starGlasses, wing } from './wear.ts';

// The grounds of the promotions' cards, 1696 by 896, which their banners repeat.

const { gold, night, ice, purple, red, white, orange, pink } = tones;

/**
 * The towers stand 80 apart but are 81 wide, so neighbours overlap by 1 and no seam shows. They
 * run from x = -20 to 1741, past both sides of the card.
 */
const towers = Array.from({ length: 22 }, (_, index) => {
  // Scatters the heights between 90 and 219, the same on every load: index 1 gives 90 + 67 = 157,
  // index 2 gives 90 + 134 % 130 = 94.
  const height = 90 + ((index * 67) % 130);
  // The box is 140 taller than the tower, so each foot ends at y = 900, below the card's 896.
  return patch(box(index * 80 - 20, 760 - height, 81, height + 140), '#1a1b52');
});

/** The sun rises over the city, behind a chest of gems. */
export const dawnGround = () =>
  plate(tone('#ffd9a0', '#5b3fa8', '#1d2160'), 1696, 896, 1340, 440) +
  within(
    box(12, 12, 1672, 872, 14),
    patch(oval(1340, 470, 430), pink.base, 0.35),
    patch(star(1340, 470, 470, 18, 0.62), orange.base, 0.7),
    patch(oval(1340, 470, 300), gold.base),
    patch(oval(1340, 470, 240), gold.light, 0.7),
    ...towers,
    patch(box(0, 760, 1696, 140), ink, 0.6),
  ) +
  place(
    1030,
    170,
    1.2,
    chest({
      body: night,
      trim: gold,
      lid: 'open',
      sign: 'weather-sunset-up',
      seal: orange,
      contents: hoard((x, y, tilt) => gem(x, y, 50, tilt)),
    }),
  ) +
  gem(1060, 330, 54, -20) +
  gem(1480, 170, 44, 18) +
  sparkle(1190, 150, 38, ice.light) +
  sparkle(1620, 330, 30);

/** Holds a title. */
export const ribbon = (colour: Tone, width: number, height: number) =>
  solid(
    `M16 10L${width - 6} 4l-22 ${height / 2 - 4} 14 ${height / 2 - 12}L6 ${height - 4}z`,
    colour,
    {
      outline: 7,
      depth: 6,
    },
  );

/** 936 by 204. */
export const bonusPanel = () =>
  shape(box(4, 4, 928, 196, 28), `${ink}e6`) +
  patch(oval(112, 102, 88), ice.base, 0.22) +
  line(box(12, 12, 912, 180, 21), 5, gold.base);

/** 190 by 190. */
export const bonusGem = () => gem(95, 88, 80, -10);

/** Accessories burst from a present. */
export const bonusGround = () =>
  plate(tone('#7fe6d6', '#1b8a94', '#123a5e'), 1696, 896, 900, 700) +
  within(
    box(12, 12, 1672, 872, 14),
    place(470, 400, 0.84, pair(512, place(150, 30, 1.15, wing(white)))),
    turn(-38, 240, 700, place(40, 490, 0.78, guitar(red))),
    turn(-12, 500, 760, place(370, 640, 0.52, starGlasses())),
    turn(14, 1460, 480, place(1290, 310, 0.68, carnivalMask(purple))),
    turn(12, 1240, 640, place(1130, 520, 0.44, headphones(orange))),
    place(715, 548, 0.7, giftBox(red)),
    turn(-6, 895, 520, place(765, 420, 0.5, crown())),
  ) +
  sparkle(1580, 170, 40) +
  sparkle(470, 520, 30) +
  sparkle(1260, 430, 24);
