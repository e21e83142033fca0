import { classNames } from '../class-names.ts';
import { CrossFade } from '../loading/cross-fade.tsx';
import type { StyledPattern } from '../text/styled-pattern.ts';
import { StyledText } from '../text/styled-text.tsx';
import styles from './notification-strip.module.css';

interface NotificationStripProps {
  /** One line; without it the strip fades away. */
  children?: string;
  patterns?: readonly StyledPattern[];
  /** Gives the width and the font. */
  className?: string;
}

/** A ribbon with a short message over the game; a new message fades in over the old one. */
export function NotificationStrip(props: NotificationStripProps) {
  const { children, patterns = [], className } = props;
  return (
    <CrossFade value={children}>
      {(text) =>
        text && (
          <StyledText className={classNames(styles.strip, className)} patterns={patterns}>
            {text}
          </StyledText>
        )
      }
    </CrossFade>
  );
}
