import { useState } from 'react';
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { LoadingScreenRemoteConfig as settings } from '#core/remote-config/remote-settings.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { ExtendedLoadingPlate } from '#shared/widgets/loading/extended-loading-plate.tsx';
import { LoadingBackgroundCarousel } from '#shared/widgets/loading/loading-background-carousel.tsx';
import { LoadingBottomPanel } from '#shared/widgets/loading/loading-bottom-panel.tsx';
import { LoadingUspOverlay } from '#shared/widgets/loading/loading-usp-overlay.tsx';
import { DownloadGameBloc } from './download-game-bloc.ts';
import { viewDataOf } from './download-loading-view-data.ts';
import styles from './download-page.module.css';

const uspNumbers = [1, 2, 3, 4, 5, 6, 7, 8] as const;

function readLoadingConfig() {
  const remote = getIt.get(FirebaseRemoteConfigCustom);
  return {
    slides: getIt.get(BackgroundImageInteractor).loadingFilesPool,
    uspInterval: settings.loadingUspIntervalSec(remote) * 1000,
    carouselInterval: settings.loadingBgCarouselIntervalSec(remote) * 1000,
    extendedThresholdBytes: settings.extendedLoadingThresholdMb(remote) * 1_048_576,
    plateDuration: settings.extendedLoadingPlateDurationSec(remote) * 1000,
  };
}

/** Stands between Play and the game, and covers the game while the client loads another part of its world. */
export default function DownloadPage() {
  const texts = useLocalizations();
  const [config] = useState(readLoadingConfig);
  const isExtended = useBlocState(
    DownloadGameBloc,
    (state) => viewDataOf(state, texts, config.extendedThresholdBytes).showExtendedPlate,
  );
  return (
    <AppResponsiveWrapper>
      <main>
        <LoadingBackgroundCarousel slides={config.slides} interval={config.carouselInterval} />
        {isExtended && (
          <div className={styles.plate}>
            <ExtendedLoadingPlate visibleFor={config.plateDuration}>
              {texts.extendedLoadingInfo}
            </ExtendedLoadingPlate>
          </div>
        )}
        <div className={styles.foot}>
          <LoadingUspOverlay
            texts={uspNumbers.map((n) => texts[`loadingUsp${n}`])}
            interval={config.uspInterval}
          />
          <Status threshold={config.extendedThresholdBytes} />
        </div>
      </main>
    </AppResponsiveWrapper>
  );
}

/** Changes with every piece that arrives, and repaints alone. */
function Status({ threshold }: { threshold: number }) {
  const { statusText, progress } = viewDataOf(
    useBlocState(DownloadGameBloc),
    useLocalizations(),
    threshold,
  );
  return <LoadingBottomPanel progress={progress}>{statusText}</LoadingBottomPanel>;
}
