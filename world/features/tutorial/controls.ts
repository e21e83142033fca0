/*
 * Draws the client's own buttons over the picture for a given layout and works out where a button
 * lies on the screen. Both read the one table `buttons`, so the edges that are told and the button
 * that is drawn come from the same numbers. A position counts from the bottom right corner of a
 * sheet 2560 units wide, which is why the ones written out here are negative.
 */
import { drawSheet } from '../../page/client/draw-sheet.ts';
import { float } from '../../page/client/float.ts';
import { drawBag, firstSlot, useButton } from '../inventory/bag.ts';
import { provisions } from '../inventory/client.ts';

/** Path data on a square of 24. */
const signs = {
  run: 'M13.5 5.5c1.09 0 2-.92 2-2a2 2 0 0 0-2-2c-1.11 0-2 .88-2 2c0 1.08.89 2 2 2M9.89 19.38l1-4.38L13 17v6h2v-7.5l-2.11-2l.61-3A7.3 7.3 0 0 0 19 13v-2c-1.91 0-3.5-1-4.31-2.42l-1-1.58c-.4-.62-1-1-1.69-1c-.31 0-.5.08-.81.08L6 8.28V13h2V9.58l1.79-.7L8.19 17l-4.9-1l-.4 2z',
  pedal: 'M7.41 18.41L6 17l6-6l6 6l-1.41 1.41L12 13.83zm0-6L6 11l6-6l6 6l-1.41 1.41L12 7.83z',
  brake: 'M14 19h4V5h-4M6 19h4V5H6z',
  crouch: 'M19.92 12.08L12 20l-7.92-7.92l1.42-1.41l5.5 5.5V2h2v14.17l5.5-5.51zM12 20H2v2h20v-2z',
  voice:
    'M12 2a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3m7 9c0 3.53-2.61 6.44-6 6.93V21h-2v-3.07c-3.39-.49-6-3.4-6-6.93h2a5 5 0 0 0 5 5a5 5 0 0 0 5-5z',
  door: 'm17 7l-1.41 1.41L18.17 11H8v2h10.17l-2.58 2.58L17 17l5-5M4 5h8V3H4c-1.1 0-2 .9-2 2v14c0 1.1.9 2 2 2h8v-2H4z',
  wrench:
    'm22.7 19l-9.1-9.1c.9-2.3.4-5-1.5-6.9c-2-2-5-2.4-7.4-1.3L9 6L6 9L1.6 4.7C.4 7.1.9 10.1 2.9 12.1c1.9 1.9 4.6 2.4 6.9 1.5l9.1 9.1c.4.4 1 .4 1.4 0l2.3-2.3c.5-.4.5-1.1.1-1.4',
  car: 'M11 7L9.6 8.4l2.6 2.6H2v2h10.2l-2.6 2.6L11 17l5-5zm9 12h-8v2h8c1.1 0 2-.9 2-2V5c0-1.1-.9-2-2-2h-8v2h8z',
  lock: 'M12 17a2 2 0 0 0 2-2a2 2 0 0 0-2-2a2 2 0 0 0-2 2a2 2 0 0 0 2 2m6-9a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V10a2 2 0 0 1 2-2h1V6a5 5 0 0 1 5-5a5 5 0 0 1 5 5v2zm-6-5a3 3 0 0 0-3 3v2h6V6a3 3 0 0 0-3-3',
  check: 'm9 20.42l-6.21-6.21l2.83-2.83L9 14.77l9.88-9.89l2.83 2.83z',
};

/** The client's own buttons: the id, the sign, the middle on a `drawSheet` and the size. */
const buttons = {
  run: [2, 'run', -260, -300, 190],
  accelerate: [3, 'pedal', -200, -260, 190],
  brake: [4, 'brake', -440, -170, 150],
  crouch: [7, 'crouch', -490, -170, 140],
  voice: [8, 'voice', -170, -640, 130],
  exit: [9, 'door', -190, -500, 150],
  service: [10, 'wrench', -400, -500, 150],
  enter: [11, 'car', -500, -400, 150],
  lock: [12, 'lock', -330, -540, 130],
  item: [13, undefined, ...firstSlot, 200],
  use: [14, 'check', ...useButton, 180],
} as const;

/**
 * `satisfies` checks the names against `buttons` and still keeps the exact keys, from which
 * `Layout` is made.
 */
export const layouts = {
  onFoot: ['run', 'crouch', 'voice'],
  atCar: ['run', 'crouch', 'enter', 'lock'],
  driving: ['accelerate', 'brake', 'exit'],
  repairing: ['run', 'crouch', 'service'],
  inventory: ['item', 'use'],
} satisfies Record<string, (keyof typeof buttons)[]>;

export type Layout = keyof typeof layouts;

/** As the client tells it: left, right, top, bottom, in physical pixels. */
export function edgesOf(id: number): unknown[] | undefined {
  // Looks through the whole table, so a button gets its edges even when the current layout does
  // not draw it.
  const button = Object.values(buttons).find(([own]) => own === id);
  if (!button) return undefined;
  // The physical pixels in one unit of the sheet: a window 1280 wide with a pixel ratio of 2 gives
  // 2560 / 2560 = 1.
  const unit = (innerWidth * devicePixelRatio) / 2560;
  // In a window of 1280 by 720 with a ratio of 2, `run` has its middle at x = 2560 - 260 = 2300
  // and y = 1440 - 300 = 1140. Half its size is 95, so the edges are 2205, 2395, 1045 and 1235.
  const x = (2560 + button[2]) * unit;
  const y = innerHeight * devicePixelRatio + button[3] * unit;
  const half = (button[4] / 2) * unit;
  return [x - half, x + half, y - half, y + half].map(float);
}

/** Draws buttons over the picture and below the interface; gives a function that takes them away. */
export function drawControls(layout: Layout): () => void {
  const isBag = layout === 'inventory';
  const drawn = layouts[layout].map((name) => {
    const [, sign, x, y, size] = buttons[name];
    // The item has no sign and adds nothing here, but it stays in the table so that `edgesOf` can
    // find it.
    if (!sign) return '';
    const face = isBag
      ? '<rect x="-19" y="-19" width="38" height="38" rx="6" fill="#ffc94d" stroke="#0a0e2a" stroke-width="2"/>'
      : '<circle r="19" fill="#0d1330" fill-opacity=".55" stroke="#fff" stroke-opacity=".7"/>';
    // The face is drawn on a square of 40 around the middle, so a size of 190 scales it by 4.75.
    // The sign's path starts at a corner of its square of 24 and is moved by -12 to be centred.
    return `<g transform="translate(${x} ${y}) scale(${size / 40})">${face}
      <path transform="translate(-12 -12)" fill="${isBag ? '#0a0e2a' : '#fff'}" d="${signs[sign]}"/></g>`;
  });
  // The bag comes first because later shapes are painted over earlier ones.
  const sheet = drawSheet((isBag ? drawBag(provisions) : '') + drawn.join(''));
  return () => sheet.remove();
}
