/*
 * Draws the pictures of the phone menu: its tile icons, the phone itself with a city at dusk, and
 * several cards and overlays. The icon parts come from `menuIcons` and are moved to the middle of
 * a tile, while the rest is composed here. The dot pattern is shared by three pictures, which vary
 * its colour, opacity and scale.
 */
import {
  box,
  family,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  star,
  within,
} from '../../parts/drawing.ts';
import { menuIcons } from '../../parts/menu-icons.ts';
import { ink, tones } from '../../parts/palette.ts';
import { vehicle } from '../../parts/vehicle.ts';

const { gold, red, night, purple, black, pink } = tones;

/** Dots that are largest in two opposite corners and vanish away from them. */
function halftone(width: number, height: number, colour: string, opacity: number, scale = 1) {
  // Gathers the outlines of the dots, which are painted together as one shape at the end.
  const dots: string[] = [];
  // The grid is laid out in unscaled units because the result is scaled as a whole. A width of 160
  // at scale 0.6 becomes about 266.7.
  const [across, down] = [width / scale, height / scale];
  // Rounding up and including the last index carries the grid to the far edge or past it.
  for (let row = 0; row <= Math.ceil(down / 9.9); row++) {
    for (let column = 0; column <= Math.ceil(across / 18.7); column++) {
      // Odd rows move right by 9.35, half a column, which staggers the dots.
      const [x, y] = [18.7 * column + (row % 2) * 9.35, 9.9 * row];
      // Measured to the nearer of the top left and bottom right corners. The radius is 6.6 in the
      // corner and reaches 0 about 127 units away.
      const radius = 6.6 - 0.052 * Math.min(Math.hypot(x, y), Math.hypot(across - x, down - y));
      // Farther out the radius would be negative, so no dot is added.
      if (radius > 0) dots.push(oval(x, y, radius));
    }
  }
  return place(0, 0, scale, patch(dots.join(''), colour, opacity));
}

/**
 * Houses are 83 wide but 82 apart, and the overlap of 1 hides the seams. Ten of them reach 853,
 * past the screen's right edge at 848.
 */
const skyline = (ground: number, heights: number[], colour: string) =>
  patch(heights.map((height, at) => box(32 + at * 82, ground - height, 83, 700)).join(''), colour);

/**
 * Both the clip and the area filled with the gradient.
 */
const screen = box(32, 24, 816, 1392, 56);

/**
 * The gradient's id has to match the url that fills the screen.
 */
export default {
  ...family('menu_tile_icon_*.webp', menuIcons, (parts) =>
    picture(224, 224, place(112, 112, 1, ...parts)),
  ),
  'phone_bg.webp': picture(
    880,
    1440,
    shape(
      box(4, 260, 30, 130, 8) + box(4, 420, 30, 130, 8) + box(846, 330, 30, 190, 8),
      gold.dark,
      6,
    ),
    shape(box(14, 4, 852, 1432, 76), gold.base),
    shape(box(25, 16, 830, 1408, 64), ink, 4),
    `<linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${night.dark}"/><stop offset=".45" stop-color="${night.base}"/><stop offset=".85" stop-color="${purple.dark}"/></linearGradient>`,
    within(
      screen,
      patch(screen, 'url(#dusk)'),
      patch(oval(600, 880, 190), pink.base, 0.14),
      ...[
        [120, 460],
        [420, 300],
        [740, 520],
        [250, 700],
        [560, 610],
      ].map(([x = 0, y = 0]) => sparkle(x, y, 12, night.light)),
      skyline(1100, [150, 260, 190, 330, 220, 120, 280, 180, 240, 140], '#2c2c78'),
      skyline(1180, [190, 90, 160, 110, 200, 140, 80, 170, 100, 210], night.dark),
      patch('M32 24h420L32 760z', '#fff', 0.04),
    ),
    shape(oval(440, 62, 13), black.dark, 6),
  ),
  'menu_tile_overlay.webp': picture(
    160,
    160,
    patch('M0 0h160v30L0 110z', '#fff', 0.16),
    patch(box(0, 148, 160, 12), ink, 0.2),
    halftone(160, 160, '#fff', 0.12, 0.6),
  ),
  'bg_menu_level_card.webp': picture(
    736,
    144,
    patch('M330 0h130l-90 144H240zM490 0h40l-90 144h-40z', purple.base, 0.45),
    halftone(736, 144, purple.light, 0.22, 1.2),
    sparkle(420, 36, 18),
    sparkle(456, 66, 10),
  ),
  'skip_tutorial_surface.webp': picture(
    736,
    144,
    patch(`M0 0h126l${-0.73 * 144} 144H0zM689 0h47v144H${689 - 0.67 * 144}z`, '#fff', 0.04),
    halftone(736, 144, ink, 0.05),
  ),
  'wallet_panel_print.webp': picture(
    572,
    660,
    ...[
      [70, 50],
      [500, 60],
      [400, 170],
      [530, 230],
      [180, 10],
    ].map(([x = 0, y = 0]) => line(oval(x, y, 44), 8, '#fff') + patch(star(x, y, 26), '#fff')),
  ),
  'menu_transition_vehicle.webp': picture(
    320,
    320,
    solid(box(10, 10, 300, 300, 40), red, { outline: 10 }),
    line('M50 84h90M80 54h110', 12, red.light),
    place(14, 70, 0.46, vehicle({ body: 'coupe', paint: gold })),
    sparkle(256, 70, 28),
  ),
};
