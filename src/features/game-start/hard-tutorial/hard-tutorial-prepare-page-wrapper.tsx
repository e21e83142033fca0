/*
 * Shows the tutorial's preparation as a nested stack of pages: a spinner, with an error modal
 * after it while the cubit's state is a failure. The wrapper provides the cubit, whose creation
 * starts the work, and Pages turns its state into routes and tells NavigationCubit when it is
 * `ready`. Retry sends the cubit back to `preparing`, which takes the modal off the list; cancel
 * resets the flow.
 */
import { useEffect, useMemo } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appModalRoute, appRoute, to } from '#core/routing/app-route.ts';
import { useBackGesture, useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { GameScreenBackground } from '#shared/widgets/backgrounds/game-screen-background.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import {
  HardTutorialPrepareCubit,
  type HardTutorialPrepareFailure,
} from './hard-tutorial-prepare-cubit.ts';

/**
 * Kept outside the component so that each render passes the same array.
 */
const blocs = [HardTutorialPrepareCubit];
const progressRoute = appRoute('HardTutorialPrepareRoute', HardTutorialPreparePage);
const errorRoute = appModalRoute('HardTutorialPrepareErrorModalRoute', ErrorModalPage);

export default function HardTutorialPreparePageWrapper() {
  useBackGesture(() => {});
  return (
    <BlocProvider blocs={blocs}>
      <Pages />
    </BlocProvider>
  );
}

function Pages() {
  const navigation = useBloc(NavigationCubit);
  const state = useBlocState(HardTutorialPrepareCubit);
  // Rendering must have no side effects, so navigation is told in an effect, which runs again only
  // when the state or the cubit changes.
  useEffect(() => {
    if (state === 'ready') navigation.onTutorialPrepared();
  }, [navigation, state]);
  // What remains is typed as a failure, so a new state that isn't one has to be excluded here too.
  const failure = state === 'preparing' || state === 'ready' ? undefined : state;
  // The progress page stays first in every state; `assetMissing`, for example, adds the modal as
  // the second entry.
  const pages = useMemo(
    () => [to(progressRoute), ...(failure ? [to(errorRoute, { failure })] : [])],
    [failure],
  );
  return <RouterOutlet router={useNestedRouter(() => [progressRoute, errorRoute])} pages={pages} />;
}

function HardTutorialPreparePage() {
  return (
    <AppResponsiveWrapper>
      <GameScreenBackground />
      <div style={{ position: 'absolute', inset: 0, display: 'grid', placeItems: 'center' }}>
        <CircularProgress size={120} strokeWidth={12} />
      </div>
    </AppResponsiveWrapper>
  );
}

function ErrorModalPage({ failure }: { failure: HardTutorialPrepareFailure }) {
  const cubit = useBloc(HardTutorialPrepareCubit);
  const navigation = useBloc(NavigationCubit);
  const texts = useLocalizations();
  useBackGesture(() => {});
  // `assetMissing` has no text of its own, so the dialog gets the title alone.
  const messages = {
    assetMissing: undefined,
    notEnoughStorage: texts.downloadInsufficientStorageError,
    unpackFailed: texts.cacheCleanupError,
  };
  return (
    <AppDialogMessage
      title={texts.errorOccurred}
      message={messages[failure]}
      primaryText={texts.retryAction}
      onPrimary={() => void cubit.prepare()}
      secondaryText={texts.cancel}
      onSecondary={() => navigation.resetFlow()}
    />
  );
}
