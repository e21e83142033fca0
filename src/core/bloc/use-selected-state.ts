import { dequal } from 'dequal';
import { useCallback, useRef, useSyncExternalStore } from 'react';
import type { StateHolder } from './base-bloc.ts';
import { repaints } from './repaints.ts';

/** The latest piece of a holder's state, drawn when it has changed and at most once a frame. */
export function useSelectedState<S, R>(bloc: StateHolder<S>, select: (state: S) => R): R {
  const last = useRef<{ selected: R }>(undefined);
  const snapshot = () => {
    const selected = select(bloc.state);
    if (!last.current || !dequal(last.current.selected, selected)) last.current = { selected };
    return last.current.selected;
  };
  const subscribe = useCallback((repaint: () => void) => repaints.follow(bloc, repaint), [bloc]);
  return useSyncExternalStore(subscribe, snapshot);
}
