/*
 * Shared parts for the event's pages: a description, a level requirement and a clock picture. The
 * first two compute their boxes with placed, so they are absolutely positioned, while the clock
 * has only a class from the style sheet.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './page-parts.module.css';
import { placed } from './piece.tsx';

/** Stands below the header, and shrinks rather than run into what lies under its lines. */
export function HalloweenHubDescription(props: {
  children: string;
  width?: number;
  lines?: number;
}) {
  const { children, width = 1112, lines = 3 } = props;
  return (
    <p className={styles.description} style={placed(40, 288, width)}>
      <AutoSizeText lines={lines} minScale={0.7}>
        {children}
      </AutoSizeText>
    </p>
  );
}

export function HalloweenLevelRequirement({
  level,
  x,
  y,
}: {
  level: number;
  x: number;
  y: number;
}) {
  // The caller gives just the corner; the box is 684 by 112 whatever the length of the localized
  // text.
  const texts = useLocalizations();
  return (
    <div className={styles.requirement} style={placed(x, y, 684, 112)}>
      <p>
        {texts.halloweenLevelRequirementLabel} <b>{texts.halloweenLevelRequirementValue(level)}</b>
      </p>
    </div>
  );
}

export const HalloweenClock = () => (
  <AppImage src="assets/images/halloween/halloween_clock.webp" className={styles.clock} />
);
