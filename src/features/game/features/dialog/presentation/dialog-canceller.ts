/*
 * Listens to game status and navigation and cancels the open dialog through DialogCubit, rendering
 * nothing itself.
 */
import { dequal } from 'dequal';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { DialogCubit } from './dialog-cubit.ts';

/** A dialog gives way when the player dies and when the screens change. */
export function DialogCanceller() {
  const dialog = useBloc(DialogCubit);
  useBlocListener(GameStatusCubit, ({ death }, previous) => {
    // Reacts to the moment of death alone; later status changes while dead must not cancel a
    // dialog opened since.
    if (death && !previous.death) dialog.cancel();
  });
  useBlocListener(GameNavigationCubit, ({ stack }, previous) => {
    // Compared by content, so a new but equal stack cancels nothing.
    if (!dequal(stack.entries, previous.stack.entries)) dialog.cancel();
  });
  return null;
}
