import { AppImage } from '../app-image.tsx';
import styles from './full-screen-asset-background.module.css';

/** One of the application's scenes, behind everything else on the screen. */
export function FullScreenAssetBackground({ asset }: { asset: string }) {
  return <AppImage src={asset} className={styles.background} />;
}
