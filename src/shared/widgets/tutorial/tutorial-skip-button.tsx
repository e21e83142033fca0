import { useLocalizations } from '#core/locale/use-localizations.ts';
import { BaseButton } from '../buttons/base-button.tsx';
import styles from './tutorial-skip-button.module.css';

/** Ends a video or a tutorial. It stands in the upper right corner of its screen. */
export function TutorialSkipButton({ onPressed }: { onPressed: () => void }) {
  const { ftueSkip } = useLocalizations();
  return (
    <BaseButton className={styles.button} onPressed={onPressed}>
      {ftueSkip}
      <span className={styles.chevrons} />
    </BaseButton>
  );
}
