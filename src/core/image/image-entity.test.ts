/*
 * Checks which type of picture a reference gives by its form, and which references give none.
 */
import { expect, test } from 'vitest';
import { imageEntityOf } from './image-entity.ts';

// The ending is sought in the path, in either case: `.svg` in a query changes nothing, `.SVG`
// before one does.
test.each([
  ['assets/images/dlg_bg.webp', 'png'],
  ['assets/svg/search.svg', 'svg'],
  ['https://cdn.example/car.webp?name=a.svg', 'network'],
  ['https://cdn.example/car.SVG?v=2', 'networkSvg'],
  ['http://cdn.example/car.webp', 'network'],
  ['assets/../secret.png', undefined],
  ['/assets/images/dlg_bg.webp', undefined],
  ['data:image/svg+xml,<svg/>', undefined],
  ['https://', undefined],
  ['', undefined],
])('%s is a picture of the type %s', (reference, type) => {
  expect(imageEntityOf(reference)?.type).toBe(type);
});
