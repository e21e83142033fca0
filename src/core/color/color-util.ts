import type { Color } from './color.ts';

const black: Color = { red: 0, green: 0, blue: 0, alpha: 1 };
const white: Color = { red: 1, green: 1, blue: 1, alpha: 1 };

function fromRGBA(rgba: number): Color {
  return {
    red: (rgba >>> 24) / 255,
    green: ((rgba >>> 16) & 0xff) / 255,
    blue: ((rgba >>> 8) & 0xff) / 255,
    alpha: (rgba & 0xff) / 255,
  };
}

function composite(foreground: Color, background: Color): Color {
  if (foreground.alpha === 0) return background;
  const behind = background.alpha * (1 - foreground.alpha);
  const alpha = foreground.alpha + behind;
  const mix = (front: number, back: number) => (front * foreground.alpha + back * behind) / alpha;
  return {
    red: mix(foreground.red, background.red),
    green: mix(foreground.green, background.green),
    blue: mix(foreground.blue, background.blue),
    alpha,
  };
}

function toLinear(channel: number, threshold = 0.04045): number {
  return channel <= threshold ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
}

function fromLinear(channel: number): number {
  return channel <= 0.0031308 ? channel * 12.92 : 1.055 * channel ** (1 / 2.4) - 0.055;
}

function luminance({ red, green, blue }: Color): number {
  // WCAG 2.0 has its own threshold, a little below that of sRGB.
  const linear = (channel: number) => toLinear(channel, 0.03928);
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

function contrastRatio(background: Color, foreground: Color): number {
  const front = luminance(composite(foreground, background));
  const back = luminance(background);
  return (Math.max(front, back) + 0.05) / (Math.min(front, back) + 0.05);
}

function highestContrastColor(background: Color, candidates: readonly Color[]): Color {
  const [first, ...others] = candidates;
  if (!first) throw new RangeError('candidates: Must not be empty.');
  let best = first;
  let bestRatio = contrastRatio(background, first);
  for (const candidate of others) {
    const ratio = contrastRatio(background, candidate);
    if (ratio > bestRatio) {
      best = candidate;
      bestRatio = ratio;
    }
  }
  return best;
}

/** Blends in linear light toward black (0) or white (1). */
function blendToward(target: 0 | 1, color: Color, amount: number): Color {
  const blend = (channel: number) =>
    fromLinear(Math.min(toLinear(channel) * (1 - amount) + target * amount, 1));
  return { red: blend(color.red), green: blend(color.green), blue: blend(color.blue), alpha: 1 };
}

/** The smallest blend toward the target that reaches the ratio, if there is one. */
function leastBlend(
  target: 0 | 1,
  color: Color,
  background: Color,
  targetRatio: number,
): Color | undefined {
  const reaches = (blend: Color) => contrastRatio(background, blend) >= targetRatio;
  let found = blendToward(target, color, 1);
  if (!reaches(found)) return undefined;
  let low = 0;
  let high = 1;
  for (let round = 0; round < 16; round++) {
    const middle = (low + high) / 2;
    const blend = blendToward(target, color, middle);
    if (reaches(blend)) {
      high = middle;
      found = blend;
    } else {
      low = middle;
    }
  }
  return found;
}

export const ColorUtil = {
  /** Reads 0xRRGGBBAA. */
  fromRGBA,

  /** Reads 0xRRGGBBAA and leaves its alpha out. */
  getOpaqueColor(rgba: number): Color {
    return fromRGBA(rgba | 0xff);
  },

  /** The value of the HSV model, 0..1, of 0xRRGGBBAA. */
  getBrightness(rgba: number): number {
    const { red, green, blue } = fromRGBA(rgba);
    return Math.max(red, green, blue);
  },

  /** The first colour laid over the second. */
  composite,

  /** From 1 to 21, as WCAG 2.0 counts it. */
  contrastRatio,

  /** The earlier candidate wins a tie. */
  highestContrastColor,

  /**
   * The foreground itself when it can be read on the background, else the nearest lighter or
   * darker colour that can.
   */
  ensureContrast(
    background: Color,
    foreground: Color,
    { targetRatio = 3 }: { targetRatio?: number } = {},
  ): Color {
    const opaque = composite(background, black);
    const shown = composite(foreground, opaque);
    if (contrastRatio(opaque, shown) >= targetRatio) return foreground;

    const darker = leastBlend(0, shown, opaque, targetRatio);
    const lighter = leastBlend(1, shown, opaque, targetRatio);
    if (!darker || !lighter) {
      return darker ?? lighter ?? highestContrastColor(opaque, [black, white]);
    }
    const distance = (color: Color) => Math.abs(luminance(color) - luminance(shown));
    return distance(lighter) < distance(darker) ? lighter : darker;
  },

  /** What the blend mode `soft-light` gives on an opaque backdrop. */
  softLight(backdrop: Color, source: Color): Color {
    const opaque = composite(backdrop, black);
    const blend = (b: number, s: number) => {
      let blended: number;
      if (s <= 0.5) {
        blended = b - (1 - 2 * s) * b * (1 - b);
      } else {
        const d = b <= 0.25 ? ((16 * b - 12) * b + 4) * b : Math.sqrt(b);
        blended = b + (2 * s - 1) * (d - b);
      }
      return Math.min(Math.max((1 - source.alpha) * b + source.alpha * blended, 0), 1);
    };
    return {
      red: blend(opaque.red, source.red),
      green: blend(opaque.green, source.green),
      blue: blend(opaque.blue, source.blue),
      alpha: 1,
    };
  },
};
