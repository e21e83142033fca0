import { canvasWidth } from './image-size-util.ts';

interface Scene {
  paths: RegExp;
  /** How wide the usual phones need it. */
  widths: number[];
  /** The end that its screen keeps in sight; else the middle. */
  end?: 'bottom';
}

/** A phone's screen is at least this many times as wide as high, and sees no more of a scene. */
export const phoneShape = 2;

/** Pictures that fill the screen: the ones that cost the most memory. */
const scenes: Scene[] = [
  // The event's reach beyond the screen.
  { paths: /\/halloween_bg_\w+\.webp$/, widths: [1768, 2120] },
  { paths: /\/casino_(?:blackjack|dice|slots)_bg\.webp$/, widths: [1600, 1920], end: 'bottom' },
  {
    paths:
      /\/(?:auth_bg|load_game_bg\w*|character_creation_background|spawn_background|shop_background_default|store_background|casino_wheel_bg|rate_us_banner|promo_banner_fallback|case_bg_rewardscreen|(?:case|casino)_bg_reward_gold)\.webp$/,
    widths: [1600, 1920],
  },
];

export const sceneOf = (path: string): Scene | undefined =>
  scenes.find(({ paths }) => paths.test(path));

/** Where the build puts a scene that is cut to a phone's shape. */
export const phoneFileOf = (path: string, width: number): string =>
  path.replace(/\.\w+$/, `.${width}$&`);

/** Nobody sees more dots than these for a pixel of the page on a phone, which has up to 3.5. */
const visibleDensity = 2;

/**
 * The file to load one of the application's pictures from: the smallest that looks sharp on this
 * screen. `drawnWidth` is in canvas pixels.
 */
export function sceneFileOf(path: string, drawnWidth = canvasWidth): string {
  const scene = sceneOf(path);
  if (!scene || innerWidth < phoneShape * innerHeight) return path;
  // What is lower than the screen is drawn wider, to cover it. Nobody sees half a per cent.
  const width = Math.max((innerWidth * drawnWidth) / canvasWidth, (innerHeight * 20) / 9);
  const needed = width * Math.min(devicePixelRatio, visibleDensity);
  const file = scene.widths.find((it) => it * 1.005 >= needed);
  return file ? phoneFileOf(path, file) : path;
}
