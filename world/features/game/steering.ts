import { isOpenGround } from '../../page/client/city.ts';
import type { Game } from '../../page/client/game.ts';
import type { Picture } from '../../page/client/picture.ts';

const actions = { down: 2, move: 3 };
/** How far the stick can be pushed, in widths of the screen. */
const reach = 0.05;
const stepMetres = 0.45;

/** Moves the player by metres ahead and to the right; a wall is slid along. */
export function advance(picture: Picture, ahead: number, right: number): void {
  let { x, z, heading, walked } = picture.view;
  const dx = ahead * Math.sin(heading) + right * Math.cos(heading);
  const dz = ahead * Math.cos(heading) - right * Math.sin(heading);
  if (isOpenGround(x + dx, z)) x += dx;
  if (isOpenGround(x, z + dz)) z += dz;
  picture.change({ x, z, walked: walked + Math.hypot(ahead, right) });
}

/** A finger that comes down on the left half is a stick to walk with; any other turns the view. */
export function steering(game: Game): (numbers: number[]) => void {
  const { picture } = game.client;
  const lastX = new Map<number, number>();
  let stick: { finger: number; x: number; y: number; stop(): void } | undefined;

  function walk() {
    const [right = 0, back = 0] = picture.view.stick ?? [];
    advance(picture, -back * stepMetres, right * stepMetres);
  }

  return ([action, finger = 0, ...places]) => {
    if (picture.view.map && !stick) return;
    const screen = innerWidth * devicePixelRatio;
    const [x = 0, y = 0] = places.slice(2 * finger).map((value) => value / screen);
    if (action === actions.down && x < 0.5 && !stick) {
      stick = { finger, x, y, stop: game.every(50, walk) };
    } else if (stick?.finger === finger && action === actions.move) {
      const length = Math.max(Math.hypot(x - stick.x, y - stick.y), reach);
      picture.change({ stick: [(x - stick.x) / length, (y - stick.y) / length] });
    } else if (stick?.finger === finger) {
      stick.stop();
      stick = undefined;
      picture.change({ stick: undefined });
    } else if (action === actions.move) {
      picture.change({ heading: picture.view.heading + 4 * (x - (lastX.get(finger) ?? x)) });
    }
    lastX.set(finger, x);
  };
}
