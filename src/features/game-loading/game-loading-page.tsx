import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { LoadingBackgroundCarousel } from '#shared/widgets/loading/loading-background-carousel.tsx';
import { LoadingStateWidget } from '#shared/widgets/loading/loading-state-widget.tsx';
import styles from './game-loading-page.module.css';

/** Covers the game while the client starts or loads another part of its world. */
export default function GameLoadingPage() {
  return (
    <AppResponsiveWrapper>
      <main>
        <LoadingBackgroundCarousel
          slides={getIt.get(BackgroundImageInteractor).loadingFilesPool}
          interval={10_000}
        />
        <div className={styles.content}>
          <LoadingStateWidget />
        </div>
      </main>
    </AppResponsiveWrapper>
  );
}
