import { useLayoutEffect } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { ActionLabelCubit, type ButtonRoom } from './action-label-cubit.ts';

/** Keeps labels off a screen's lower buttons while they are there. */
export function useButtonRoom({ right, bottom }: ButtonRoom): void {
  const labels = useBloc(ActionLabelCubit);
  useLayoutEffect(
    () => (right || bottom ? labels.keepClear({ right, bottom }) : undefined),
    [labels, right, bottom],
  );
}
