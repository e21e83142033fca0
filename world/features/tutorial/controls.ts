import { float } from '../../page/client/float.ts';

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
  burger:
    'M22 13c0 1.11-.89 2-2 2H4a2 2 0 1 1 0-4h9l2.5 2l2.5-2h2a2 2 0 0 1 2 2M12 3C3 3 3 9 3 9h18s0-6-9-6M3 18c0 1.66 1.34 3 3 3h12c1.66 0 3-1.34 3-3v-1H3z',
  check: 'm9 20.42l-6.21-6.21l2.83-2.83L9 14.77l9.88-9.89l2.83 2.83z',
};

/**
 * The client's own buttons: the id, the sign, the middle from the lower right corner and the size,
 * on a screen 2,560 wide.
 */
const buttons = {
  run: [2, 'run', 260, 300, 190],
  accelerate: [3, 'pedal', 200, 260, 190],
  brake: [4, 'brake', 440, 170, 150],
  crouch: [7, 'crouch', 490, 170, 140],
  voice: [8, 'voice', 170, 640, 130],
  exit: [9, 'door', 190, 500, 150],
  service: [10, 'wrench', 400, 500, 150],
  enter: [11, 'car', 500, 400, 150],
  lock: [12, 'lock', 330, 540, 130],
  item: [13, 'burger', 1650, 720, 200],
  use: [14, 'check', 900, 330, 220],
} as const;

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
  const button = Object.values(buttons).find(([own]) => own === id);
  if (!button) return undefined;
  const unit = (innerWidth * devicePixelRatio) / 2560;
  const x = (2560 - button[2]) * unit;
  const y = innerHeight * devicePixelRatio - button[3] * unit;
  const half = (button[4] / 2) * unit;
  return [x - half, x + half, y - half, y + half].map(float);
}

const slots = Array.from({ length: 10 }, (_, index) => {
  const [x, y] = [-1750 + (index % 5) * 212, -820 + Math.floor(index / 5) * 212];
  return `<rect x="${x}" y="${y}" width="200" height="200" rx="24" fill="#27407f"/>`;
});
const bag = `<rect x="-1800" y="-960" width="1148" height="770" rx="40" fill="#16224d" stroke="#ffc94d" stroke-width="6"/>
  <text x="-1750" y="-270" fill="#fff" font-family="system-ui" font-size="60" font-weight="800">BACKPACK</text>${slots.join('')}`;

/** Draws buttons over the picture and below the interface; gives a function that takes them away. */
export function drawControls(layout: Layout): () => void {
  const isBag = layout === 'inventory';
  const drawn = layouts[layout].map((name) => {
    const [, sign, x, y, size] = buttons[name];
    return `<g transform="translate(${-x} ${-y}) scale(${size / 40})">
      <circle r="19" fill="#0d1330" fill-opacity=".55" stroke="#fff" stroke-opacity=".7"/>
      <path transform="translate(-12 -12)" fill="${isBag ? '#ffc94d' : '#fff'}" d="${signs[sign]}"/></g>`;
  });
  const sheet = document.createElement('div');
  sheet.style.cssText = 'position:fixed;inset:auto 0 0;z-index:-1;pointer-events:none';
  sheet.innerHTML = `<svg viewBox="-2560 -1000 2560 1000" style="display:block">${isBag ? bag : ''}${drawn.join('')}</svg>`;
  document.body.append(sheet);
  return () => sheet.remove();
}
