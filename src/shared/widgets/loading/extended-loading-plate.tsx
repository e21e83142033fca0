import { AppImage } from '../app-image.tsx';
import styles from './extended-loading-plate.module.css';

/** Explains why a download takes long, and goes after a while, given in milliseconds. */
export function ExtendedLoadingPlate(props: { children: string; visibleFor: number }) {
  return (
    <div className={styles.plate} style={{ animationDelay: `${props.visibleFor}ms` }}>
      <AppImage src="assets/images/info_download.webp" width={104} height={88} />
      <p>{props.children}</p>
    </div>
  );
}
