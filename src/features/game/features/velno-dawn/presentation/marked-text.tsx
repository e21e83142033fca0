/*
 * Renders a string as styled text, with one pattern, built once for the module, that gives matched
 * values their own class.
 */
import { classNames } from '#shared/widgets/class-names.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './marked-text.module.css';

const patterns = [StyledPattern.value(styles.value)];

/** Highlights the values that were `marked`. */
export const MarkedText = ({ children, isHeavy }: { children: string; isHeavy?: boolean }) => (
  <StyledText patterns={patterns} className={classNames(isHeavy && styles.heavy)}>
    {children}
  </StyledText>
);
