/*
 * Wraps the question mark picture in a `BaseButton` and names it by `aria-label`, as it has no
 * text of its own.
 */
import { AppImage } from '../app-image.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import styles from './overlay-help-button.module.css';

/** The round question mark that explains a screen. */
export function OverlayHelpButton(props: { onPressed: () => void; size?: number }) {
  // `size` is both width and height of the picture, not of the button around it.
  const { onPressed, size = 56 } = props;
  return (
    <BaseButton className={styles.button} aria-label="?" onPressed={onPressed}>
      <AppImage src="assets/images/shop/shop_question_icon.webp" width={size} height={size} />
    </BaseButton>
  );
}
