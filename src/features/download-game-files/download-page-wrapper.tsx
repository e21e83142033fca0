import { useEffect, useMemo } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { type PageRequest, to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { DownloadGameBloc, type DownloadGameState } from './download-game-bloc.ts';
import { downloadRoutes as routes } from './download-routes.ts';

function modalFor(state: DownloadGameState): PageRequest | undefined {
  if (state.kind === 'failed') return to(routes.error, state);
  if (state.kind !== 'needsStorageConfirm') return undefined;
  return to(routes.insufficientStorage, {
    requiredBytes: state.requiredBytes,
    availableBytes: state.freeBytes,
  });
}

const blocs = [DownloadGameBloc];

export default function DownloadPageWrapper() {
  return (
    <BlocProvider blocs={blocs}>
      <DownloadFlow />
    </BlocProvider>
  );
}

function DownloadFlow() {
  const navigation = useBloc(NavigationCubit);
  const bloc = useBloc(DownloadGameBloc);
  const modal = useBlocState(DownloadGameBloc, modalFor);
  const pages = useMemo(() => [to(routes.page), ...(modal ? [modal] : [])], [modal]);
  useEffect(() => {
    const { flowQueue, areFilesReady } = navigation.state;
    // Over a running game the page only covers it.
    if (flowQueue[0] === 'loading') bloc.start(areFilesReady);
  }, [navigation, bloc]);
  useBlocListener(DownloadGameBloc, (state) => {
    if (state.kind === 'clientReady') navigation.completeStep();
    if (state.kind === 'failed' && !['cacheValidation', 'launch'].includes(state.errorType)) {
      getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.networkError);
    }
  });
  // Only a launch that has failed leads back to the main screen.
  const onPop = () => {
    if (bloc.state.kind === 'failed' && bloc.state.errorType === 'launch') navigation.resetFlow();
  };
  return <RouterOutlet router={useNestedRouter()} pages={pages} onPop={onPop} />;
}
