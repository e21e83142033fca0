/**
 * Draws the bag as SVG text, two rows of five slots, with sizes and places worked out from a few
 * constants. `drawBag` lays out the frame, the title and the cross, and has `drawSlot` fill the
 * slots in the order of the items. Items after the tenth aren't drawn.
 */
const columns = 5;
const [slot, gap] = [200, 16];
const [edge, head] = [44, 104];
/**
 * The last column has no gap after it, hence the one taken off: 5 × 216 - 16 + 88 = 1152. The
 * height does the same for its rows and comes to 608.
 */
const width = columns * (slot + gap) - gap + 2 * edge;
const height = 2 * (slot + gap) - gap + 2 * edge + head;
/** In the middle of a phone's screen. */
const [left, top] = [-1280 - width / 2, -576 - height / 2];

/** Middles, as `drawSheet` counts: in the first slot, and where the buttons stick out of the bag. */
export const firstSlot = [left + edge + slot / 2, top + edge + head + slot / 2] as const;
export const useButton = [left + width - 90, top + height - 10] as const;
/**
 * Put into `translate()` as it is: an array turns into its numbers with a comma between, here
 * -790,-796.
 */
const cross = [left + width - 86, top + 84] as const;

export interface Item {
  /** On the picture host. */
  picture: string;
  quantity: number;
}

const box = (x: number, y: number, width: number, height: number, round: number, look: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" ${look}/>`;

/**
 * `firstSlot` is a middle, so half a slot is taken off to get the corner. Index 7 lands in the
 * third column of the second row. Without an item only a darker, empty slot is drawn.
 */
function drawSlot(item: Item | undefined, index: number): string {
  const x = firstSlot[0] - slot / 2 + (index % columns) * (slot + gap);
  const y = firstSlot[1] - slot / 2 + Math.floor(index / columns) * (slot + gap);
  const look = `fill="${item ? '#33509c' : '#1d2c61'}" stroke="#0a0e2a" stroke-width="6"`;
  if (!item) return box(x, y, slot, slot, 28, look);
  const count = `<text x="${x + slot - 18}" y="${y + slot - 20}" text-anchor="end" font-size="46" stroke="#0a0e2a" stroke-width="10">${item.quantity}</text>`;
  return `${box(x, y, slot, slot, 28, look)}
    <image x="${x + 20}" y="${y + 14}" width="${slot - 40}" height="${slot - 40}" href="/world/host/outside/pictures/${item.picture}"/>
    ${item.quantity > 1 ? count : ''}`;
}

/** What the player carries. */
export const drawBag = (items: Item[]): string => `
  <g fill="#fff" font-family="Roboto Condensed Variable, sans-serif" font-weight="900" paint-order="stroke" stroke-linejoin="round">
    ${box(left, top, width, height, 48, 'fill="#ffc94d" stroke="#0a0e2a" stroke-width="10"')}
    ${box(left + 12, top + 12, width - 24, height - 24, 36, 'fill="#16224d" stroke="#0a0e2a" stroke-width="6"')}
    <text x="${left + edge + 6}" y="${top + 106}" font-size="72">BACKPACK</text>
    ${Array.from({ length: 2 * columns }, (_, index) => drawSlot(items[index], index)).join('')}
    <g role="button" aria-label="Put away" pointer-events="all" stroke-linecap="round" transform="translate(${cross})">
      <circle r="70" fill="none"/>
      <path d="M-24-24L24 24M24-24L-24 24" stroke="#0a0e2a" stroke-width="34"/>
      <path d="M-24-24L24 24M24-24L-24 24" stroke="#e8453f" stroke-width="18"/>
    </g>
  </g>`;
