/** How far a movement has come, from 0 to 1, when this share of its time has passed. */
export type Easing = (time: number) => number;

export const linear: Easing = (time) => time;

/** Stays where it is until the time is up. */
export const hold: Easing = Math.floor;

/** The same curve as `cubic-bezier()` in CSS. */
export function cubic(x1: number, y1: number, x2: number, y2: number): Easing {
  const along = (first: number, second: number, s: number) =>
    3 * first * s * (1 - s) ** 2 + 3 * second * s ** 2 * (1 - s) + s ** 3;
  return (time) => {
    let low = 0;
    for (let step = 0.5; step > 1e-7; step /= 2) {
      if (along(x1, x2, low + step) <= time) low += step;
    }
    return along(y1, y2, low);
  };
}

export const easeOut = cubic(0, 0, 0.58, 1);
export const easeInOut = cubic(0.42, 0, 0.58, 1);
export const easeOutCubic = cubic(0.215, 0.61, 0.355, 1);
export const decelerate = cubic(0, 0, 0, 1);
/** What most movements of the scenes are drawn with. */
export const smooth = cubic(0.5, 0, 0.5, 1);
