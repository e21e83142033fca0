import { classNames } from '#shared/widgets/class-names.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './marked-text.module.css';

/** A value for a message, which `MarkedText` highlights wherever the language puts it. */
export const marked = (value: string | number) => `\uE000${value}\uE001`;

const patterns = [StyledPattern.value(styles.value)];

export const MarkedText = ({ children, isHeavy }: { children: string; isHeavy?: boolean }) => (
  <StyledText patterns={patterns} className={classNames(isHeavy && styles.heavy)}>
    {children}
  </StyledText>
);
