import { useEffect } from 'react';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import { BlocProvider, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import type { ClassToken } from '#core/di/locator.ts';
import { useIsLeaving, useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';

type CubitClass = ClassToken<StateHolder<unknown>>;

/** The page of a game's flow: its state holder around the game and its dialogs. */
export const casinoFlow = (cubit: CubitClass) => () => (
  <BlocProvider blocs={[cubit]}>
    <Flow cubit={cubit} />
  </BlocProvider>
);

function Flow({ cubit }: { cubit: CubitClass }) {
  const read = useReadBloc();
  const isLeaving = useIsLeaving();
  // A game that fades out is over: nothing of it may still sound or hold the counters.
  useEffect(() => {
    if (isLeaving) void read(cubit).close();
  }, [isLeaving, read, cubit]);
  return <RouterOutlet router={useNestedRouter()} />;
}
