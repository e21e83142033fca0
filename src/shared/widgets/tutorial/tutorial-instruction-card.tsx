import { StyledPattern } from '../text/styled-pattern.ts';
import { StyledText } from '../text/styled-text.tsx';
import styles from './tutorial-instruction-card.module.css';

/** Tells what to do; the words between `<accent>` and `</accent>` stand out. */
export function TutorialInstructionCard({ width, children }: { width: number; children: string }) {
  return (
    <div className={styles.card} style={{ width }}>
      <div className={styles.face}>
        <StyledText patterns={[StyledPattern.accent(styles.accent)]}>{children}</StyledText>
      </div>
    </div>
  );
}
