/*
 * Lets a component watch slices of several state holders as one array. `reading` pairs a holder's
 * token with a selector, `valuesOf` applies the pairs in list order, and `useReadings` renders
 * again only when the result differs by value.
 */
import { dequal } from 'dequal';
import { useLayoutEffect, useState } from 'react';
import { merge } from 'rxjs';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import { type ReadBloc, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import type { ClassToken } from '#core/di/locator.ts';
import { useIsSettled } from './when-idle.ts';

/** A piece of some state holder's state. */
export interface Reading<R> {
  readonly bloc: ClassToken<StateHolder<unknown>>;
  select(state: unknown): R;
}

export const reading = <S, R>(
  bloc: ClassToken<StateHolder<S>>,
  select: (state: S) => R,
): Reading<R> => ({ bloc, select });

const valuesOf = <R>(readings: readonly Reading<R>[], read: ReadBloc) =>
  readings.map(({ bloc, select }) => select(read(bloc).state));

/**
 * One shared array keeps its identity between renders, so the effect keyed on `readings` does not
 * resubscribe meanwhile.
 */
const none: readonly never[] = [];

/** Reading makes a holder, which asks the back end: these wait until the page stands. */
export const useLateReadings = <R>(readings: readonly Reading<R>[]): R[] =>
  useReadings(useIsSettled() ? readings : none);

/** `useBlocState` for a list. */
export function useReadings<R>(readings: readonly Reading<R>[]): R[] {
  const read = useReadBloc();
  const [values, setValues] = useState(() => valuesOf(readings, read));
  useLayoutEffect(() => {
    const update = () => {
      const next = valuesOf(readings, read);
      setValues((known) => (dequal(known, next) ? known : next));
    };
    // Catches a change that came between the render's snapshot and this subscription, and
    // refreshes the values when the list itself is another.
    update();
    const subscription = merge(...readings.map(({ bloc }) => read(bloc).stream)).subscribe(update);
    return () => subscription.unsubscribe();
  }, [readings, read]);
  return values;
}
