import { OverlaySafeArea } from '../overlay-scaffold/overlay-safe-area.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { LinearProgress } from './linear-progress.tsx';
import styles from './loading-bottom-panel.module.css';

/** The foot of a loading screen: what happens, and a bar across the screen. */
export function LoadingBottomPanel(props: { children: string; progress?: number }) {
  return (
    <div className={styles.panel}>
      <OverlaySafeArea>
        <AppTextWithBorder className={styles.status} borderWidth={8} borderOpacity={0.7}>
          {props.children}
        </AppTextWithBorder>
      </OverlaySafeArea>
      <LinearProgress value={props.progress} />
    </div>
  );
}
