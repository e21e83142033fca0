/*
 * Keeps the screens over the game in step with the navigation cubit. Its stack is turned into
 * router pages, and a page popped by the router is reported back as a closed screen, so the
 * cubit's stack stays the source of what is open. The back gesture takes the same way, through the
 * cubit.
 */
import { useMemo } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useBackGesture, useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { GameRouteStackBuilder } from '#game/core/navigation/game-route-stack-builder.ts';
import { ScreenRouteMapper } from '#game/core/navigation/screen-route-mapper.ts';
import { FileCheckCubit } from '#game/features/file-check/presentation/file-check-cubit.ts';
import { PlayerStatusesCubit } from './player-statuses-cubit.ts';

const blocs = [GameNavigationCubit, FileCheckCubit, PlayerStatusesCubit];

/** Stands over the running game and holds what its screens share. */
export default function HudPage() {
  return (
    <BlocProvider blocs={blocs}>
      <HudScreens />
    </BlocProvider>
  );
}

/**
 * Separate from HudPage because its hooks need the blocs that the provider there supplies.
 */
function HudScreens() {
  const navigation = useBloc(GameNavigationCubit);
  const stack = useBlocState(GameNavigationCubit, (state) => state.stack);
  const isFileCheckFailed = useBlocState(FileCheckCubit, ({ status }) => status === 'failed');
  // A failed file check is a second input beside the stack, so the pages can change while the
  // stack stays the same.
  const pages = useMemo(
    () => GameRouteStackBuilder.build(stack, { isFileCheckFailed }),
    [stack, isFileCheckFailed],
  );
  const activeRoutes = useMemo(() => stack.entries.map(ScreenRouteMapper.toRoute), [stack]);
  // Of the game itself nobody gets out by a gesture.
  useBackGesture(() => navigation.closeTopScreen());

  return (
    <RouterOutlet
      router={useNestedRouter()}
      pages={pages}
      activeRoutes={activeRoutes}
      onPop={({ name }) => {
        // A route name without a screen id closes nothing.
        const screenId = ScreenRouteMapper.screenIdOfRouteName(name);
        if (screenId) navigation.closeScreen(screenId);
      }}
    />
  );
}
