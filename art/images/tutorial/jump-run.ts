/*
 * Draws three tutorial panels of a runner on a street at dusk. Each exported entry describes a
 * pose as joint coordinates; the runner is built from it around the hips at 0, 0, then placed and
 * scaled inside a panel. The panel supplies sky, houses and ground, clips all it is given to its
 * rounded frame and strokes that frame last. Two of the panels also show the button with a finger,
 * which the frame cuts off.
 */
import {
  box,
  cord,
  groundShadow,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  turn,
  within,
} from '../../parts/drawing.ts';
import { complexions, hairColours } from '../../parts/figure.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, paper, tones } from '../../parts/palette.ts';
import { chance, times } from '../../parts/scenery.ts';

const skin = complexions.tan;

/** From the hips: the lean of the body, and the far and the near arm and leg with their ends. */
type Limb = [elbowX: number, elbowY: number, endX: number, endY: number];
/**
 * In both pairs the far limb comes first and is painted in dark shades. Legs reuse the limb tuple,
 * so there its elbow values are the knee.
 */
type Pose = { lean: number; arms: [Limb, Limb]; legs: [Limb, Limb]; isTired?: boolean };

/**
 * Assembles the figure facing right. Only arms, torso and head take the lean; legs are given in
 * upright coordinates, so changing the lean leaves the feet where they are.
 */
function runner({ lean, arms, legs, isTired }: Pose) {
  // Starts at the shoulder, 0, -88. The sleeve covers 55 percent of the way to the elbow: for an
  // elbow at 52, -110 it ends at 28.6, -100.1.
  const arm = ([x, y, endX, endY]: Limb, shade: 'base' | 'dark') =>
    cord(`M0-88L${x} ${y} ${endX} ${endY}`, 19, skin[shade]) +
    cord(`M0-88L${x * 0.55} ${-88 + (y + 88) * 0.55}`, 25, tones.orange[shade]) +
    shape(oval(endX, endY, 14), skin[shade], 6);
  // The shoe is drawn for a shin pointing straight down, which atan2 reports as 90 degrees, hence
  // the subtraction. A knee at 58, 36 and an end at 44, 102 give about 102, so the shoe turns by
  // 12.
  const leg = ([x, y, endX, endY]: Limb, shade: 'base' | 'dark') =>
    cord(`M0 0L${x} ${y} ${endX} ${endY}`, 28, tones.blue[shade]) +
    turn(
      (Math.atan2(endY - y, endX - x) * 180) / Math.PI - 90,
      endX,
      endY,
      shape(`M${endX - 18} ${endY - 2}h32q26 6 26 26h-58z`, tones.white[shade], 6),
    );
  const head = [
    solid(oval(6, -146, 37, 39), skin, { depth: 6, outline: 6 }),
    solid('M-28-128c-22-50 8-68 38-66q22 2 38-6c4 26-20 34-46 34l-8 30z', hairColours.brown, {
      depth: 5,
      outline: 6,
    }),
    isTired ? line('M16-148q7 6 14 0', 4) : patch(oval(24, -148, 4.5, 7), ink),
    isTired ? patch(oval(24, -126, 7, 8), ink) : line('M14-128q10 8 20-1', 4),
  ];
  // Painted from far to near: far arm, both legs, torso and head, near arm. The lean pivots on the
  // hips, so the torso stays joined to the legs.
  return [
    turn(lean, 0, 0, arm(arms[0], 'dark')),
    leg(legs[0], 'dark'),
    leg(legs[1], 'base'),
    turn(
      lean,
      0,
      0,
      solid(box(-30, -112, 60, 118, 22), tones.orange, { depth: 8, outline: 6 }),
      ...head,
      arm(arms[1], 'base'),
    ),
  ].join('');
}

/** The street in a frame. */
function panel(...parts: string[]) {
  const frame = box(8, 8, 473, 503, 28);
  // Houses step by 72 and are 66 wide, leaving gaps of 6, and seven of them span the 489 width.
  // The ground is painted afterwards from y 390 and hides their feet. Windows alternate between
  // two columns by floor.
  const houses = times(7, (index) => {
    const top = 190 + chance(index + 4) * 110;
    return (
      patch(box(index * 72 - 6, top, 66, 260), tones.night.base) +
      times(4, (floor) =>
        patch(
          box(index * 72 + 8 + (floor % 2) * 24, top + 16 + floor * 22, 12, 12),
          tones.gold.base,
          0.5,
        ),
      )
    );
  });
  return picture(
    489,
    519,
    '<linearGradient id="dusk" x2="0" y2=".75"><stop stop-color="#3a5ca8"/><stop offset="1" stop-color="#ffcf8a"/></linearGradient>',
    within(
      frame,
      patch(frame, 'url(#dusk)'),
      houses,
      patch(box(0, 390, 489, 130), tones.night.dark),
      line('M0 392h489', 6, tones.night.light),
      ...parts,
    ),
    line(frame, 10),
  );
}

/** The client's run button under a finger, inside `ring`. */
const button = (ring: string) =>
  place(
    378,
    408,
    1,
    ring,
    solid(oval(0, 0, 54), tones.gold, { depth: 7 }),
    emblem('run-fast', -2, -2, 68, ink),
    turn(
      -32,
      30,
      34,
      solid(box(10, 26, 44, 130, 22), skin, { depth: 6, outline: 6 }),
      patch(box(21, 36, 22, 26, 10), skin.light),
    ),
  );

/**
 * The hold ring is an arc of three quarters, clockwise from the top. In the energy pose the hands
 * reach the knees only through the lean: 74, -2 turned by 46 degrees lands near 53, 52, beside the
 * knee at 44, 48, so lean and arms must change together.
 */
export default {
  'ftue_jump_run_double_tap.webp': panel(
    groundShadow(190, 440, 80),
    line('M50 410q10-70 50-110M92 420q6-40 30-66', 7, paper),
    place(
      200,
      250,
      1,
      runner({
        lean: 4,
        arms: [
          [52, -110, 74, -164],
          [-54, -80, -88, -110],
        ],
        legs: [
          [-26, 56, -88, 58],
          [66, -6, 50, 58],
        ],
      }),
    ),
    button(line(oval(0, 0, 70), 7, paper) + line(oval(0, 0, 86), 5, paper)),
    solid(box(330, 246, 96, 62, 20), tones.red, { depth: 5, outline: 6 }),
    line('M350 268l18 20m0-20l-18 20M384 268c4-14 24-10 20 2q-4 10-20 20h24', 8, paper),
    sparkle(340, 70, 26),
  ),
  'ftue_jump_run_hold.webp': panel(
    groundShadow(196, 440, 100),
    line('M36 190h100M60 232h70M28 274h84', 8, paper),
    place(
      200,
      304,
      1.05,
      runner({
        lean: 18,
        arms: [
          [44, -58, 76, -104],
          [-54, -66, -42, -16],
        ],
        legs: [
          [-40, 54, -106, 40],
          [58, 36, 44, 102],
        ],
      }),
    ),
    button(cord('M0-74a74 74 0 1 1-74 74', 11, tones.green.base, 4)),
  ),
  'ftue_jump_run_energy.webp': panel(
    groundShadow(216, 452, 100),
    place(
      190,
      312,
      1.05,
      runner({
        lean: 46,
        isTired: true,
        arms: [
          [40, -50, 74, -2],
          [26, -40, 62, 14],
        ],
        legs: [
          [44, 48, 38, 106],
          [24, 52, -4, 108],
        ],
      }),
    ),
    ...[
      [372, 170],
      [388, 226],
      [336, 132],
    ].map(([x, y]) => shape(`M${x} ${y}c-18 22-10 32 0 32s18-10 0-32z`, tones.ice.base, 4)),
    shape(box(84, 52, 356, 46, 23), tones.night.dark),
    solid(box(92, 60, 326, 30, 15), tones.red, { depth: 4, outline: 0 }),
    solid(oval(84, 75, 42), tones.gold, { depth: 6 }),
    emblem('lightning-bolt', 84, 75, 56, ink),
  ),
};
