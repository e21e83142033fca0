import type { Color } from './color.ts';

function lightnessOf({ red, green, blue }: Color): number {
  return (Math.max(red, green, blue) + Math.min(red, green, blue)) / 2;
}

/** Sets the lightness of the HSL model. Hue, saturation and alpha stay. */
function withLightness(color: Color, lightness: number): Color {
  const before = lightnessOf(color);
  // With hue and saturation fixed, the channels keep their places around the lightness and only
  // their spread changes, in proportion to the widest spread that a lightness allows.
  const widest = 1 - Math.abs(2 * before - 1);
  const scale = widest === 0 ? 0 : (1 - Math.abs(2 * lightness - 1)) / widest;
  const move = (channel: number) =>
    Math.min(Math.max(lightness + (channel - before) * scale, 0), 1);
  return {
    red: move(color.red),
    green: move(color.green),
    blue: move(color.blue),
    alpha: color.alpha,
  };
}

const toByte = (channel: number) => Math.round(channel * 255) & 0xff;

export const ColorX = {
  darken(color: Color): Color {
    return withLightness(color, lightnessOf(color) * 0.85);
  },

  lighten(color: Color): Color {
    const lightness = lightnessOf(color);
    return withLightness(color, lightness + (1 - lightness) * 0.45);
  },

  /** A value of the CSS `filter` that paints a picture in this colour and keeps its shape. */
  toColorFilter({ red, green, blue, alpha }: Color): string {
    const matrix = `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 ${alpha} 0`;
    const svg =
      `<svg xmlns="http://www.w3.org/2000/svg"><filter id="tint" ` +
      `color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter></svg>`;
    return `url("data:image/svg+xml,${encodeURIComponent(svg)}#tint")`;
  },

  /** 0xRRGGBBAA, never negative */
  toRGBA({ red, green, blue, alpha }: Color): number {
    return (
      ((toByte(red) << 24) | (toByte(green) << 16) | (toByte(blue) << 8) | toByte(alpha)) >>> 0
    );
  },
};
