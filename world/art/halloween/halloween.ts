/*
 * Draws two costumes as standing figures and a pumpkin car, all from shared parts.
 */
import { groundShadow, picture, place } from '../../../art/parts/drawing.ts';
import { figure, type Person } from '../../../art/parts/figure.ts';
import { tones } from '../../../art/parts/palette.ts';
import { pumpkin } from '../../../art/parts/scenery.ts';
import { hellCar, pumpkinHead, witch } from '../../../art/parts/spooky.ts';

/**
 * The shift of 256 centres the figure over its shadow, which comes first to stay beneath the feet.
 */
const skin = (person: Person) =>
  picture(512, 512, groundShadow(256, 490, 110), place(256, 46, 0.57, figure(person)));

export default {
  'witch.webp': skin(witch),
  'pumpkin_head.webp': skin(pumpkinHead(tones.purple)),
  'pumpkin_car.webp': picture(640, 400, hellCar(tones.orange, place(290, 150, 0.4, pumpkin(1, 0)))),
};
