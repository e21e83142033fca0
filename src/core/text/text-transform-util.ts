import type { Color } from '#core/color/color.ts';
import { type ColorMapper, identity } from '#core/color/color-mapper.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { ColorX } from '#core/color/color-x.ts';
import { colorPattern, StringTransformUtil } from './string-transform-util.ts';

/** A piece of a styled text. Without a colour it is drawn in that of the surrounding text. */
export interface TextRun {
  text: string;
  color?: Color;
}

export interface ColorSegment {
  text: string;
  /** The six hexadecimal digits of the tag, as written. */
  color?: string;
}

const tagPattern = /\{([0-9A-Fa-f]{6})\}([^{]*)/g;
const accent = ColorUtil.fromRGBA(0xc97b21ff);

function colorOfTag(digits: string): Color {
  return ColorUtil.fromRGBA(Number.parseInt(`${digits}ff`, 16));
}

export const TextTransformUtil = {
  /**
   * For dialogs and labels. A tag colours the text up to the next brace, even one that opens no
   * tag; `parseColorSegments` goes on to the next tag.
   */
  transformColors(text: string, { mapper = identity }: { mapper?: ColorMapper } = {}): TextRun[] {
    const runs: TextRun[] = [];
    let end = 0;
    for (const match of text.matchAll(tagPattern)) {
      const [whole, digits = '', colored = ''] = match;
      if (match.index > end) runs.push({ text: text.slice(end, match.index) });
      runs.push({ text: colored, color: mapper(colorOfTag(digits)) });
      end = match.index + whole.length;
    }
    if (end < text.length) runs.push({ text: text.slice(end) });
    return runs;
  },

  /** For chat lines and server names. A tag colours the text up to the next tag. */
  parseColorSegments(text: string): ColorSegment[] {
    const segments: ColorSegment[] = [];
    // Splitting keeps what the pattern captures: text, colour, text, colour, text.
    const pieces = text.split(colorPattern);
    for (let i = 0; i < pieces.length; i += 2) {
      const piece = pieces[i];
      if (!piece) continue;
      const color = pieces[i - 1];
      const last = segments.at(-1);
      if (last && last.color === color) last.text += piece;
      else segments.push({ text: piece, color });
    }
    return segments;
  },

  buildFromSegments(segments: readonly ColorSegment[]): TextRun[] {
    return segments.map(({ text, color }) =>
      color ? { text, color: colorOfTag(color) } : { text },
    );
  },

  removeColors: StringTransformUtil.removeColors,

  /** White tags take the given colour and all others the one accent. */
  minimumPlanColorMapper(color: Color): ColorMapper {
    return (tag) => (ColorX.toRGBA(tag) === 0xffffffff ? color : accent);
  },
};
