import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { HalloweenActionLabel } from './halloween-action-label.ts';

/** Gives a function that shows one of the event's short messages. */
export function useHalloweenLabel(): (text: string) => void {
  const labels = useBloc(ActionLabelCubit);
  return (text) => HalloweenActionLabel.show(labels, text);
}
