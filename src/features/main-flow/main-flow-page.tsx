/*
 * Turns the state of `NavigationCubit` into a stack of pages. The cubit decides and the outlet
 * follows: no step pushes a page itself, and a pop is reported back in one case only. While the
 * player is still on the way, the code of the next pages and of the game is loaded ahead.
 */
import { useEffect, useMemo } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { to } from '#core/routing/app-route.ts';
import { loadAhead } from '#core/routing/lazy-page.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { GameCode } from '#game/core/bootstrap/game-code.ts';
import { mainFlowRoutes as routes } from './main-flow-routes.ts';
import { NavigationCubit } from './navigation-cubit.ts';

const blocs = [NavigationCubit];

/** The way from the main screen to the game and back. */
export function MainFlowPage() {
  return (
    <BlocProvider blocs={blocs}>
      <MainFlow />
    </BlocProvider>
  );
}

function MainFlow() {
  const navigation = useBloc(NavigationCubit);
  const step = useBlocState(NavigationCubit, (state) => state.flowQueue[0]);
  const hasPhase = useBlocState(NavigationCubit, (state) => !!state.gameStartPhase);
  const showsClientLoading = useBlocState(NavigationCubit, (state) => state.showsClientLoading);
  // The later entries lie on top. The queue loading, game with an open phase gives main, loading,
  // gameStart. With game at the head and the client loading again, it gives game, loading. The
  // check for `loading` keeps that page from being listed twice.
  const pages = useMemo(
    () => [
      ...(step === 'game' ? [] : [to(routes.main)]),
      ...(step ? [to(routes[step])] : []),
      ...(hasPhase ? [to(routes.gameStart)] : []),
      ...(showsClientLoading && step !== 'loading' ? [to(routes.loading)] : []),
    ],
    [step, hasPhase, showsClientLoading],
  );
  useEffect(() => {
    loadAhead([routes.loading, routes.game])
      .then(() => getIt.get(GameCode).load())
      // The launch hears of it.
      .catch(() => {});
  }, []);
  return (
    <RouterOutlet
      router={useNestedRouter()}
      pages={pages}
      onPop={({ name }) => {
        // Leaving character creation abandons the flow, so the queue empties and agrees with the
        // main screen again.
        if (name === routes.createCharacter.name) navigation.resetFlow();
      }}
    />
  );
}
