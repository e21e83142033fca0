/*
 * Shows how much dust a press will bring, with a plus sign before the number, and the purple
 * button that starts it. It keeps no state and decides nothing: amount, label and handler come
 * from the caller.
 */
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './dust-confirm-action.module.css';

interface DustConfirmActionProps {
  /**
   * The total for the whole chosen quantity, already multiplied by the caller: 3 pieces worth 20
   * each arrive here as 60.
   */
  amount: number;
  label: string;
  /**
   * Left undefined while the entered quantity is out of range; it goes on to the button as it is.
   */
  onPressed?: () => void;
}

/** The button that turns things into dust, under what they will give. */
export const DustConfirmAction = ({ amount, label, onPressed }: DustConfirmActionProps) => (
  <div className={styles.action}>
    <span className={styles.badge}>
      <AppImage src="assets/images/dust_icon.webp" width={56} height={56} />
      <AppTextWithBorder
        borderWidth={6}
        borderColor="var(--color-white)"
      >{`+${IntExtension.separated(amount)}`}</AppTextWithBorder>
    </span>
    <PictureActionButton
      type="purple"
      viewType="compact"
      className={styles.button}
      onPressed={onPressed}
    >
      {label}
    </PictureActionButton>
  </div>
);
