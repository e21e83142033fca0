/**
 * Paints one frame of a drive from the distance driven alone, without keeping anything between
 * frames, so the same distance gives the same picture. The layers go from back to front: sky and
 * sun, houses, ground, road, palms and lamps, and the car last. Things on the ground get their
 * place by dividing by how far ahead they are, which makes them shrink towards the skyline. The
 * drawing is 1280 wide whatever the canvas measures, and only its height varies with the canvas's
 * shape.
 */
type Brush = OffscreenCanvasRenderingContext2D;

/** The picture is drawn in this width and scaled to the window: it only lies behind things. */
const width = 1280;
const middle = width / 2;
const outline = '#0a0e2a';
const gold = '#ffc94d';

/** A drive into the evening, as wide as the canvas. */
export function drawDrive(brush: Brush, driven: number): void {
  // A canvas of 1920 by 1080 gives a scale of 1.5 and a height of 720, with the skyline at 396.
  const scale = brush.canvas.width / width;
  const height = brush.canvas.height / scale;
  brush.setTransform(scale, 0, 0, scale, 0, 0);
  const skyline = height * 0.55;
  drawSky(brush, skyline);
  drawCity(brush, skyline);

  // A point on the ground: 1 ahead is the lower edge of the picture, far ahead the skyline.
  const ground = (side: number, ahead: number): [x: number, y: number] => [
    middle + (side * width) / ahead,
    skyline + (height - skyline) / ahead,
  ];
  // With that height, the road's right line at 0.5 starts at x 1280 on the lower edge; at 2 ahead
  // it has come in to 960, at y 558. At 200 the sides have all but met.
  const strip = (colour: string, left: number, right: number, near = 1, far = 200) =>
    fill(brush, colour, [
      ground(left, near),
      ground(right, near),
      ground(right, far),
      ground(left, far),
    ]);

  brush.fillStyle = '#1b2a55';
  brush.fillRect(0, skyline, width, height - skyline);
  // The wider strip goes first, so that its edges show as a border beside the road.
  strip('#3a3f78', -0.62, 0.62);
  strip('#262a56', -0.55, 0.55);
  strip(gold, -0.52, -0.5);
  strip(gold, 0.5, 0.52);
  for (const ahead of upcoming(driven, 3)) {
    // The part of a dash nearer than the lower edge is cut off; a dash wholly past it shrinks to
    // nothing.
    const [near, far] = [Math.max(1, ahead - 1.2), Math.max(1, ahead)];
    strip('#e8e4ff', -0.19, -0.17, near, far);
    strip('#e8e4ff', 0.17, 0.19, near, far);
  }
  // Since the farthest come first, nearer palms and lamps cover those behind them.
  for (const ahead of upcoming(driven, 4)) {
    drawPalm(brush, ground(-0.8, ahead), height / ahead);
    drawLamp(brush, ground(0.7, ahead), height / ahead);
  }
  // The sine rocks the car by at most 1.5 up and down as the distance grows.
  drawCar(brush, height * 0.94 + Math.sin(driven * 2) * 1.5, height / 600);
}

/** How far ahead the things are that stand along the road at equal distances, the farthest first. */
function* upcoming(driven: number, distance: number): Generator<number> {
  // After 2 of a distance of 3, the things are at 58, 55, 52 and so on; after 3 the row is back at
  // 60, 57, 54, so it moves on without a jump. Stopping above 0.6 keeps the divisor clear of zero
  // and lets things slide past the lower edge before they vanish.
  for (let ahead = 60 - (driven % distance); ahead > 0.6; ahead -= distance) yield ahead;
}

function drawSky(brush: Brush, skyline: number): void {
  const sky = brush.createLinearGradient(0, 0, 0, skyline);
  sky.addColorStop(0, '#0b1238');
  sky.addColorStop(0.5, '#3b2f78');
  sky.addColorStop(0.85, '#b8587d');
  sky.addColorStop(1, '#ffae5e');
  brush.fillStyle = sky;
  brush.fillRect(0, 0, width, skyline);
  for (let star = 0; star < 60; star++) {
    // The remainders scatter the stars but are the same in each frame, so none jumps. They stay in
    // the upper half of the sky: star 1 is at x 397, at 0.255 of the skyline's height.
    disc(brush, '#dfe3ff', (star * 397) % width, ((star * 151) % 100) * skyline * 0.005, 1.2);
  }
  // The sun reaches below the skyline; the ground, painted later, covers that part.
  disc(brush, '#ffd98a', middle, skyline - 20, 92);
  disc(brush, gold, middle, skyline - 20, 80);
}

function drawCity(brush: Brush, skyline: number): void {
  for (let house = 0; house < 32; house++) {
    // Each house is 42 wide but only 41 from the next, so no gap shows between them.
    const left = house * 41 - 10;
    // Near 0 in the middle and near 1 at the sides, which keeps the houses low in front of the
    // sun.
    const edge = Math.abs(left + 20 - middle) / middle;
    const high = 14 + edge * (50 + ((house * 67) % 90));
    brush.fillStyle = house % 2 ? '#1a1c4d' : '#232560';
    brush.fillRect(left, skyline - high, 42, high);
    brush.fillStyle = gold;
    // A house 63 high has three rows, as 63 / 14 - 2 is 2.5; one of 28 or less has none.
    for (let window = 0; window < high / 14 - 2; window++) {
      if ((house + window) % 3)
        brush.fillRect(left + 8 + ((window * 11) % 22), skyline - high + 10 + window * 14, 4, 6);
    }
  }
}

function drawPalm(brush: Brush, [x, y]: [number, number], size: number): void {
  const top = y - size * 0.62;
  line(brush, outline, size * 0.035, [x, y], [x + size * 0.03, top]);
  // Each pair is a leaf's tip, sideways and down from the top of the trunk; a negative drop lifts
  // it.
  for (const [side, drop] of [
    [-0.24, 0.1],
    [-0.2, -0.06],
    [-0.06, -0.13],
    [0.12, -0.12],
    [0.24, -0.03],
    [0.24, 0.12],
  ] as const) {
    brush.beginPath();
    brush.moveTo(x + size * 0.03, top);
    brush.quadraticCurveTo(
      x + size * side * 0.6,
      top - size * 0.14,
      x + size * side,
      top + size * drop,
    );
    // The way back runs along a different curve, and the space between the two is the leaf.
    brush.quadraticCurveTo(x + size * side * 0.5, top - size * 0.02, x + size * 0.03, top);
    brush.fillStyle = '#12605c';
    brush.fill();
  }
}

function drawLamp(brush: Brush, [x, y]: [number, number], size: number): void {
  const top = y - size * 0.6;
  // The arm points left, over the road, because the lamps stand on its right.
  line(brush, outline, size * 0.014, [x, y], [x, top], [x - size * 0.1, top]);
  disc(brush, 'rgb(255 201 77 / 25%)', x - size * 0.1, top, size * 0.05);
  disc(brush, '#fff1c4', x - size * 0.1, top, size * 0.018);
}

function drawCar(brush: Brush, y: number, scale: number): void {
  // The shift and scale hold for the car alone; `restore` gives the caller's transform back.
  brush.save();
  brush.translate(middle, y);
  brush.scale(scale, scale);
  block(brush, 'rgb(0 0 0 / 35%)', -100, -12, 200, 20, 10);
  // The wheels come before the body, which hides their upper part.
  block(brush, outline, -92, -26, 34, 34, 8);
  block(brush, outline, 58, -26, 34, 34, 8);
  fill(brush, outline, [
    [-76, -60],
    [-52, -104],
    [52, -104],
    [76, -60],
  ]);
  fill(brush, '#7fa6e8', [
    [-64, -62],
    [-46, -97],
    [46, -97],
    [64, -62],
  ]);
  // Five larger than the red body on each side, so it remains as an outline.
  block(brush, outline, -100, -68, 200, 56, 18);
  block(brush, '#e8443f', -95, -63, 190, 46, 14);
  block(brush, gold, -86, -54, 40, 14, 6);
  block(brush, gold, 46, -54, 40, 14, 6);
  block(brush, '#f6f3ff', -24, -40, 48, 16, 3);
  brush.restore();
}

function fill(brush: Brush, colour: string, points: [x: number, y: number][]): void {
  brush.fillStyle = colour;
  brush.beginPath();
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.fill();
}

function line(brush: Brush, colour: string, thick: number, ...points: [number, number][]): void {
  brush.strokeStyle = colour;
  brush.lineWidth = thick;
  brush.beginPath();
  for (const [x, y] of points) brush.lineTo(x, y);
  brush.stroke();
}

function disc(brush: Brush, colour: string, x: number, y: number, radius: number): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.arc(x, y, radius, 0, 2 * Math.PI);
  brush.fill();
}

function block(
  brush: Brush,
  colour: string,
  x: number,
  y: number,
  w: number,
  h: number,
  round: number,
): void {
  brush.fillStyle = colour;
  brush.beginPath();
  brush.roundRect(x, y, w, h, round);
  brush.fill();
}
