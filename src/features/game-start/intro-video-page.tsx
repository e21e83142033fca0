/*
 * Plays the intro cinematic together with a skip control and a notice about the download.
 * Completion, failure and skipping each go to their own method of NavigationCubit, so the page
 * holds no flow logic.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { ftueIntroCinematic } from '#core/cinematics/ftue-cinematics.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppCinematic } from '#shared/widgets/cinematics/app-cinematic.tsx';
import { TutorialVideoSkip } from '#shared/widgets/tutorial/tutorial-video-skip.tsx';
import { GameStartNoticeCubit } from './game-start-notice-cubit.ts';
import styles from './intro-video-page.module.css';

const blocs = [GameStartNoticeCubit];

export default function IntroVideoPage() {
  const navigation = useBloc(NavigationCubit);
  return (
    <BlocProvider blocs={blocs}>
      <AppResponsiveWrapper>
        <AppCinematic
          cinematic={ftueIntroCinematic}
          onCompleted={() => navigation.onIntroVideoCompleted()}
          onFailed={(error) => navigation.onIntroVideoFailed(error)}
        />
        <GameStartDownloadNotice />
        <TutorialVideoSkip onSkip={() => navigation.onIntroVideoSkipped()} />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * A component of its own, because the cubit is found only below the BlocProvider; a new percentage
 * also rerenders just this part and not the cinematic.
 */
function GameStartDownloadNotice() {
  const { isVisible, progressPercent } = useBlocState(GameStartNoticeCubit);
  const { gameStartDownloadingFiles } = useLocalizations();
  // The text stays in the document while the notice isn't visible, and `aria-hidden` keeps screen
  // readers from reading it then.
  return (
    <p className={styles.notice} aria-hidden={!isVisible}>
      {gameStartDownloadingFiles(progressPercent)}
    </p>
  );
}
