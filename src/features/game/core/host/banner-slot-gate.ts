/*
 * Works out from the screen stack and the game status whether the place for a banner is free, and
 * reports it through the caller's callback. One truthy status among `takers` is enough to take the
 * place.
 */
import { useEffect, useEffectEvent } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { type GameStatus, GameStatusCubit } from './game-status-cubit.ts';

const takers = [
  'dialog',
  'death',
  'isDeathInfoVisible',
  'isInsufficientFundsVisible',
  'isFileCheckFailed',
  'isDailyRewardPending',
  'rewards',
  'isTutorialStepActive',
  'isRateUsVisible',
  'isCinematicActive',
] satisfies (keyof GameStatus)[];

/** Tells whether a queued banner may be shown: after the first frame, and then after each change. */
export function useBannerSlotGate(setSlotFree: (isFree: boolean) => void): void {
  // An empty stack counts as being in the game too, since `every` holds for no entries.
  const isInGame = useBlocState(GameNavigationCubit, ({ stack }) =>
    stack.entries.every(({ screenId }) => screenId === 'hud' || screenId === 'phone'),
  );
  const isTaken = useBlocState(GameStatusCubit, (status) => takers.some((key) => status[key]));
  const isFree = isInGame && !isTaken;
  // Calls the latest callback without making it a dependency, so a new function on each render
  // causes no extra report.
  const report = useEffectEvent(setSlotFree);
  useEffect(() => {
    report(isFree);
  }, [isFree]);
}
