import { TapArea } from '../buttons/tap-area.tsx';
import { useNotice } from '../notifications/use-notice.ts';
import styles from './tutorial-skip-button.module.css';
import { TutorialSkipButton } from './tutorial-skip-button.tsx';

/** Lies over a video: a tap anywhere offers to skip it. */
export function TutorialVideoSkip({ onSkip }: { onSkip: () => void }) {
  const [isOffered, offer] = useNotice<true>();
  return (
    <>
      <TapArea className={styles.taps} onTap={() => offer(true)} />
      {isOffered && <TutorialSkipButton onPressed={onSkip} />}
    </>
  );
}
