/*
 * Composes the Halloween backdrops, one picture for each entry of a table of scenes. An entry
 * starts with its light, which the frame uses for the sky above the stage, and goes on with drawn
 * parts from back to front. Small builders supply props, people and buildings, most of them drawn
 * about an origin of their own and placed at a spot on the stage. The export then scales the stage
 * to the full width, centres it vertically and blends its upper and lower edges into plain colour.
 */
import {
  box,
  cord,
  family,
  flip,
  groundShadow,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  star,
  turn,
  within,
} from '../../parts/drawing.ts';
import { complexions, figure, hairColours, type Person } from '../../parts/figure.ts';
import { ink, paper, type Tone, tones } from '../../parts/palette.ts';
import {
  bat,
  chance,
  coast,
  faded,
  ghost,
  glow,
  hills,
  type Light,
  lights,
  mansion,
  pumpkin,
  sky,
  stage,
  times,
  woods,
} from '../../parts/scenery.ts';
import { skull } from '../../parts/skull.ts';
import {
  cauldron,
  cobweb,
  hellCar,
  pumpkinHead,
  sweet,
  twinkle,
  witch,
  worn,
} from '../../parts/spooky.ts';
import { vehicle } from '../../parts/vehicle.ts';
import { fedora, sunglasses } from '../../parts/wear.ts';

// A phone shows the stage. Texts lie over x = 560 to 1320 down to y = 520: heroes stand to the right.

const { black, gold, green, orange, purple, red, steel, white } = tones;
const { haunted, night } = lights;
/**
 * Built on the haunted light: the fields listed after the spread replace its own, and the others
 * carry over.
 */
const poison: Light = {
  ...haunted,
  sky: ['#081a2a', '#12484e', '#4fa05a'],
  far: '#1b5550',
  near: '#12343e',
  ground: '#0e2630',
  orb: '#e4ffc0',
};
const blood: Light = {
  ...haunted,
  sky: ['#1c0820', '#6a1634', '#f0663a'],
  far: '#64203e',
  near: '#38142f',
  ground: '#260e26',
  orb: '#ffb98a',
};

/**
 * With a chance between 0 and 1 the bats land within 190 to the side and 100 up or down of (x, y),
 * at a scale of 0.4 to 0.9. The position takes part in the seed, so two flocks of equal count are
 * not copies of each other.
 */
const bats = (x: number, y: number, count: number) =>
  times(count, (at) =>
    place(
      x + chance(at + x) * 380 - 190,
      y + chance(at + y + 3) * 200 - 100,
      0.4 + chance(at) * 0.5,
      bat(chance(at + 8) - 0.6),
    ),
  );

/**
 * Here (x, y) is the spot on the ground. The figure's origin lies 780 above its feet before
 * scaling, so at y = 720 and a scale of 0.54 it is placed at about y = 299 while the shadow stays
 * at 720.
 */
const stand = (x: number, y: number, scale: number, person: Person) =>
  groundShadow(x, y, 190 * scale) + place(x, y - 780 * scale, scale, figure(person));

const lantern = (x: number, y: number, scale: number) => place(x, y, scale, pumpkin());

/**
 * The box overruns the stage by 20 on either side, which keeps its side outlines out of view.
 */
const floor = (y: number, colour: string) => shape(box(-20, y, stage.width + 40, 400), colour, 6);

/**
 * Spokes and lamps are turned about the hub, but the lanterns are placed by sine and cosine so
 * that they hang upright. They are set 62 below their points on the rim: the first is at (0, 312)
 * and the fourth at (250, 62).
 */
const wheel = [
  times(12, (at) => turn(at * 30, 0, 0, line('M0 0v-250', 6, purple.base))),
  cord(oval(0, 0, 250), 10, purple.base, 4),
  line(oval(0, 0, 150), 6, purple.base),
  times(24, (at) => turn(at * 15, 0, 0, patch(oval(0, -250, 7), gold.light))),
  cord('M-130 400L0 0l130 400', 16, purple.dark, 5),
  times(12, (at) =>
    lantern(250 * Math.sin((at * Math.PI) / 6), 62 + 250 * Math.cos((at * Math.PI) / 6), 0.29),
  ),
  place(0, 0, 0.7, skull),
].join('');

function tent(tone: Tone) {
  // Five stripes fan out from a tip at y = -300 to a base between -225 and 225. Walls and roof
  // share them; the roof moves them down by 24 so that the tip meets its own peak at -276.
  const stripes = times(5, (at) => patch(`M0-300L${-225 + at * 100} 0h50z`, haunted.ground, 0.75));
  return [
    solid('M-150-130h300l20 130h-340z', tone, { outline: 6, on: stripes }),
    shape('M0-126q-10 80-56 126H56Q10-46 0-126z', gold.base, 6),
    line('M0-270v-56', 6),
    shape('M0-326l56 14-56 16z', green.base, 5),
    solid(
      'M0-276Q-60-170-184-130q46 30 92 0 46 30 92 0 46 30 92 0 46 30 92 0Q60-170 0-276z',
      tone,
      { outline: 6, on: place(0, 24, 1, stripes) },
    ),
  ].join('');
}

/**
 * The sex also decides the hair, cropped for a male and long otherwise. Jacket, legs and hat share
 * the one suit tone.
 */
const gangster = (suit: Tone, skin: Tone, sex: Person['sex'] = 'male'): Person => ({
  sex,
  skin,
  hair: [sex === 'male' ? 'crop' : 'long', hairColours.black],
  pose: 'hip',
  top: { tone: white, neck: 'vee' },
  jacket: { tone: suit },
  legs: { tone: suit },
  shoes: black,
  hat: fedora(suit, orange),
  glasses: sunglasses(black, red),
});

/**
 * The base of the flame is at the origin and it rises towards negative y, so turning it about that
 * point changes the way it streams, as behind the car in hell_race.
 */
const fire = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    glow(0, -70, 170, orange.base),
    shape(
      'M0 0C-90 0-80-80-50-120q4 30 20 36C-40-140-10-180 20-210 10-150 74-130 70-60 68-20 40 0 0 0z',
      orange.base,
      6,
    ),
    patch('M0-6C-44-6-44-50-26-72q8 18 16 16 0-40 22-62c0 40 30 46 28 78Q36-6 0-6z', gold.base),
    patch(oval(0, -26, 16, 19), gold.light),
  );

/**
 * The bowl is drawn last and its rim is at y - 140, 10 above the foot of the fire, so the flames
 * seem to come from inside it.
 */
const brazier = (x: number, y: number) =>
  fire(x, y - 130, 0.7) +
  cord(`M${x} ${y}v-110`, 16, steel.dark) +
  solid(`M${x - 62} ${y - 140}h124q-10 50-62 50t-62-50z`, steel, { depth: 7 });

/**
 * A bay is five steps of 38 wide, which equals the spacing of 190, so the eleven bays join into
 * one wall. The bars start above the opening and end just short of its foot.
 */
const arches = times(11, (at) => {
  const x = at * 190 - 40;
  return (
    shape(`M${x} 640V330h38v-34h38v34h38v-34h38v34h38v310z`, blood.near, 5) +
    shape(`M${x + 45} 640V460a50 50 0 0 1 100 0v180z`, blood.sky[0], 5) +
    times(4, (bar) => line(`M${x + 65 + bar * 20} 424v214`, 4, blood.far))
  );
});

/**
 * Used both to paint the sheet and to clip its grid and cobweb, so the two stay in step.
 */
const page = box(490, 70, 1400, 900, 26);

/**
 * The key becomes part of the file name. The notebook draws no sky of its own, so just the first
 * sky colour matters there; it is set to the ground colour to make the area above the stage match.
 * In dark_duel the second fighter is mirrored about its own x of 1710, which reverses it without
 * moving it.
 */
const scenes: Record<string, [Light, ...string[]]> = {
  carnival: [
    haunted,
    sky(haunted, [1640, 190, 120]),
    hills(0, 620, 200, haunted.far),
    place(1620, 370, 0.92, wheel),
    floor(700, haunted.near),
    ...[260, 640].map((x) => place(x, 760, 0.7, tent(purple))),
    place(960, 770, 0.72, tent(red)),
    place(1790, 740, 0.9, tent(orange)),
    stand(1440, 720, 0.54, pumpkinHead(purple)),
    lantern(1130, 820, 0.46),
    lantern(790, 830, 0.34),
    bats(1330, 170, 4),
  ],
  bay: [
    night,
    coast(night, -120, 0, [1600, 200, 120]),
    bats(1560, 200, 6),
    place(1745, 400, 0.7, turn(12, 0, 0, ghost())),
    lantern(1790, 700, 0.5),
  ],
  witching_hours: [
    poison,
    woods(poison, 40, 0, [1570, 300, 200]),
    bats(1600, 170, 5),
    glow(1330, 600, 260, green.base),
    stand(1590, 800, 0.74, witch),
    place(1320, 806, 0.95, cauldron),
    lantern(1090, 810, 0.42),
    place(1750, 780, 0.55, skull),
    twinkle(1400, 380, 26),
    twinkle(1260, 470, 18),
  ],
  family_wars: [
    blood,
    coast(blood, -170, 0, [1560, 280, 170]),
    place(620, 500, 0.86, vehicle({ body: 'sedan', paint: black, rim: gold })),
    stand(1390, 800, 0.56, gangster(red, complexions.deep)),
    stand(1730, 800, 0.56, gangster(white, complexions.tan, 'female')),
    stand(1560, 825, 0.7, pumpkinHead(black)),
  ],
  dark_duel: [
    blood,
    sky(blood, [1570, 300, 190]),
    arches,
    floor(640, blood.far),
    line(oval(1300, 760, 620, 80), 8, red.dark),
    brazier(720, 780),
    brazier(1080, 760),
    bats(1560, 190, 5),
    stand(1430, 740, 0.54, pumpkinHead(red)),
    flip(
      1710,
      stand(1710, 740, 0.54, { ...pumpkinHead(black), hat: worn(place(0, 156, 1.5, skull)) }),
    ),
  ],
  hell_race: [
    blood,
    coast({ ...blood, sky: ['#160826', '#57186a', '#ff7a3a'] }, 700, 0, [1540, 250, 150]),
    bats(1540, 210, 5),
    place(620, 520, 0.74, hellCar(purple)),
    times(3, (at) => turn(-84, 1230, 610 + at * 22, fire(1230, 610 + at * 22, 0.9 - at * 0.12))),
    turn(-7, 1300, 720, place(1150, 372, 1.04, hellCar(red, lantern(290, 150, 0.44)))),
  ],
  night: [
    haunted,
    woods(haunted, 130, 0, [1580, 290, 210], place(1570, 560, 1.05, mansion(haunted, 1))),
    bats(1400, 170, 7),
    place(1260, 640, 0.9, turn(-10, 0, 0, ghost())),
    place(1750, 470, 0.6, turn(14, 0, 0, ghost())),
    lantern(1560, 815, 0.95),
    lantern(1360, 820, 0.55),
    lantern(1740, 820, 0.48),
  ],
  notebook: [
    { ...haunted, sky: [haunted.ground, '', ''] },
    patch(box(0, 0, stage.width, stage.height), haunted.ground),
    turn(
      -1.5,
      960,
      432,
      shape(box(470, 56, 1440, 940, 34), tones.brown.dark),
      shape(page, '#3d2a78'),
      within(
        page,
        times(30, (at) => line(`M${500 + at * 48} 0v1000M400 ${at * 48}h1600`, 2, '#54409a')),
        place(1890, 70, 1, turn(90, 0, 0, cobweb(300, purple.light))),
      ),
      times(13, (at) => cord(`M456 ${130 + at * 62}q30-22 60 0`, 8, tones.silver.base, 4)),
      place(1520, 320, 0.88, turn(-10, 0, 0, ghost())),
      place(1690, 270, 0.7, turn(24, 0, 0, sweet(orange))),
      place(1370, 200, 0.7, bat(-0.4)),
      faded(0.8, line(star(1620, 170, 26), 5, gold.base), line(star(1760, 330, 18), 5, paper)),
    ),
  ],
};

/**
 * The stage fills the full 2750 of the picture's width, and its height follows from the same
 * factor.
 */
const scale = 2750 / stage.width;
/**
 * Leaves equal room above and below the stage. The calm patch is placed along with the stage and
 * moves with it, but the dark band below starts at a fixed y of 1585 and has to be adjusted by
 * hand if the stage's proportions change.
 */
const top = (2064 - stage.height * scale) / 2;

/** For taller screens the sky goes on above the stage, and the dark of the ground below it. */
export default family('halloween_bg_*.webp', scenes, ([light, ...parts]) =>
  picture(
    2750,
    2064,
    patch(box(0, 0, 2750, 2064), light.sky[0]),
    `<radialGradient id="calm"><stop offset=".45" stop-color="${light.sky[0]}" stop-opacity=".72"/><stop offset="1" stop-color="${light.sky[0]}" stop-opacity="0"/></radialGradient>`,
    place(0, top, scale, ...parts, patch(oval(860, 350, 520, 190), 'url(#calm)')),
    `<linearGradient id="dark" x2="0" y2="1"><stop stop-color="${ink}" stop-opacity="0"/><stop offset=".16" stop-color="${ink}"/></linearGradient>`,
    patch(box(0, 1585, 2750, 480), 'url(#dark)'),
  ),
);
