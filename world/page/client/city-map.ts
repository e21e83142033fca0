import { type Brush, disc } from './brush.ts';
import { blocksAround, chanceAt, houseSize, housesOf, kerb, pitch, type View } from './city.ts';

/** How much of the city the screen's width shows. */
export const mapMetres = 640;
const roofs = ['#4a6ab8', '#5f86d1', '#39508f', '#4a6ab8', '#2f8a48'];

/** The city from above, around a point, with the player's place in it. */
export function drawCityMap(brush: Brush, view: View, [x, z]: [number, number]): void {
  const { width, height } = brush.canvas;
  const scale = width / mapMetres;
  brush.resetTransform();
  brush.fillStyle = '#16224d';
  brush.fillRect(0, 0, width, height);
  brush.setTransform(scale, 0, 0, -scale, width / 2 - x * scale, height / 2 + z * scale);
  for (const block of blocksAround(x, z, 6)) {
    brush.fillStyle = '#27407f';
    brush.fillRect(block[0] + kerb, block[1] + kerb, pitch - 2 * kerb, pitch - 2 * kerb);
    for (const [left, near] of housesOf(block)) {
      brush.fillStyle = roofs[Math.floor(chanceAt(left, near) * roofs.length)] ?? '';
      brush.fillRect(left + 1, near + 1, houseSize - 2, houseSize - 2);
    }
  }
  disc(brush, 'rgb(255 201 77 / 30%)', view.x, view.z, 14);
  disc(brush, '#0d1330', view.x, view.z, 7);
  disc(brush, '#ffc94d', view.x, view.z, 5);
}
