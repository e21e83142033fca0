/*
 * Draws three action buttons by laying a different sign over the same two discs on a canvas of 288
 * by 288.
 */
import { box, family, line, oval, picture, shape, solid, turn } from '../../parts/drawing.ts';
import { complexions } from '../../parts/figure.ts';
import { ink, tones } from '../../parts/palette.ts';

const { gold, night, brown, sand, green } = tones;
const small = { depth: 7, outline: 7 };

const hand = turn(
  -12,
  144,
  144,
  solid(
    'M118 212 82 166q-10-16 4-23 10-4 19 6l11 12V80q0-15 14-15t14 15v44q5-11 15-9t10 14q6-8 14-5t9 14q7-5 13-1t6 15v26q0 20-12 34z',
    complexions.fair,
    { ...small, on: line('M144 124v24M169 129v22M192 138v17', 5) },
  ),
  shape(box(110, 206, 96, 22, 8), gold.base, 7),
  line('M100 86l-14-3M160 86l14-3M106 64l-9-8M154 64l9-8', 7, gold.base),
);

/**
 * The leaf covers 66 of the frame's 96 and drops by 18 at its free edge, so it looks ajar.
 */
const door =
  shape(box(98, 68, 96, 144, 8), gold.light, 7) +
  solid('M98 68l66 18v144l-66-18z', brown, {
    ...small,
    on: line('M115 94l32 9v34l-32-9zM115 166l32 9v30l-32-9z', 4, brown.dark),
  }) +
  shape(oval(150, 156, 8), gold.base, 4);

/**
 * The arrow comes last and its tip at 144, 152 lands in the crate's opening, which is centred on
 * 144, 150.
 */
const crate =
  solid('M90 150l54 20 54-20v52l-54 22-54-22z', sand, small) +
  shape('M90 150l54-20 54 20-54 20z', brown.dark, 7) +
  line('M144 170v54', 6, ink) +
  solid('M128 62h32v44h22l-38 46-38-46h22z', green, { depth: 5, outline: 7 });

/**
 * Radii of 122 and 104 leave a gold rim of 18.
 */
export default family('ic_hud_action_*.webp', { interact: hand, door, put: crate }, (sign) =>
  picture(
    288,
    288,
    solid(oval(144, 144, 122), gold, { depth: 6 }),
    solid(oval(144, 144, 104), night, small),
    sign,
  ),
);
