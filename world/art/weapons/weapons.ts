/*
 * Draws six weapons, each lying level with its muzzle or thick end to the right, and lets the
 * export tilt them all alike. A weapon is a string of outlined parts, and the order of the parts
 * is what makes them look joined, since later ones hide the ends of earlier ones.
 */
import {
  box,
  cord,
  family,
  line,
  oval,
  patch,
  picture,
  place,
  solid,
  sparkle,
  turn,
} from '../../../art/parts/drawing.ts';
import { type Tone, tones } from '../../../art/parts/palette.ts';

const { gold, steel, black, brown, sand, red, white, silver } = tones;
const part = (path: string, tone: Tone, on = '') => solid(path, tone, { outline: 7, depth: 8, on });
/**
 * Gathers all strokes into one path, 14 apart from x on. A count of 5 from x 190 ends at 246, so
 * the part beneath must be wider than 14 * (count - 1).
 */
const ribs = (x: number, y: number, count: number, height: number, colour: string) =>
  line(
    Array.from({ length: count }, (_, index) => `M${x + index * 14} ${y}v${height}`).join(''),
    4,
    colour,
  );
/**
 * The guard is a U that leaves x, y, drops by 34 and comes back to the same height 56 further
 * right.
 */
const trigger = (x: number, y: number, tone: Tone) =>
  cord(`M${x} ${y}v18q0 16 18 16h20q18 0 18-18v-16`, 5, tone.base, 5) +
  line(`M${x + 22} ${y}q0 14 10 20`, 7);

/**
 * The trigger starts at y 192 and the frame, painted after it, reaches down to 194, so the guard's
 * open ends are hidden. The slide comes last and covers the frame's upper edge in the same way.
 */
const pistol = (metal: Tone, grip: Tone) =>
  place(
    -64,
    -30,
    1.2,
    part(box(470, 124, 30, 30, 4), black),
    part('M166 118l-20-14-8 14 24 24zM452 108v-16h16l6 16zM184 108v-14h22v14z', black),
    trigger(262, 192, metal),
    part(
      'M160 156h300v24l-14 14H272l-26 118q-2 10-14 10h-72q-14 0-10-14l30-102q2-14-24-20z',
      metal,
    ),
    part('M196 204h54l-22 98h-60z', grip, patch(oval(208, 252, 9), gold.base)),
    part(
      'M160 120q0-14 14-14h296q14 0 14 14v44H160z',
      metal,
      ribs(190, 120, 5, 32, metal.dark) + patch(box(320, 116, 60, 18, 4), black.dark),
    ),
  );

/**
 * The receiver reaches y 212 and so covers the tops of the magazine and the trigger guard, which
 * start at 204 and 208. The fore-end is last and hides the receiver's front edge.
 */
const rifle = (metal: Tone, wood: Tone) =>
  [
    part(box(480, 166, 130, 16, 3), metal),
    part('M566 168v-40h12l12 40zM470 146h70l12 22h-82z', metal),
    part('M30 176l140-14v48L44 262q-14 4-14-10z', wood),
    part('M196 204h46l-18 88q-2 8-12 8h-28q-10 0-8-10z', wood),
    trigger(242, 208, metal),
    part(
      'M306 204h56q6 60 50 96l-40 36q-60-50-66-132z',
      metal,
      line('M326 224q8 52 50 92M344 224q8 46 46 80', 4, metal.dark),
    ),
    part(
      'M164 164q4-20 28-20h200v68H164z',
      metal,
      patch(box(280, 158, 70, 14, 4), black.dark) + line('M170 182h216', 4, metal.dark),
    ),
    part(box(384, 146, 110, 58, 12), wood, ribs(410, 162, 5, 24, wood.dark)),
  ].join('');

/**
 * The two shells lean by 14 degrees, each about its own centre line. Their gold bases are 2 wider
 * on both sides and painted over the red.
 */
const shotgun = [
  part(box(300, 158, 310, 22, 4), steel),
  part(box(300, 180, 270, 20, 8), black),
  part('M26 196l110-14 24 8 40-24v44q-30 6-44 30l-22-6-92 42q-14 4-16-10z', brown),
  trigger(214, 208, black),
  part('M194 168q4-14 22-14h110v58H194z', steel, patch(box(250, 168, 56, 16, 6), black.dark)),
  part(box(376, 176, 134, 42, 16), brown, ribs(400, 186, 7, 22, brown.dark)),
  ...[350, 400].map((x) =>
    turn(14, x, 290, part(box(x, 252, 30, 70, 6), red), part(box(x - 2, 302, 34, 24, 4), gold)),
  ),
].join('');

const bat =
  part(
    'M70 186h170c90-4 170-24 310-26 50 0 50 80 0 80-140-2-220-22-310-26H70z',
    sand,
    patch(box(440, 150, 20, 100) + box(470, 150, 8, 100), red.base),
  ) +
  part(box(70, 182, 140, 36, 6), black, ribs(88, 184, 9, 32, silver.dark)) +
  part(oval(64, 200, 16, 30), sand);

const weapons = {
  pistol: pistol(steel, black),
  gold_pistol: pistol(gold, white),
  rifle: rifle(steel, brown),
  gold_rifle: rifle(gold, black),
  shotgun,
  bat,
};

/**
 * The negative angle lifts the right-hand end. Turning about 320, 210 before scaling keeps the
 * weapon near the middle, as 20 + 0.94 * 320 is about 321.
 */
export default family('*.webp', weapons, (weapon) =>
  picture(
    640,
    440,
    place(20, 10, 0.94, turn(-12, 320, 210, weapon)),
    sparkle(560, 330, 24),
    sparkle(110, 80, 18),
  ),
);
