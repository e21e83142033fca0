import { cssColor } from '#core/color/color.ts';
import type { TextRun } from '#core/text/text-transform-util.ts';

/** A piece of a text with a look of its own. */
export interface StyledRun extends TextRun {
  className?: string;
}

/** Draws the pieces of a text, such as those of `TextTransformUtil`, in their colours. */
export function TextRuns({ runs }: { runs: readonly StyledRun[] }) {
  return runs.map(({ text, color, className }, index) =>
    color || className ? (
      <span
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no other identity than its place
        key={index}
        className={className}
        style={{ color: color && cssColor(color), unicodeBidi: 'normal' }}
      >
        {text}
      </span>
    ) : (
      text
    ),
  );
}
