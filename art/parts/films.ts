/*
 * Holds the short films and draws any moment of them as a single SVG picture. `frameOf` calls a
 * film's `shot` with a time in seconds and lays the fade to black over the result. A shot turns
 * the time into positions through `during`, then stacks scenery, people and cars from back to
 * front. The shots keep no state between calls, so movement comes from formulas of the time alone.
 */
import { box, line, oval, patch, picture, place, shape, sparkle, turn } from './drawing.ts';
import { complexions, figure, hairColours, type Person } from './figure.ts';
import { ink, paper, tones } from './palette.ts';
import {
  bat,
  chance,
  coast,
  faded,
  ghost,
  glow,
  lights,
  mansion,
  pumpkin,
  stage,
  times,
  woods,
} from './scenery.ts';
import { type Vehicle, vehicle } from './vehicle.ts';

export interface Film {
  seconds: number;
  /** Semitones from the A below the middle C, eight notes a bar of 1.5 seconds. */
  tune: number[];
  /**
   * `time` counts in seconds from the start of the film, and the result is the contents of a
   * frame, without the surrounding picture or the fade.
   */
  shot(time: number): string;
}

const newcomer: Person = {
  sex: 'male',
  skin: complexions.tan,
  hair: ['quiff', hairColours.brown],
  pose: 'proud',
  top: { tone: tones.red },
  legs: { tone: tones.blue },
  shoes: tones.white,
};

const guide: Person = {
  sex: 'female',
  skin: complexions.brown,
  hair: ['long', hairColours.black],
  pose: 'wave',
  top: { tone: tones.white, neck: 'scoop' },
  jacket: { tone: tones.gold, hem: 404, sleeves: 0.7 },
  legs: { tone: tones.teal },
  shoes: tones.white,
};

const taxi: Vehicle = {
  body: 'sedan',
  paint: tones.gold,
  livery: times(24, (index) => patch(box(200 + index * 10, 244 + (index % 2) * 10, 10, 10), ink)),
  roof: shape('M262 126l8-30h60l8 30z', paper, 6) + line('M282 110h36', 7),
};

/** From 0 to 1 between two moments. */
const during = (time: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (time - from) / (to - from)));
/**
 * Starts and ends without a jerk: a quarter of the way in it gives 0.0625 * 2.5 = 0.156. It
 * expects a part from 0 to 1, as `during` returns.
 */
const smooth = (part: number) => part * part * (3 - 2 * part);

/**
 * Keeps the point x, y where it is while the rest grows around it: at scale 1.3 and x = 1100 the
 * shift is -330, and -330 + 1.3 * 1100 is 1100.
 */
const zoomed = (scale: number, x: number, y: number, ...parts: string[]) =>
  place(x * (1 - scale), y * (1 - scale), scale, ...parts);

/**
 * `y` is the ground, since the soles at 780 are moved there. The sway turns about the soles, so
 * the feet do not slide.
 */
const standing = (person: Person, x: number, y: number, scale: number, time: number) =>
  place(
    x,
    y - 780 * scale,
    scale,
    patch(oval(0, 780, 130, 18), ink, 0.35),
    turn(1.2 * Math.sin(time * 4), 0, 780, figure(person)),
  );

const beam =
  `<linearGradient id="beam"><stop stop-color="${tones.gold.light}"/><stop offset="1" stop-color="${tones.gold.light}" stop-opacity="0"/></linearGradient>` +
  patch('M580 232l520-70v190L580 256z', 'url(#beam)', 0.45);

/** `gone` turns its wheels and shakes it. */
const driving = (car: Vehicle, x: number, gone: number, hasLights = true) =>
  place(
    x,
    350 + 2.5 * Math.sin(gone / 60),
    1.3,
    hasLights ? beam : '',
    vehicle({ ...car, wheelTurn: gone * 0.42 }),
  );

/**
 * Fourteen rays 25.7 degrees apart close the circle. The square root makes the burst quick at
 * first, half of its reach at a quarter of the time, while the cube keeps it bright until late:
 * still 0.875 at the half.
 */
const firework = (x: number, y: number, part: number, colour: string) =>
  faded(
    part > 0 ? 1 - part ** 3 : 0,
    times(14, (ray) =>
      turn(
        ray * 25.7,
        x,
        y,
        line(`M${x} ${y - 110 * part}V${y - 130 * Math.sqrt(part)}`, 6, colour),
        sparkle(x, y - 150 * Math.sqrt(part), 13, colour),
      ),
    ),
  );

/**
 * Positions wrap every 2200. Adding 8800, four whole rounds, changes nothing in the result but
 * keeps the sum from going negative at a speed of -260, where `%` would return a negative rest.
 */
const bats = (time: number, speed: number) =>
  times(9, (index) =>
    place(
      ((chance(index + 2) * 2200 + time * speed * (1 + chance(index)) + 8800) % 2200) - 140,
      110 + chance(index + 20) * 250 + 22 * Math.sin(time * 4 + index),
      0.5 + chance(index + 8) * 0.6,
      bat(Math.sin(time * 17 + index * 2)),
    ),
  );

/**
 * A streak jumps back after 2400, when its start is near -300. Being 220 long it ends at -80 by
 * then, out of sight on the left.
 */
const streaks = (time: number) =>
  times(7, (index) =>
    faded(
      0.3,
      line(
        `M${2100 - ((chance(index) * 2400 + time * 2600) % 2400)} ${430 + index * 58}h220`,
        5,
        paper,
      ),
    ),
  );

/**
 * Four bars, or 6 seconds: broken chords of C major, A minor, F major and G major.
 */
const sunny = [
  3, 10, 15, 19, 15, 10, 15, 19, 0, 7, 12, 15, 12, 7, 12, 15, -4, 3, 8, 12, 8, 3, 8, 12, -2, 5, 10,
  14, 17, 14, 10, 14,
];
/**
 * Two bars, or 3 seconds, the first around D minor.
 */
const eerie = [-7, 5, 8, 12, 11, 8, 5, 8, -8, 4, 7, 13, 12, 7, 4, 7];

export const films: Record<string, Film> = {
  /** A taxi brings the newcomer to the city, where the guide waits. */
  ftue_intro: {
    seconds: 7,
    tune: sunny,
    shot(time) {
      // The way still to go, slowing towards the stop at 3.8: -2600 at first, -650 at half time,
      // then 0. Scenery, guide and wheels use the same value, so they halt together.
      const gone = -2600 * (1 - during(time, 0, 3.8)) ** 2;
      // Starts at 4.1, after the newcomer has fully appeared at 4. He is drawn before the taxi, so
      // it passes in front of him.
      const leaving = 2200 * during(time, 4.1, 6) ** 2;
      return zoomed(
        1 + 0.3 * smooth(during(time, 4.2, 6.6)),
        1100,
        420,
        coast(lights.dusk, gone + 290, time, [1100, 210 + time * 8, 140]),
        firework(720, 230, during(time, 4.8, 6), tones.pink.base),
        firework(1480, 220, during(time, 5.3, 6.5), tones.ice.base),
        firework(980, 180, during(time, 5.8, 7), tones.gold.base),
        standing(guide, 1290 - gone, 700, 0.48, time),
        faded(during(time, 3.7, 4), standing(newcomer, 900, 700, 0.5, time + 1)),
        driving(taxi, 420 + gone * 0.08 + leaving, gone + leaving),
      );
    },
  },

  /** The guide sees the player off. */
  ftue_outro: {
    seconds: 6,
    tune: sunny.map((note) => note - 12),
    shot(time) {
      const leaving = 1500 * during(time, 2.4, 5.6) ** 2;
      // The guide is outside the zoom and keeps her size while the view behind her draws back from
      // 1.1 to about 1.
      return (
        zoomed(
          1.1 - time * 0.016,
          960,
          500,
          coast(lights.night, 190, time, [1330, 190, 110]),
          driving({ body: 'coupe', paint: tones.red }, 860 + leaving, leaving),
        ) + standing(guide, 470, 1230, 1.5, time)
      );
    },
  },

  /** The moon rises over the mansion, and the great pumpkin wakes. */
  halloween_intro: {
    seconds: 5,
    tune: eerie,
    shot(time) {
      const rise = smooth(during(time, 1.6, 2.8));
      // Begins when `rise` is complete, then flickers between 0.8 and 1. It also scales the
      // wobble, so the pumpkin is still until it wakes.
      const lit = during(time, 2.8, 3.1) * (0.9 + 0.1 * Math.sin(time * 20));
      const moon = 400 - 140 * smooth(during(time, 0, 2.5));
      return zoomed(
        1 + time * 0.02,
        960,
        480,
        woods(
          lights.haunted,
          0,
          time,
          [960, moon, 190],
          place(960, 560, 1, mansion(lights.haunted, time)),
        ),
        bats(time, 200),
        ...[430, 1490].map((x, index) =>
          faded(
            0.92 * during(time, 0.8 + index * 0.5, 1.6 + index * 0.5),
            place(x, 520 + 20 * Math.sin(time * 3 + x), 1.1, ghost()),
          ),
        ),
        place(
          960,
          1400 - 570 * rise,
          1.9,
          turn(3 * Math.sin(time * 5) * lit, 0, -100, pumpkin(lit)),
        ),
      );
    },
  },

  halloween_fast_travel_day: {
    seconds: 4,
    tune: sunny,
    shot(time) {
      const van: Vehicle = {
        body: 'pickup',
        paint: tones.teal,
        roof: place(140, 214, 0.56, pumpkin(0)),
      };
      const leaves = times(16, (index) => {
        // Leaves drift left at 900 a second and wrap from about -100 back to 2000.
        const x = 2000 - ((chance(index) * 2100 + time * 900) % 2100);
        const y = 120 + chance(index + 30) * 620 + 30 * Math.sin(time * 5 + index);
        const colour = index % 2 ? tones.orange.base : tones.red.base;
        return place(
          x,
          y,
          1,
          turn(time * 300 + index * 50, 0, 0, shape('M-20 0Q0-20 20 0 0 20-20 0z', colour, 3)),
        );
      });
      // The road passes at 1100 a second and the wheels turn to match, while the van itself gains
      // just 110 on the screen.
      return (
        woods(lights.autumn, time * 1100, time, [1450, 210, 100]) +
        streaks(time) +
        driving(van, 300 + time * 110, time * 1100, false) +
        leaves
      );
    },
  },

  halloween_fast_travel_night: {
    seconds: 4,
    tune: eerie,
    shot(time) {
      // Shared by the ghost and its glow, which must move together.
      const [x, y] = [150 + time * 90, 620 + 24 * Math.sin(time * 6)];
      return [
        woods(
          lights.haunted,
          time * 1100,
          time,
          [1380, 250, 150],
          place(1400 - time * 60, 540, 0.7, mansion(lights.haunted, time)),
        ),
        bats(time, -260),
        streaks(time),
        glow(x, y - 90, 170, tones.ice.base, 0.07),
        place(x, y, 1.1, turn(14, 0, -80, ghost())),
        driving(
          { body: 'muscle', paint: tones.orange, rim: tones.purple },
          420 + time * 110,
          time * 1100,
        ),
      ].join('');
    },
  },
};

/** Every film comes out of black and goes back into it. */
export function frameOf({ seconds, shot }: Film, time: number): string {
  // Falls from 1 to 0 in the first 0.35 seconds and is back at 1 for the last 0.1. A film of 7
  // seconds darkens from 6.5 to 6.9. One shorter than 0.85 would never be fully clear.
  const darkness = 1 - during(time, 0, 0.35) + during(time, seconds - 0.5, seconds - 0.1);
  const { width, height } = stage;
  return picture(width, height, shot(time), patch(box(0, 0, width, height), '#000', darkness));
}
