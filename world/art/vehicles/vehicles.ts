/*
 * Draws one 640 by 400 picture for each entry of a table, in which a vehicle is a body, a paint
 * and optional extras such as rims, a livery or a roof sign. The shop insets the coupe, the suv
 * and the scooter by file name.
 */
import { box, family, line, patch, picture, shape } from '../../../art/parts/drawing.ts';
import { ink, paper, tones } from '../../../art/parts/palette.ts';
import { type Vehicle, vehicle } from '../../../art/parts/vehicle.ts';

const { gold, red, blue, green, black, white, teal, pink, purple, orange, ice } = tones;
/**
 * One ink square per column, alternately at y 244 and 254, so the paint between them supplies the
 * other colour. Index 1 lands at 210, 254, and the band ends at x 440.
 */
const chequers = Array.from({ length: 24 }, (_, index) =>
  patch(box(200 + index * 10, 244 + (index % 2) * 10, 10, 10), ink),
).join('');
const flames =
  'M470 222c-50-6-70 12-130 4q20 14 44 14c-40 12-80-4-136 6q40 16 96 14c-20 10-44 10-66 12q80 20 192 8z';

const vehicles: Record<string, Vehicle> = {
  hatchback: { body: 'hatchback', paint: green },
  sedan: { body: 'sedan', paint: blue },
  taxi: {
    body: 'sedan',
    paint: gold,
    livery: chequers,
    roof: shape('M262 126l8-30h60l8 30z', paper, 6) + line('M282 110h36', 7),
  },
  coupe: {
    body: 'coupe',
    paint: red,
    livery: patch('M200 262h250v10H200zM200 276h250v4H200z', paper),
  },
  muscle: { body: 'muscle', paint: purple, livery: shape(flames, gold.base, 3) },
  supercar: {
    body: 'supercar',
    paint: gold,
    rim: gold,
    livery: patch('M290 300l150-44v14l-100 32z', black.base),
  },
  cabriolet: { body: 'cabriolet', paint: pink, rim: white },
  suv: { body: 'suv', paint: white },
  pickup: { body: 'pickup', paint: orange, livery: patch(box(0, 222, 640, 18), paper) },
  van: { body: 'van', paint: teal, rim: white, livery: shape(box(0, 0, 640, 194), paper, 4) },
  motorbike: { body: 'motorbike', paint: red, rim: gold },
  scooter: { body: 'scooter', paint: ice, rim: white },
};

export default family('*.webp', vehicles, (model) => picture(640, 400, vehicle(model)));
