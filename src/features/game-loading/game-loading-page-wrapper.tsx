import { useEffect, useMemo } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { GameLoadingCubit } from './game-loading-cubit.ts';
import { gameLoadingRoutes as routes } from './game-loading-routes.ts';

const blocs = [GameLoadingCubit];

export default function GameLoadingPageWrapper() {
  return (
    <BlocProvider blocs={blocs}>
      <GameLoading />
    </BlocProvider>
  );
}

function GameLoading() {
  const navigation = useBloc(NavigationCubit);
  const loading = useBloc(GameLoadingCubit);
  const hasFailed = useBlocState(GameLoadingCubit, (state) => state === 'failed');
  const pages = useMemo(
    () => [to(routes.page), ...(hasFailed ? [to(routes.error)] : [])],
    [hasFailed],
  );
  useEffect(() => {
    // Over a running game the page only covers it.
    if (navigation.state.flowQueue[0] === 'loading') void loading.start();
  }, [navigation, loading]);
  useBlocListener(GameLoadingCubit, (state) => {
    if (state === 'ready') navigation.completeStep();
  });
  return (
    <RouterOutlet router={useNestedRouter()} pages={pages} onPop={() => navigation.resetFlow()} />
  );
}
