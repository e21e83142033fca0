import { classNames } from '../class-names.ts';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';
import styles from './dialog-action-button.module.css';

export type ActionButtonDialogStyle = 'gold' | 'blue' | 'green';

interface DialogActionButtonProps extends Omit<BaseButtonProps, 'style'> {
  dialogStyle?: ActionButtonDialogStyle;
  /** Of the whole plate, which is drawn smaller where there is less room. */
  width?: number;
  height?: number;
}

/** The button of dialogs: a thick plate that sinks when it is pressed. */
export function DialogActionButton({
  children,
  dialogStyle = 'gold',
  width = 440,
  height = 112,
  className,
  ...props
}: DialogActionButtonProps) {
  return (
    <BaseButton
      // The spinner takes the place of the label, not of the button's name.
      aria-label={typeof children === 'string' ? children : undefined}
      {...props}
      className={classNames(styles.button, styles[dialogStyle], className)}
      style={{ '--width': width, '--height': height }}
    >
      <AutoSizeText className={styles.content}>
        {typeof children === 'string' ? (
          <AppTextWithBorder className={styles.label} borderWidth={2} borderOpacity={0.4}>
            {children}
          </AppTextWithBorder>
        ) : (
          children
        )}
      </AutoSizeText>
    </BaseButton>
  );
}
