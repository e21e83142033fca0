import { useMemo } from 'react';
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
export function NotificationStrip({ children, patterns, className }: NotificationStripProps) {
  // A message that fades away keeps its patterns.
  const message = useMemo(
    () => children && { children, patterns: patterns ?? [] },
    [children, patterns],
  );
  return (
    <CrossFade value={message}>
      {(shown) =>
        shown && <StyledText {...shown} className={classNames(styles.strip, className)} />
      }
    </CrossFade>
  );
}
