import { cssColor } from '#core/color/color.ts';
import { sceneFileOf } from '#core/image/scene-file.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import type { Context, Size } from './scene-canvas.tsx';

// What is too costly to make for each frame is made once and kept here.

const sprites = new Map<object | string, OffscreenCanvas>();
interface Picture {
  loaded: Promise<ImageBitmap | null>;
  bitmap?: ImageBitmap | null;
}
const pictures = new Map<string, Picture>();

/** A colour of the theme, by its name after "--color-". */
export function shade(token: string, alpha = 1): string {
  return cssColor({ ...tokenColor(`--color-${token}`), alpha });
}

/** Gives the memory back; whatever is drawn again is made anew. */
export function releaseSprites(): void {
  sprites.clear();
  pictures.clear();
}

/** Nothing while it loads, null when it can't be had. */
export function pictureAt(url: string): ImageBitmap | null | undefined {
  void loadPicture(url);
  return pictures.get(url)?.bitmap;
}

/** Null when it can't be had. A vector picture wants its width. */
export function loadPicture(url: string, width?: number): Promise<ImageBitmap | null> {
  const known = pictures.get(url);
  if (known) return known.loaded;
  const entry: Picture = {
    loaded: bitmapOf(url, width)
      .catch(() => null)
      .then((bitmap) => {
        entry.bitmap = bitmap;
        return bitmap;
      }),
  };
  pictures.set(url, entry);
  return entry.loaded;
}

async function bitmapOf(url: string, resizeWidth?: number): Promise<ImageBitmap> {
  try {
    // Bytes are decoded beside the page, an element would be in its way.
    return await createImageBitmap(await (await fetch(sceneFileOf(url))).blob(), { resizeWidth });
  } catch {
    // Only an element knows vector pictures.
    const image = Object.assign(new Image(), { src: url });
    await image.decode();
    return createImageBitmap(image, { resizeWidth });
  }
}

/** Draws a picture into a box around the middle. */
export function drawPicture(
  context: Context,
  picture: ImageBitmap | OffscreenCanvas | null | undefined,
  box: Size,
  fit: 'fill' | 'cover' | 'contain' = 'fill',
): void {
  if (!picture) return;
  const pick = fit === 'cover' ? Math.max : Math.min;
  const scale = pick(box.width / picture.width, box.height / picture.height);
  const { width, height } =
    fit === 'fill' ? box : { width: picture.width * scale, height: picture.height * scale };
  context.drawImage(picture, -width / 2, -height / 2, width, height);
}

/** Draws what `paint` drew the first time that its key came, at so many dots for a pixel. */
export function drawSprite(
  context: Context,
  key: object | string,
  box: Size,
  density: number,
  paint: (context: OffscreenCanvasRenderingContext2D) => void,
): void {
  let sprite = sprites.get(key);
  if (!sprite) {
    sprite = new OffscreenCanvas(Math.ceil(box.width * density), Math.ceil(box.height * density));
    sprites.set(key, sprite);
    const own = sprite.getContext('2d');
    if (!own) return;
    own.translate(sprite.width / 2, sprite.height / 2);
    own.scale(sprite.width / box.width, sprite.height / box.height);
    paint(own);
  }
  drawPicture(context, sprite, box);
}

export interface Glow extends Size {
  /** Lies around the middle, within the size. */
  readonly path: Path2D;
  readonly token: string;
  readonly sigma: number;
}

/** The shape, blurred. A blur has no detail, so a few dots for each sigma hold it. */
export function drawGlow(context: Context, glow: Glow, key: object | string = glow): void {
  const { path, token, sigma, width, height } = glow;
  const dots = 4;
  const box = { width: width + 6 * sigma, height: height + 6 * sigma };
  drawSprite(context, key, box, dots / sigma, (sprite) => {
    sprite.filter = `blur(${dots}px)`;
    sprite.fillStyle = shade(token);
    sprite.fill(path);
  });
}
