/*
 * Paints the map in layers, each over the last: streets, blocks with their houses or trees, pins,
 * then the player. Houses, parks and pins are not stored but follow from `chanceAt`, so a place
 * looks the same however often the map is drawn or moved. Drawing is in metres with z upwards,
 * which the transform turns into pixels.
 */
import { type Brush, block, disc, fill, line } from './brush.ts';
import { blocksAround, chanceAt, houseSize, housesOf, kerb, pitch, type View } from './city.ts';

/** How much of the city the screen's width shows. */
export const mapMetres = 960;
const ink = '#0d1330';
const gold = '#ffc94d';
const roofs = ['#30437f', '#39508f', '#2a3a74', '#4b3f8f'];
const pins = ['#e8453f', '#9b55ec', '#ff8a34', '#25b0a6'];
/**
 * A block without its streets: 64 - 2 * 7 = 50 metres.
 */
const side = pitch - 2 * kerb;

/** The city from above, around a point, with the player's place in it. */
export function drawCityMap(brush: Brush, view: View, [x, z]: [number, number]): void {
  const { width, height } = brush.canvas;
  const scale = width / mapMetres;
  brush.resetTransform();
  brush.fillStyle = '#5563a0';
  brush.fillRect(0, 0, width, height);
  // Puts the point x, z in the middle of the canvas and turns z upwards. At a width of 1920 a
  // metre is 2 pixels.
  brush.setTransform(scale, 0, 0, -scale, width / 2 - x * scale, height / 2 + z * scale);
  // Nine blocks each way reach at least 544 metres from the point, more than the 480 that half the
  // width shows.
  const blocks = blocksAround(x, z, 9);
  for (const [left, near] of blocks) {
    const corner: [number, number] = [left, near];
    if (left % (5 * pitch) === 0) line(brush, '#c99a4e', 7, corner, [left, near + pitch + 1]);
    if (near % (4 * pitch) === 0) line(brush, '#c99a4e', 7, corner, [left + pitch + 1, near]);
  }
  drawBlocks(brush, blocks);
  for (const [left, near] of blocks) {
    // Of the 60 possible numbers only 0 to 3 have a colour, so about one block in 15 gets a pin.
    const colour = pins[Math.floor(chanceAt(near + 5, left) * 60)];
    if (colour) drawPin(brush, colour, left + pitch / 2, near + pitch / 2);
  }
  disc(brush, 'rgb(255 201 77 / 30%)', view.x, view.z, 28);
  brush.translate(view.x, view.z);
  // The second flip undoes the map's own, because the arrow is drawn with y downwards; a positive
  // heading then turns it to the right.
  brush.scale(1.4, -1.4);
  brush.rotate(view.heading);
  drawArrow(brush);
}

/** What lies between the streets: houses, and here and there a park with or without a pond. */
export function drawBlocks(brush: Brush, blocks: [x: number, z: number][]): void {
  for (const corner of blocks) {
    const [left, near] = [corner[0] + kerb, corner[1] + kerb];
    const chance = chanceAt(near, left);
    const isPark = chance < 0.14;
    block(brush, isPark ? '#2f8a68' : '#1c2858', left, near, side, side, 6);
    // The lowest chances are parks too, but the pond takes the place of the trees.
    if (chance < 0.05) {
      block(brush, '#3aa5e8', left + 8, near + 10, side - 16, side - 20, 14);
      continue;
    }
    for (const [x, z] of housesOf(corner)) {
      const look = chanceAt(x, z);
      if (isPark) disc(brush, '#5fc25a', x + 7 + 6 * look, z + 13 - 6 * look, 4 + 4 * look);
      else
        block(
          brush,
          roofs[Math.floor(look * 4)] ?? ink,
          x + 1,
          z + 1,
          houseSize - 2,
          houseSize - 2,
          2,
        );
    }
  }
}

/** The player, at the origin and heading up. */
export function drawArrow(brush: Brush): void {
  fill(brush, ink, [
    [0, -13],
    [10, 10],
    [0, 6],
    [-10, 10],
  ]);
  fill(brush, gold, [
    [0, -8],
    [6, 6],
    [0, 3],
    [-6, 6],
  ]);
}

function drawPin(brush: Brush, colour: string, x: number, z: number): void {
  // The larger ink shape comes first and stays visible as a rim of 3 metres.
  for (const [paint, radius] of [
    [ink, 14],
    [colour, 11],
  ] as const) {
    disc(brush, paint, x, z + 18, radius);
    fill(brush, paint, [
      [x - radius * 0.86, z + 12],
      [x + radius * 0.86, z + 12],
      [x, z + 18 - radius * 1.9],
    ]);
  }
  disc(brush, '#fffaf0', x, z + 18, 4.5);
}
