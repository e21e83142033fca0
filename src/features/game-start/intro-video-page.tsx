import { useEffect, useState } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { ftueIntroCinematic } from '#core/cinematics/ftue-cinematics.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { TapArea } from '#shared/widgets/buttons/tap-area.tsx';
import { AppCinematic } from '#shared/widgets/cinematics/app-cinematic.tsx';
import { TutorialSkipButton } from '#shared/widgets/tutorial/tutorial-skip-button.tsx';
import { GameStartNoticeCubit } from './game-start-notice-cubit.ts';
import styles from './intro-video-page.module.css';

const blocs = [GameStartNoticeCubit];

export default function IntroVideoPage() {
  const navigation = useBloc(NavigationCubit);
  // Since the skip button was last hidden: each tap gives it three more seconds.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return;
    const timer = setTimeout(() => setTaps(0), 3000);
    return () => clearTimeout(timer);
  }, [taps]);
  return (
    <BlocProvider blocs={blocs}>
      <AppResponsiveWrapper>
        <AppCinematic
          cinematic={ftueIntroCinematic}
          onCompleted={() => navigation.onIntroVideoCompleted()}
          onFailed={(error) => navigation.onIntroVideoFailed(error)}
        />
        <TapArea className={styles.taps} onTap={() => setTaps((count) => count + 1)} />
        <GameStartDownloadNotice />
        {taps > 0 && <TutorialSkipButton onPressed={() => navigation.onIntroVideoSkipped()} />}
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

function GameStartDownloadNotice() {
  const { isVisible, progressPercent } = useBlocState(GameStartNoticeCubit);
  const { gameStartDownloadingFiles } = useLocalizations();
  return (
    <p className={styles.notice} aria-hidden={!isVisible}>
      {gameStartDownloadingFiles(progressPercent)}
    </p>
  );
}
