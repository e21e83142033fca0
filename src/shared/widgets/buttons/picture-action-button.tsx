import { useRef } from 'react';
import { AppImage } from '../app-image.tsx';
import { classNames } from '../class-names.ts';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';
import styles from './picture-action-button.module.css';

const faces = {
  gold: 'assets/svg/shop_price_button_gold.svg',
  green: 'assets/svg/shop_price_button_green.svg',
  gray: 'assets/svg/shop_price_button_gray.svg',
  purple: 'assets/svg/purple_button.svg',
  casinoBlue: 'assets/svg/casino/casino_button_blue.svg',
  casinoOrange: 'assets/svg/casino/casino_button_orange.svg',
  newGreen: 'assets/images/ftub/green_button_new.webp',
  newOrange: 'assets/images/ftub/gold_button_new.webp',
};

export type ActionButtonType = keyof typeof faces;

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
  image = faces[type ?? 'gray'],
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
      background={<AppImage src={image} fit="fill" className={styles.face} />}
    >
      <AutoSizeText
        className={classNames(styles.content, typeof children === 'string' && styles.text)}
      >
        {children}
      </AutoSizeText>
    </BaseButton>
  );
}
