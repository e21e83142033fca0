import styles from './loading-usp-overlay.module.css';
import { SlideShow } from './slide-show.tsx';

/** A band that tells, one after the other, what the game has to offer. */
export function LoadingUspOverlay(props: { texts: readonly string[]; interval: number }) {
  const { texts, interval } = props;
  return (
    <SlideShow className={styles.band} count={texts.length} interval={interval} fadeDuration={400}>
      {(index) => <p>{texts[index]}</p>}
    </SlideShow>
  );
}
