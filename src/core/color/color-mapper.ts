import type { Color } from './color.ts';

/** Chooses the colour in which a colour tag is shown. */
export type ColorMapper = (color: Color) => Color;

export const identity: ColorMapper = (color) => color;

export function constant(color: Color): ColorMapper {
  return () => color;
}
