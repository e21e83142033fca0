import { languageOf } from '#i18n/app-localizations.ts';
import { classNames } from '../class-names.ts';
import styles from './app-text-with-border.module.css';
import { type StyledRun, TextRuns } from './text-runs.tsx';

type Piece = string | number | StyledRun;

interface AppTextWithBorderProps {
  /** A text, or pieces that differ in nothing but their colours. */
  children: Piece | readonly Piece[];
  /** Gives font, colour and place; `filter: drop-shadow()` in it follows the outline. */
  className?: string;
  borderWidth?: number;
  borderColor?: string;
  borderOpacity?: number;
  /** The outline straddles the edge of the letters, or lies outside with its whole width. */
  position?: 'center' | 'outside';
  /** Fills the letters, for example with `var(--gradient-action-label-filled)`. */
  gradient?: string;
  /** Cuts what is longer, with an ellipsis. */
  maxLines?: number;
}

const rings = new Map<number, string>();

/**
 * The text's copies in a circle. They are written out here, once for each radius: to calculate them
 * from variables would take the browser longer than all else that it does to style a text.
 */
function ringOf(radius: number): string {
  let ring = rings.get(radius);
  if (ring === undefined) {
    ring = Array.from({ length: 16 }, (_, index) => {
      const angle = (index / 8) * Math.PI;
      return `${(radius * Math.sin(angle)).toFixed(2)}px ${(radius * Math.cos(angle)).toFixed(2)}px`;
    }).join();
    rings.set(radius, ring);
  }
  return ring;
}

/** The lettering of the game: text with an outline. */
export function AppTextWithBorder({
  children,
  className,
  borderWidth = 4,
  borderColor = 'var(--color-text-shadow)',
  borderOpacity = 1,
  position = 'center',
  gradient,
  maxLines,
}: AppTextWithBorderProps) {
  const runs = [children]
    .flat()
    .map((piece) => (typeof piece === 'object' ? piece : { text: String(piece) }));
  const text = runs.map((run) => run.text).join('');
  // The letters cover the inner half of a stroke.
  const outline = position === 'outside' ? borderWidth : borderWidth / 2;
  return (
    <span className={classNames(styles.text, className)} lang={languageOf(text)}>
      <span
        className={classNames(
          styles.letters,
          borderWidth > 0 && styles.outlined,
          gradient !== undefined && styles.gradient,
          maxLines !== undefined && styles.clamped,
        )}
        data-text={text}
        style={{
          '--outline': `${outline}px`,
          '--outline-ring': ringOf(outline),
          '--outline-color': borderColor,
          '--outline-opacity': borderOpacity,
          '--gradient': gradient,
          '--max-lines': maxLines,
        }}
      >
        <TextRuns runs={runs} />
      </span>
    </span>
  );
}
