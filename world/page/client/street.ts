/*
 * Paints one frame of the game: the city map if the view holds one, otherwise the street from
 * behind the player. Sky and ground are laid down first, and whatever stands on the ground is
 * collected with its distance and painted from far to near, because the canvas keeps no depth. The
 * controls and the radar go on top. Flat shapes pass through the camera, which turns them to its
 * own axes, cuts off what is too near and projects the rest; figures are placed by one projected
 * point and a scale.
 */
import { type Brush, block, disc, fill } from './brush.ts';
import { blocksAround, chanceAt, houseSize, housesOf, kerb, pitch, type View } from './city.ts';
import { drawArrow, drawBlocks, drawCityMap } from './city-map.ts';
import { drawCar, drawLamp, drawPalm, drawWalker } from './things.ts';

/** Across, up and along, in metres. */
type Point = [x: number, y: number, z: number];

/** The picture is drawn in this width and scaled to the window: it only lies behind things. */
const width = 1280;
const middle = width / 2;
/**
 * Distance from eye to picture, in picture units. As it equals half the width, the view spans 90
 * degrees: a point 10 m ahead and 10 m to the right lands on x = 1280, the right edge.
 */
const focus = 640;
const eyeHeight = 2.6;
/** Where the tutorial's thumb points, however high the screen is. */
const stick = [208, 461] as const;
/**
 * Corners must lie further ahead than this before they are projected, since the projection divides
 * by that distance.
 */
const nearest = 1;
const sight = 260;
const haze = '#c9628a';
const walls = ['#4a4a9c', '#7a4694', '#2f6a94', '#96507c', '#39508f'];

/**
 * The haze grows evenly with distance and stops at 90%, so far shapes keep a trace of their own
 * colour: 130 m gives 50%, and from 234 m on it stays at 90%.
 */
const hazy = (colour: string, distance: number) =>
  `color-mix(in srgb, ${haze} ${Math.min(Math.round((100 * distance) / sight), 90)}%, ${colour})`;

/** Stands behind the player and looks where they look. */
class Camera {
  readonly x: number;
  readonly z: number;

  constructor(
    readonly brush: Brush,
    readonly view: View,
    readonly skyline: number,
  ) {
    // Heading 0 looks along positive z, so on foot the camera then stands at the player's x and 9
    // m lower in z.
    const behind = view.isDriving ? 16 : 9;
    this.x = view.x - behind * Math.sin(view.heading);
    this.z = view.z - behind * Math.cos(view.heading);
  }

  /** To the right, up and ahead of the camera. */
  see([x, y, z]: Point): Point {
    // Moves the origin to the camera and turns by the heading. At heading 0 right is the
    // difference in x and ahead the one in z. Height passes through unchanged, because project
    // takes the eye height off.
    const [sin, cos] = [Math.sin(this.view.heading), Math.cos(this.view.heading)];
    return [(x - this.x) * cos - (z - this.z) * sin, y, (x - this.x) * sin + (z - this.z) * cos];
  }

  /**
   * Needs a point with ahead above 0. Whatever is at eye height falls on the skyline at every
   * distance; ground 10 m ahead, without lift, falls 2.6 * 640 / 10 = 166.4 below it.
   */
  project([right, up, ahead]: Point): [number, number] {
    const eye = eyeHeight + (this.view.lift ?? 0);
    return [middle + (right * focus) / ahead, this.skyline + ((eye - up) * focus) / ahead];
  }

  /** A flat shape, without what of it lies behind the camera. */
  shape(colour: string, corners: Point[]): void {
    const seen = corners.map((corner) => this.see(corner));
    // Walks the edges of the outline and cuts them at the near plane. For index 0, at(-1) gives
    // the last corner, which closes the outline.
    const cut = seen.flatMap((to, index): Point[] => {
      const from = seen.at(index - 1) ?? to;
      const kept = to[2] > nearest ? [to] : [];
      if (from[2] > nearest === to[2] > nearest) return kept;
      // The edge crosses the plane, so the two depths differ and the division is sound. From -1 to
      // 3 ahead the share is 2 / 4, and the new corner lies halfway. It goes before the kept one
      // to preserve the order of the outline.
      const share = (nearest - from[2]) / (to[2] - from[2]);
      return [
        [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share, nearest],
        ...kept,
      ];
    });
    // Nothing is left when the whole shape lies behind the near plane.
    if (cut.length > 0)
      fill(
        this.brush,
        colour,
        cut.map((point) => this.project(point)),
      );
  }

  ground(colour: string, x: number, z: number, across: number, along: number): void {
    this.shape(colour, [
      [x, 0, z],
      [x + across, 0, z],
      [x + across, 0, z + along],
      [x, 0, z + along],
    ]);
  }
}

/** The player in the city at sunset, with the client's own controls. */
export function drawStreet(brush: Brush, view: View, drift: number): void {
  if (view.map) {
    drawCityMap(brush, view, view.map);
    return;
  }
  const scale = brush.canvas.width / width;
  // Height in the same units as the width: a canvas of 1920 by 1080 has scale 1.5 and height 720,
  // which puts the skyline at 430.
  const height = brush.canvas.height / scale;
  brush.setTransform(scale, 0, 0, scale, 0, 0);
  brush.lineCap = brush.lineJoin = 'round';
  const camera = new Camera(brush, view, height - 290);
  const blocks = blocksAround(view.x, view.z, 4);
  drawSky(camera, drift);
  drawGround(camera, blocks, height);

  const standing: [ahead: number, draw: () => void][] = [];
  const stand = (x: number, z: number, draw: (at: [number, number], metre: number) => void) => {
    const seen = camera.see([x, 0, z]);
    // The lower limit lies beyond the near plane, so these points can be projected without being
    // cut.
    if (seen[2] < 3 || seen[2] > 130) return;
    // Drawing waits until everything is sorted. The second argument tells how many picture units
    // one metre takes up at that depth.
    standing.push([
      Math.hypot(seen[0], seen[2]),
      () => draw(camera.project(seen), focus / seen[2]),
    ]);
  };
  const houses = blocks.flatMap(housesOf).flatMap(([x, z]) => {
    const [right, , ahead] = camera.see([x + houseSize / 2, 0, z + houseSize / 2]);
    // Keeps houses whose centre lies within the 90 degree view, widened by one and a half house
    // sizes so that one reaching in from the side or from just behind is not dropped.
    return ahead > Math.abs(right) - 1.5 * houseSize
      ? [{ x, z, distance: Math.hypot(right, ahead) }]
      : [];
  });
  // A house counts as further off than it is, so that what stands before its walls covers it.
  for (const { x, z, distance } of houses)
    standing.push([distance + 14, () => drawHouse(camera, x, z, distance)]);
  for (const [x, z] of blocks) {
    // The two lines run 1.5 m inside the kerbs. Swapping x and z below serves the other pair of
    // sides, with a lamp in the middle of each row and palms at its ends.
    for (const side of [kerb + 1.5, pitch - kerb - 1.5]) {
      for (const along of [14, 32, 50]) {
        const draw = along === 32 ? drawLamp : drawPalm;
        stand(x + side, z + along, (at, metre) => draw(brush, at, 11 * metre));
        stand(x + along, z + side, (at, metre) => draw(brush, at, 11 * metre));
      }
    }
  }
  // The figures have their own units: a car 200 wide at metre / 50 is 4 m wide, a walker 180 high
  // at metre / 100 is 1.8 m tall. Without a stick the walked distance counts as 0, which puts the
  // legs at rest.
  stand(view.x, view.z, (at, metre) =>
    view.isDriving
      ? drawCar(brush, at, metre / 50)
      : drawWalker(brush, at, metre / 100, view.stick ? view.walked : 0),
  );
  for (const [, draw] of standing.sort(([a], [b]) => b - a)) draw();

  if (!view.hasControls) return;
  // Without a stick the knob rests in the middle of its ring; right = 1 moves it from x 208 to
  // 248.
  const [right = 0, down = 0] = view.stick ?? [];
  disc(brush, 'rgb(255 255 255 / 7%)', ...stick, 56);
  disc(brush, 'rgb(255 255 255 / 16%)', stick[0] + 40 * right, stick[1] + 40 * down, 24);
  drawRadar(brush, view);
}

function drawSky({ brush, view, skyline }: Camera, drift: number): void {
  const sky = brush.createLinearGradient(0, 0, 0, skyline);
  sky.addColorStop(0, '#1a1f5c');
  sky.addColorStop(0.45, '#5a3a8c');
  sky.addColorStop(0.8, '#d9658a');
  sky.addColorStop(1, '#ffb866');
  brush.fillStyle = sky;
  // Reaches one unit past the skyline so that no seam shows where the ground begins.
  brush.fillRect(0, 0, width, skyline + 1);
  // A full turn measured in picture units, about 4021. The sky slides by heading * focus, so a
  // turn of 1 radian moves the sun from the middle to the left edge.
  const round = 2 * Math.PI * focus;
  // Wraps x to within half a turn of the middle. Adding 1.5 turns before the second remainder
  // makes a negative first one positive. The jump from one end to the other happens about 2011
  // units from the middle, well outside the picture.
  const across = (x: number) =>
    ((((x - view.heading * focus) % round) + 1.5 * round) % round) - round / 2 + middle;
  disc(brush, 'rgb(255 217 138 / 30%)', across(0), skyline - 46, 84);
  disc(brush, '#ffdf94', across(0), skyline - 46, 58);
  // 22 clouds at steps of 183 make 4026 units, so they go round the horizon about once.
  for (let cloud = 0; cloud < 22; cloud++) {
    const [x, y] = [across(cloud * 183 - 150 + drift), skyline - 100 - 150 * chanceAt(cloud, 1)];
    block(brush, 'rgb(255 190 200 / 16%)', x, y, 150, 14, 7);
    block(brush, 'rgb(255 190 200 / 16%)', x + 30, y - 9, 76, 14, 7);
  }
}

function drawGround(camera: Camera, blocks: [number, number][], height: number): void {
  const { brush, skyline } = camera;
  const road = brush.createLinearGradient(0, skyline, 0, height);
  // The road starts in the haze colour at the skyline, the same colour that distant blocks fade
  // into.
  road.addColorStop(0, haze);
  road.addColorStop(0.16, '#54407a');
  road.addColorStop(1, '#1f2450');
  brush.fillStyle = road;
  brush.fillRect(0, skyline, width, height - skyline);
  // Roads run along the edges of the blocks, half of each on either side, so a block loses a
  // kerb's width at both ends.
  const side = pitch - 2 * kerb;
  for (const [x, z] of blocks) {
    const distance = Math.hypot(x + pitch / 2 - camera.x, z + pitch / 2 - camera.z);
    camera.ground(hazy('#8a80b8', distance), x + kerb, z + kerb, side, side);
    // Set in by 0.4 m all round, which leaves the lighter square visible as a rim.
    camera.ground(
      hazy('#4b4a86', distance),
      x + kerb + 0.4,
      z + kerb + 0.4,
      side - 0.8,
      side - 0.8,
    );
    // Road markings are left out for far blocks.
    if (distance > 130) continue;
    // Each block marks the roads along its low x and low z edges; its neighbours mark the others.
    // Dashes of 3.5 m alternate with gaps as long, and keep clear of the crossings.
    for (let along = 14; along < pitch - 14; along += 7) {
      camera.ground('#e0ae58', x - 0.12, z + along, 0.24, 3.5);
      camera.ground('#e0ae58', x + along, z - 0.12, 3.5, 0.24);
    }
    // Eight stripes from -6 to 5.2, each 0.8 wide, fill the 12 m from -6 to 6. Both crossings keep
    // 1 m from the kerb line.
    for (let stripe = -6; stripe < 6; stripe += 1.6) {
      for (const along of [kerb + 1, pitch - kerb - 3.5]) {
        camera.ground('rgb(232 228 255 / 35%)', x + stripe, z + along, 0.8, 2.5);
        camera.ground('rgb(232 228 255 / 35%)', x + along, z + stripe, 2.5, 0.8);
      }
    }
  }
}

function drawHouse(camera: Camera, x: number, z: number, distance: number): void {
  // A chance of 0.5 gives 4 floors and a top at 15.1 m.
  const floors = 2 + Math.floor(chanceAt(x, z) * 5);
  const top = 1.5 + floors * 3.4;
  const colour = walls[Math.floor(chanceAt(z, x) * walls.length)] ?? haze;
  // Walls facing away from the camera are skipped. Those left do not cover each other, so their
  // order is free. Each `at` turns a place on its wall into a point in the city.
  const faces: [isSeen: boolean, shade: number, at: (along: number, up: number) => Point][] = [
    [camera.x < x, 10, (along, up) => [x, up, z + along]],
    [camera.x > x + houseSize, 10, (along, up) => [x + houseSize, up, z + along]],
    [camera.z < z, 42, (along, up) => [x + along, up, z]],
    [camera.z > z + houseSize, 0, (along, up) => [x + along, up, z + houseSize]],
  ];
  for (const [isSeen, shade, at] of faces) {
    if (!isSeen) continue;
    const paint = (colour: string, from: number, low: number, wide: number, high: number) =>
      camera.shape(colour, [
        at(from, low),
        at(from + wide, low),
        at(from + wide, low + high),
        at(from, low + high),
      ]);
    // Darkens first and adds haze afterwards, so that distance pales the shadows too.
    const shaded = (more: number) =>
      hazy(`color-mix(in srgb, #0d1330 ${shade + more}%, ${colour})`, distance);
    paint(shaded(0), 0, 0, houseSize, top);
    paint(shaded(30), 0, top - 0.7, houseSize, 0.7);
    // Far houses get bare walls, which saves many small shapes.
    if (distance > 120) continue;
    const [lit, dark] = [hazy('#ffd27a', distance), shaded(38)];
    paint(hazy(floors % 2 ? '#ff74ad' : '#4fd8d0', distance), 1, 3.3, houseSize - 2, 0.3);
    for (let floor = 0; floor < floors; floor++) {
      for (let along = 1.5; along < houseSize - 2; along += 3.7) {
        // The ground floor has the lower threshold, so its windows are lit more readily than those
        // above.
        const isLit = chanceAt(x + along, z + floor) > (floor ? 0.7 : 0.45);
        if (floor) paint(isLit ? lit : dark, along, 1.2 + floor * 3.4, 2, 1.8);
        else paint(isLit ? lit : dark, along - 0.3, 0.6, 2.8, 2.2);
      }
    }
  }
}

function drawRadar(brush: Brush, { radar, x, z, heading }: View): void {
  if (!radar) return;
  // All three are fractions of the width, the vertical position included.
  const [left, top, radius] = [radar.x * width, radar.y * width, radar.radius * width];
  brush.save();
  disc(brush, '#6c7ab4', left, top, radius);
  // Clipping uses the brush's current path, so it has to follow the disc directly. The outer save
  // undoes it at the end.
  brush.clip();
  brush.translate(left, top);
  brush.save();
  // Points pass through these steps in reverse: the player moves to the origin, 110 m shrink to
  // the radius with z pointing up, then the map turns until the heading points up.
  brush.rotate(-heading);
  brush.scale(radius / 110, -radius / 110);
  brush.translate(-x, -z);
  drawBlocks(brush, blocksAround(x, z, 3));
  brush.restore();
  // Drawn after the inner restore, so the arrow stays upright in the centre while the map turns
  // beneath it.
  drawArrow(brush);
  brush.restore();
}
