/** Outlines, and shadows when it is translucent. */
export const ink = '#0d1330';
export const paper = '#fffaf0';

/** A material in the light, as it is, and in the shade. */
export interface Tone {
  light: string;
  base: string;
  dark: string;
}

/**
 * Takes the shades from light to dark. All three are plain strings, so a swapped order compiles
 * and shows only as reversed lighting.
 */
export const tone = (light: string, base: string, dark: string): Tone => ({ light, base, dark });

/**
 * `satisfies` checks each entry against Tone but keeps the exact keys, so a misspelt name fails to
 * compile instead of giving undefined. Markup that is recoloured by replacing text depends on
 * these values being distinct between the two tones involved.
 */
export const tones = {
  gold: tone('#fff1c2', '#ffc94d', '#f09a1a'),
  bronze: tone('#f5c08e', '#d4864a', '#a05528'),
  silver: tone('#ffffff', '#cdd7ec', '#93a2c6'),
  steel: tone('#a3b0d0', '#6b789e', '#48537a'),
  black: tone('#5a6390', '#333a5e', '#212644'),
  white: tone('#ffffff', '#f6f3ee', '#c9cbe0'),
  night: tone('#5f86d1', '#27407f', '#16224d'),
  blue: tone('#a9d0ff', '#4a8cf0', '#2f5cc0'),
  ice: tone('#eafcff', '#7fdcff', '#3aa5e8'),
  teal: tone('#7fe6d6', '#25b0a6', '#17787a'),
  green: tone('#c2f2a0', '#5fc25a', '#2f8a48'),
  olive: tone('#b1bf7c', '#758a4c', '#4d6038'),
  orange: tone('#ffc78a', '#ff8a34', '#d65a1c'),
  red: tone('#ff9c8a', '#e8453f', '#ad2638'),
  pink: tone('#ffc9e0', '#ff74ad', '#d1448c'),
  purple: tone('#dbb0ff', '#9b55ec', '#6532b4'),
  brown: tone('#c48f62', '#8f5a38', '#623826'),
  sand: tone('#fff3d6', '#e8cc98', '#c29e68'),
} satisfies Record<string, Tone>;

export const rarities = {
  common: tone('#f4f4fb', '#d9d9e6', '#8f93b3'),
  uncommon: tone('#c9f5b8', '#84d674', '#3c9150'),
  rare: tone('#bcdcff', '#6babff', '#3562c9'),
  epic: tone('#e6c2ff', '#c16bff', '#7434c2'),
  legendary: tone('#ffeb9e', '#eab71d', '#c2700f'),
} satisfies Record<string, Tone>;

/**
 * Follows the keys of `rarities`, so a rarity added there joins this type by itself.
 */
export type Rarity = keyof typeof rarities;
