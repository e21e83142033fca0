import type { Layout } from './controls.ts';

/** A goal for the tracker, and the steps on the way to it. */
export const chapters: [goal: string, steps: number[]][] = [
  ['Find your feet', [9, 2, 4, 10, 6, 7, 1094]],
  ['Ride the scooter to the diner', [11, 15, 14, 16, 18]],
  ['Have something to eat', [22, 23, 24, 25, 29]],
  ["Borrow Manu's car", [32, 34, 35, 36, 112, 43]],
  ['Get the car going again', [49, 120, 121, 122, 53, 61]],
  ['Work a shift in the mine', [67, 70, 76, 78]],
  ['Meet the neighbours', [1104, 1108, 1110, 1111, 114]],
];

/** The steps that any tap ends; the others wait for one on their target. */
export const notices = [6, 9, 10, 22, 53, 1104];

/** The steps at something that the action button works, with its kind: a hand or a door. */
export const interactions: Record<number, number> = {
  11: 0,
  18: 1,
  29: 1,
  32: 0,
  67: 0,
  70: 1,
  76: 1,
  78: 0,
};

const layouts: [Layout, number[]][] = [
  ['driving', [14, 15, 16, 36, 112, 43, 122]],
  ['inventory', [24, 25]],
  ['atCar', [34, 35, 61, 120, 121]],
  ['repairing', [49]],
];

export const layoutAt = (step: number): Layout =>
  layouts.find(([, steps]) => steps.includes(step))?.[0] ?? 'onFoot';
