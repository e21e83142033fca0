import { canvasWidth, ImageSizeUtil } from './image-size-util.ts';

interface Scene {
  paths: RegExp;
  /** How wide the usual phones draw it, those of 1,600 and of 2,400 pixels. */
  widths: number[];
  /** The end that its screen keeps in sight; else the middle. */
  end?: 'bottom';
}

/** A phone's screen is at least this many times as wide as high, and sees no more of a scene. */
export const phoneShape = 2;

/** Pictures that fill the screen: the ones that cost the most memory. */
const scenes: Scene[] = [
  // The event's reach beyond the screen.
  { paths: /\/halloween_bg_\w+\.webp$/, widths: [1768, 2650] },
  { paths: /\/casino_(?:blackjack|dice|slots)_bg\.webp$/, widths: [1600, 2400], end: 'bottom' },
  {
    paths:
      /\/(?:auth_bg|load_game_bg\w*|character_creation_background|spawn_background|shop_background_default|store_background|casino_wheel_bg|rate_us_banner|promo_banner_fallback)\.webp$/,
    widths: [1600, 2400],
  },
];

export const sceneOf = (path: string): Scene | undefined =>
  scenes.find(({ paths }) => paths.test(path));

/** Where the build puts a scene that is cut to a phone's shape. */
export const phoneFileOf = (path: string, width: number): string =>
  path.replace(/\.\w+$/, `.${width}$&`);

/**
 * The file to load one of the application's pictures from: the smallest that is sharp on this
 * screen. `drawnWidth` is in canvas pixels.
 */
export function sceneFileOf(path: string, drawnWidth = canvasWidth): string {
  const scene = sceneOf(path);
  const screen = ImageSizeUtil.screenPhysicalSize();
  if (!scene || screen.width < phoneShape * screen.height) return path;
  // What is lower than the screen is drawn wider, to cover it. Nobody sees half a per cent.
  const needed = Math.max((screen.width * drawnWidth) / canvasWidth, (screen.height * 20) / 9);
  const width = scene.widths.find((it) => it * 1.005 >= needed);
  return width ? phoneFileOf(path, width) : path;
}
