import { useRef } from 'react';
import { AppImage } from '../app-image.tsx';
import { classNames } from '../class-names.ts';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';
import styles from './picture-action-button.module.css';

export type ActionButtonType =
  'gold' | 'green' | 'gray' | 'purple' | 'casinoBlue' | 'casinoOrange' | 'newGreen' | 'newOrange';

interface PictureActionButtonProps extends Omit<BaseButtonProps, 'ref'> {
  type?: ActionButtonType;
  /** Replaces the picture of the type, whose label colour stays. */
  image?: string;
  /** The height: 88, 112 or that of the place. */
  viewType?: 'compact' | 'full' | 'unbound';
}

/** The button of the shop, the casino and banners: a picture that bounces when it is pressed. */
export function PictureActionButton({
  type,
  image,
  viewType = 'full',
  className,
  onPressed,
  children,
  ...props
}: PictureActionButtonProps) {
  const button = useRef<HTMLButtonElement>(null);
  return (
    <BaseButton
      {...props}
      className={classNames(styles.button, type && styles[type], styles[viewType], className)}
      ref={button}
      onPressed={() => {
        button.current?.animate({ scale: [1, 0.95, 1] }, { duration: 200, easing: 'ease-in-out' });
        onPressed?.();
      }}
      background={
        image ? (
          <AppImage src={image} fit="fill" className={styles.face} />
        ) : (
          <span className={styles[`${type ?? 'gray'}Face`]} />
        )
      }
    >
      <AutoSizeText
        className={classNames(styles.content, typeof children === 'string' && styles.text)}
      >
        {children}
      </AutoSizeText>
    </BaseButton>
  );
}
