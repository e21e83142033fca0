/*
 * Composes wide scenes from shared scenery, cars and a couple of people. Scenes are strings laid
 * out on a field of 1920 by 864 and enlarged together at the end, so all positions in the table
 * are in that smaller measure.
 */
import { family, oval, patch, picture, place } from '../../../art/parts/drawing.ts';
import { complexions, figure, hairColours, type Person } from '../../../art/parts/figure.ts';
import { ink, tones } from '../../../art/parts/palette.ts';
import { coast, lights, mansion, pumpkin, woods } from '../../../art/parts/scenery.ts';
import { type Vehicle, vehicle } from '../../../art/parts/vehicle.ts';
import { fedora } from '../../../art/parts/wear.ts';

const he: Person = {
  sex: 'male',
  skin: complexions.deep,
  hair: ['crop', hairColours.black],
  beard: true,
  pose: 'proud',
  top: { tone: tones.black },
  jacket: { tone: tones.white, hem: 448 },
  legs: { tone: tones.white },
  shoes: tones.brown,
  hat: fedora(tones.white, tones.red),
};

const she: Person = {
  sex: 'female',
  skin: complexions.tan,
  hair: ['long', hairColours.ginger],
  top: { tone: tones.white, neck: 'scoop' },
  jacket: { tone: tones.red, hem: 404, sleeves: 0.7 },
  legs: { tone: tones.black },
  shoes: tones.white,
};

const parked = (x: number, car: Vehicle) => place(x, 370, 1.25, vehicle(car));

/**
 * With x 960 she stands at 1075 and he at 845. He comes second and so covers her where they
 * overlap. The shadow goes before the figure, to lie under the shoes.
 */
const couple = (x: number) =>
  [she, he]
    .map((person, at) =>
      place(x + 115 - at * 230, 150, 0.86, patch(oval(0, 780, 130, 18), ink, 0.35), figure(person)),
    )
    .join('');

/**
 * Scenery first, then the car, then the people in front. The mansion is handed to `woods` instead
 * of being laid over the finished scene.
 */
const scenes = {
  splash: coast(lights.night, 900, 0, [1500, 200, 100]),
  auth:
    coast(lights.dusk, 430, 0, [960, 230, 180]) +
    parked(40, { body: 'cabriolet', paint: tones.pink }) +
    couple(960),
  main:
    coast(lights.night, 2950, 3, [960, 230, 180]) +
    parked(40, { body: 'supercar', paint: tones.gold }) +
    couple(960),
  beach: coast(lights.day, 1770) + parked(700, { body: 'van', paint: tones.teal }) + couple(460),
  woods:
    woods(
      lights.haunted,
      0,
      0,
      [1300, 250, 160],
      place(1300, 560, 0.9, mansion(lights.haunted, 0)),
    ) +
    parked(300, { body: 'muscle', paint: tones.orange }) +
    place(1500, 800, 1, pumpkin()),
};

/**
 * 1920 × 4/3 is 2560 and 864 × 4/3 is 1152.
 */
export default family('*.webp', scenes, (scene) => picture(2560, 1152, place(0, 0, 4 / 3, scene)));
