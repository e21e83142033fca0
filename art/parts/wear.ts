/*
 * Draws hats, glasses and other things to wear or carry as strings of shapes, each exported
 * function standing on its own. Pieces are joined from back to front, so a later one covers the
 * joins of those before it. Symmetrical parts are drawn once on the left and mirrored by `pair`
 * about x = 256, the middle of the picture.
 */
import { box, cord, line, oval, pair, patch, shape, solid, star, turn, within } from './drawing.ts';
import { emblem } from './glyph.ts';
import { ink, paper, type Tone, tones } from './palette.ts';
import { gem } from './treasure.ts';

// Each fills a picture of 512. Hats sit on a head 300 wide at y = 330; eyes are at y = 256.

const { gold, black, red, silver } = tones;
/**
 * `on` comes before `depth`, so a caller that changes just the depth must pass an empty string
 * first.
 */
const bold = (path: string, tone: Tone, on = '', depth = 18) =>
  solid(path, tone, { outline: 11, depth, on });

/**
 * The peak takes the cap's own tone unless given another. The button is painted first, so the
 * crown hides its lower half. The sign is drawn twice, the dark copy 4 to the right and 6 lower,
 * which gives it a shadow.
 */
export const cap = (tone: Tone, peak = tone, sign = 'star') =>
  shape(oval(256, 108, 22, 14), peak.base, 10) +
  bold(
    'M96 334C86 190 150 110 256 110s170 80 160 224z',
    tone,
    line('M226 112q-76 70-76 220M286 112q76 70 76 220', 5, tone.dark),
    24,
  ) +
  emblem(sign, 260, 220, 120, tone.dark) +
  emblem(sign, 256, 214, 120, paper) +
  bold(
    'M94 326q150-76 322-10 50 26 72 66-30 22-100-2-150-44-294-22z',
    peak,
    line('M130 332q150-50 310 16', 4, peak.dark),
    10,
  );

/**
 * The brim comes first and the crown stands on it, the reverse of `cowboyHat`.
 */
export const fedora = (tone: Tone, band: Tone) =>
  bold('M20 312c40-50 430-70 472-16 4 50-110 86-236 86S14 356 20 312z', tone) +
  bold(
    'M112 306l26-156c10-50 70-42 118-22 48-20 108-28 118 22l26 156q-144 56-288 0z',
    tone,
    shape('M100 246q156 54 312 0v110H100z', band.base, 8) +
      line('M256 132q-10 30-2 54M170 166q-4 30 10 50', 9, tone.dark),
    24,
  ) +
  bold('M366 290c-20-60 10-130 66-156 12 60-14 126-66 156z', gold, line('M366 290l50-116', 5), 6);

/**
 * The crown comes first because its lower edge runs to a point at (256, 350), which the upturned
 * brim then hides.
 */
export const cowboyHat = (tone: Tone) =>
  bold(
    'M122 310l28-160c14-60 66-50 106-26 40-24 92-34 106 26l28 160-134 40z',
    tone,
    shape('M100 244q156 50 312 0v110H100z', red.dark, 8) + line('M256 128v64', 9, tone.dark),
    24,
  ) +
  bold(
    'M14 222c36 10 60 66 120 82q122 34 244 0c60-16 84-72 120-82 6 100-90 166-242 166S8 322 14 222z',
    tone,
    line('M40 280c30 56 110 84 216 84s186-28 216-84', 4, tone.light),
    12,
  ) +
  shape(star(256, 270, 44), gold.base);

export const peakedCap = (top: Tone, sign: string) =>
  bold('M110 290C20 230 50 190 130 160q126-70 252 0c80 30 110 70 20 130z', top) +
  bold('M106 270q150-36 300 0v66H106z', black, '', 6) +
  bold(
    'M102 330q154-40 308 0c-20 70-288 70-308 0z',
    black,
    line('M160 344q50 14 90 12', 9, black.light),
    6,
  ) +
  cord('M116 316q140-30 280 0', 12, gold.base) +
  bold(oval(256, 212, 54), gold, emblem(sign, 256, 212, 74, ink), 6);

/**
 * The balls sit on the tips of the gold path: (62, 168) has one at (62, 160), whose mirror image
 * at x = 450 meets the right tip. Move a tip and its ball must move too.
 */
export const crown = () =>
  bold('M130 290c-10-170 262-170 252 0z', red) +
  bold(
    'M108 340L62 168l106 78 88-130 88 130 106-78-46 172z',
    gold,
    patch('M256 116l88 130-30 100h-58z', gold.dark, 0.5),
  ) +
  pair(256, bold(oval(62, 160, 25), gold, '', 6)) +
  bold(oval(256, 106, 29), gold, '', 6) +
  bold('M96 314q160 30 320 0l-6 62q-154 34-308 0z', gold, '', 10) +
  gem(256, 262, 48, 0, red) +
  pair(256, shape(oval(166, 354, 15), tones.teal.base, 7)) +
  shape(oval(256, 360, 15), tones.blue.base, 7);

/**
 * Shell and cushion are turned together about (100, 340), so they keep their places against each
 * other. The cushion is painted last and overlaps the shell.
 */
export const headphones = (tone: Tone) =>
  cord('M92 310C60 30 452 30 420 310', 26, silver.base, 11) +
  cord('M134 152c60-68 184-68 244 0', 44, tone.base, 11) +
  line('M146 132q40-38 92-42', 10, tone.light) +
  pair(
    256,
    turn(
      -8,
      100,
      340,
      bold(box(32, 278, 80, 130, 38), tone, line('M62 316v54', 10, paper), 10),
      bold(box(88, 252, 66, 182, 32), black, '', 10),
    ),
  );

/**
 * One lens path serves as fill, as clip for the shine and as rim. The rim is drawn last to cover
 * the edges of the other two.
 */
export const sunglasses = (rim: Tone, glass: Tone) => {
  const lens = 'M50 206q90-22 176 0c12 70-34 134-104 134-60 0-84-70-72-134z';
  // Two slanted streaks, moving 80 left over 150 down. At 130 the wide one goes from x = 130 to
  // 170 at the top to 50 to 90 at the bottom.
  const glint = (x: number) =>
    patch(`M${x} 190h40l-80 150h-40zM${x + 56} 190h14l-80 150h-14z`, paper, 0.5);
  return (
    pair(
      256,
      cord('M50 222H22', 14, rim.base, 9),
      patch(lens, glass.dark),
      within(lens, patch(box(0, 270, 256, 90), glass.base), glint(130)),
    ) +
    cord('M216 202h80M230 244q26-22 52 0', 11, rim.base, 8) +
    pair(256, cord(lens, 12, rim.base, 8))
  );
};

/**
 * Both stars share a centre, a tilt and the ratio 0.62, so the gold border stays even around the
 * pink one.
 */
export const starGlasses = () =>
  cord('M210 250q46-30 92 0', 16, gold.base, 9) +
  pair(
    256,
    turn(
      -8,
      140,
      262,
      bold(star(140, 262, 126, 5, 0.62), gold, '', 6),
      solid(star(140, 262, 86, 5, 0.62), tones.pink, {
        on: patch('M140 170h26L86 330H60z', paper, 0.55),
      }),
    ),
  );

export function carnivalMask(tone: Tone) {
  // Feathers turn about (256, 250), a point the mask later covers, so their roots stay hidden.
  // Angles of -56 and -28, their mirror images and 0 make a fan of five.
  const feather = (angle: number, colour: Tone) =>
    turn(
      angle,
      256,
      250,
      bold(
        'M256 240c-56-70-46-150 0-206 46 56 56 136 0 206z',
        colour,
        line('M256 230V84', 5, colour.dark),
        10,
      ),
    );
  return (
    pair(256, feather(-56, tones.teal), feather(-28, tones.pink)) +
    feather(0, gold) +
    bold(
      'M256 222c-60-46-150-10-222-52-6 110 46 186 126 182 46-2 66-40 96-40s50 38 96 40c80 4 132-72 126-182-72 42-162 6-222 52z',
      tone,
      pair(256, line('M56 204c8 80 46 128 104 126', 6, gold.base)),
      12,
    ) +
    pair(
      256,
      cord('M108 252c36-24 90-14 112 28-40 26-92 14-112-28z', 8, gold.base, 4),
      patch('M116 254c32-18 76-10 96 24-34 20-78 10-96-24z', ink),
    ) +
    gem(256, 236, 36)
  );
}

/** The left one of a pair; its root is at (250, 290). */
export function wing(tone: Tone) {
  // Hangs down from (x, y): 44 wide at the root, with its tip `length` below before turning.
  const feather = (x: number, y: number, angle: number, length: number) =>
    turn(
      angle,
      x,
      y,
      solid(
        `M${x - 22} ${y}q-18 ${length * 0.7} 22 ${length}q40 ${-length * 0.3} 22 ${-length}z`,
        tone,
        { depth: 10 },
      ),
    );
  // Roots climb outwards from (216, 282) to (128, 154) while the angle grows from 4 to 44 degrees
  // and the length from 120 to 168, times `reach`. The second row has the same roots at 0.62 of
  // the length, so the long tips show beneath it.
  const row = (reach: number) =>
    [0, 1, 2, 3, 4]
      .map((index) =>
        feather(216 - index * 22, 282 - index * 32, 4 + index * 10, (120 + index * 12) * reach),
      )
      .join('');
  return (
    row(1) +
    row(0.62) +
    solid(
      'M246 300c-40 20-70-10-70-34-30 0-46-24-42-48-34-6-46-36-36-56C70 150 40 120 34 76c70 40 130 20 164 70 26 40 16 80 48 110z',
      tone,
    )
  );
}

/**
 * The pegs are painted before the head, so just their ends stick out. Frets run from y = 96 to
 * 313, inside the neck's 60 to 350, and the strings come after the bridge to lie over it.
 */
export const guitar = (tone: Tone) =>
  solid(
    'M226 300c-20 4-26-20-34-44-34 20-26 70-14 100 6 20-34 46-34 92 0 56 60 72 112 72s112-16 112-72c0-46-40-72-34-92 8-24 16-54-8-74-8 22-20 28-40 18z',
    tone,
    {
      outline: 10,
      on: shape(
        'M230 320c-24 30-10 60-30 90s10 50 56 40 70 30 80 10-30-70-26-100-10-34-26-40z',
        paper,
        5,
      ),
    },
  ) +
  solid(box(238, 60, 36, 290, 6), tones.brown, {
    depth: 4,
    on: [0, 1, 2, 3, 4, 5, 6, 7]
      .map((fret) => line(`M238 ${96 + fret * 31}h36`, 3, gold.light))
      .join(''),
  }) +
  [4, 28, 52].map((y) => cord(`M220 ${y}h72`, 9, silver.base, 4)).join('') +
  solid('M238 76l-8-82q26-24 52 0l-8 82z', tone, { depth: 6 }) +
  shape(box(228, 372, 56, 18, 6) + box(228, 406, 56, 18, 6), black.base, 5) +
  shape(box(224, 456, 64, 18, 5), silver.base, 5) +
  line('M248 20v440M256 20v440M264 20v440', 1.5, paper) +
  shape(oval(318, 476, 10), gold.base, 5);
