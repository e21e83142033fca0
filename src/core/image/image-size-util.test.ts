/*
 * Checks that turning an area into physical pixels agrees with the window's own physical size,
 * whether it is measured in window or canvas units.
 */
import { expect, test } from 'vitest';
import { ImageSizeUtil } from './image-size-util.ts';

test('an area takes its share of the physical screen, rounded up', () => {
  const screen = ImageSizeUtil.screenPhysicalSize();
  expect(screen.width).toBe(Math.round(window.innerWidth * window.devicePixelRatio));

  const windowSize = { width: window.innerWidth, height: window.innerHeight };
  expect(ImageSizeUtil.calculateMaxSize(windowSize)).toEqual(screen);

  const canvas = { width: 2560, height: 1152 };
  expect(ImageSizeUtil.calculateMaxSize(canvas, canvas)).toEqual(screen);
  // Holds while the screen is at most 2560 by 1152 physical pixels.
  expect(ImageSizeUtil.calculateMaxSize({ width: 1, height: 1153 }, canvas)).toEqual({
    width: 1,
    height: screen.height + 1,
  });
});
