import { classNames } from '../class-names.ts';
import styles from './banner-action-button.module.css';
import { PictureActionButton } from './picture-action-button.tsx';

/** The button of banners; a class may give it another size. */
export function BannerActionButton(props: {
  children: string;
  onPressed: () => void;
  className?: string;
}) {
  return (
    <PictureActionButton
      type="newOrange"
      viewType="unbound"
      className={classNames(styles.button, props.className)}
      onPressed={props.onPressed}
    >
      {props.children}
    </PictureActionButton>
  );
}
