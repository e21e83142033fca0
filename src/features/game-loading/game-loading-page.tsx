import { AppResponsiveWrapper } from '../../shared/widgets/app-responsive-wrapper.tsx';
import { LoadingStateWidget } from '../../shared/widgets/loading/loading-state-widget.tsx';
import styles from './game-loading-page.module.css';

/** Covers the game while the client starts or loads another part of its world. */
export default function GameLoadingPage() {
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        <LoadingStateWidget />
      </main>
    </AppResponsiveWrapper>
  );
}
