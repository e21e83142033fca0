/** The city is an endless grid, in metres: the middle of a street lies on every multiple of this. */
export const pitch = 64;
/** From the middle of a street to its kerb, and to the walls. */
export const kerb = 7;
export const wall = 12;

const fromStreet = (value: number) => Math.abs(value - Math.round(value / pitch) * pitch);

export const isOpenGround = (x: number, z: number) => Math.min(fromStreet(x), fromStreet(z)) < kerb;

/** What the picture shows. Places on the screen are in widths of the screen. */
export interface View {
  x: number;
  z: number;
  /** In radians, to the right of the sunset. */
  heading: number;
  walked: number;
  isDriving: boolean;
  hasControls: boolean;
  /** How far it is pushed to the right and down, from -1 to 1. */
  stick?: [number, number];
  /** Metres that the free camera has risen. */
  lift?: number;
  /** The middle of the map, while it is open. */
  map?: [x: number, z: number];
  radar?: { x: number; y: number; radius: number };
}

/** The lower corners of the blocks around a point. */
export function blocksAround(x: number, z: number, count: number): [x: number, z: number][] {
  const row = (middle: number) =>
    Array.from(
      { length: 2 * count },
      (_, index) => (Math.round(middle / pitch) + index - count) * pitch,
    );
  return row(x).flatMap((left) => row(z).map((near): [number, number] => [left, near]));
}

/** The same place gives the same number, from 0 up to 1. */
export const chanceAt = (x: number, z: number) =>
  Math.abs(Math.sin(x * 12.9898 + z * 78.233) * 43758.5453) % 1;

export const houseSize = (pitch - 2 * wall) / 2;

/** The lower corners of a block's four houses. */
export const housesOf = ([x, z]: [number, number]) =>
  [0, 1, 2, 3].map((index): [number, number] => [
    x + wall + (index % 2) * houseSize,
    z + wall + (index >> 1) * houseSize,
  ]);
