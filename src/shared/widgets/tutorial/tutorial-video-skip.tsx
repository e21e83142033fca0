import { useEffect, useState } from 'react';
import { TapArea } from '../buttons/tap-area.tsx';
import styles from './tutorial-skip-button.module.css';
import { TutorialSkipButton } from './tutorial-skip-button.tsx';

/** Lies over a video: a tap anywhere offers to skip it. */
export function TutorialVideoSkip({ onSkip }: { onSkip: () => void }) {
  // Since the button was last hidden: each tap gives it three more seconds.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return;
    const timer = setTimeout(() => setTaps(0), 3000);
    return () => clearTimeout(timer);
  }, [taps]);
  return (
    <>
      <TapArea className={styles.taps} onTap={() => setTaps((count) => count + 1)} />
      {taps > 0 && <TutorialSkipButton onPressed={onSkip} />}
    </>
  );
}
