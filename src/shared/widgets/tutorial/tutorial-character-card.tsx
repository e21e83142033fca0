import { AppImage } from '../app-image.tsx';
import { classNames } from '../class-names.ts';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import styles from './tutorial-character-card.module.css';

interface TutorialCharacterCardProps {
  /** Someone on the phone, or someone who stands there in full size. */
  format: 'call' | 'full';
  name: string;
  message: string;
  /** Of the speaker. Without one that can be shown, it is the guide of the tutorial. */
  picture?: string;
}

/** A character who speaks to the player. */
export function TutorialCharacterCard({
  format,
  name,
  message,
  picture,
}: TutorialCharacterCardProps) {
  const guide = `assets/images/npc_dialogue/npc_dialogue_${format}_fallback.webp`;
  return (
    <div className={classNames(styles.card, styles[format])}>
      <span className={styles.plate} />
      <span className={styles.halftones} />
      <span className={styles.stripe} />
      <span className={styles.block} />
      <span className={styles.namePlate} />
      <p className={styles.name}>{name}</p>
      <p className={styles.message}>
        {format === 'full' ? <AutoSizeText lines={3}>{message}</AutoSizeText> : message}
      </p>
      <span className={styles.picture}>
        <AppImage src={picture} fit="contain" fallback={<AppImage src={guide} fit="contain" />} />
      </span>
      <span className={styles.sign} />
    </div>
  );
}
