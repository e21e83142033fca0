import { ColorX } from './color-x.ts';

/** An sRGB colour; every channel is in 0..1. */
export interface Color {
  readonly red: number;
  readonly green: number;
  readonly blue: number;
  readonly alpha: number;
}

/** The colour as CSS and the canvas read it: #rrggbbaa. */
export function cssColor(color: Color): string {
  return `#${ColorX.toRGBA(color).toString(16).padStart(8, '0')}`;
}
