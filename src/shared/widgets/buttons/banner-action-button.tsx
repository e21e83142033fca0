import styles from './banner-action-button.module.css';
import { PictureActionButton } from './picture-action-button.tsx';

/** The button of banners. */
export function BannerActionButton(props: { children: string; onPressed: () => void }) {
  return (
    <PictureActionButton
      type="newOrange"
      viewType="unbound"
      className={styles.button}
      onPressed={props.onPressed}
    >
      <span className={styles.label}>{props.children}</span>
    </PictureActionButton>
  );
}
