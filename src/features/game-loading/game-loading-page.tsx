import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { LoadingStateWidget } from '#shared/widgets/loading/loading-state-widget.tsx';
import styles from './game-loading-page.module.css';

/** Covers the game while the client starts or loads another part of its world. */
export default function GameLoadingPage() {
  return (
    <AppResponsiveWrapper>
      <main>
        <FullScreenAssetBackground asset={getIt.get(named.defaultLoadingGameBackground)} />
        <div className={styles.content}>
          <LoadingStateWidget />
        </div>
      </main>
    </AppResponsiveWrapper>
  );
}
