import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { HapticCubit } from './haptic-cubit.ts';
import type { HapticMode } from './haptic-mode.ts';

/** Lets a component vibrate, lightly unless it says how. */
export function useHaptic(): (mode?: HapticMode) => void {
  const cubit = useBloc(HapticCubit);
  return (mode = 'light') => cubit.vibrate(mode);
}
