import { useEffectEvent, useLayoutEffect } from 'react';
import type { Observable } from 'rxjs';
import type { ClassToken } from '#core/di/locator.ts';
import type { StateHolder } from './base-bloc.ts';
import { useBloc } from './bloc-provider.tsx';
import { repaints } from './repaints.ts';

/** Hears of every new state, also of those that no frame shows; it repaints nothing. */
export function useBlocListener<S>(
  type: ClassToken<StateHolder<S>>,
  listener: (state: S, previous: S) => void,
): void {
  const bloc = useBloc(type);
  const onState = useEffectEvent(listener);
  useLayoutEffect(() => {
    let last = bloc.state;
    const subscription = bloc.stream.subscribe((state) => {
      const previous = last;
      last = state;
      onState(state, previous);
    });
    return () => subscription.unsubscribe();
  }, [bloc]);
}

/** Handles the one-shot events of an `EventsBloc` while the component is shown. */
export function useBlocEvents<E>(
  type: ClassToken<StateHolder<unknown> & { readonly eventStream: Observable<E> }>,
  listener: (event: E) => void,
): void {
  const bloc = useBloc(type);
  const onEvent = useEffectEvent(listener);
  useLayoutEffect(() => {
    const subscription = bloc.eventStream.subscribe((event) => onEvent(event));
    return () => subscription.unsubscribe();
  }, [bloc]);
}

/**
 * For what changes in every frame: `paint` writes a piece of the state into the page by hand, at
 * first and then once a frame at most, and no component is drawn anew.
 */
export function useBlocPainter<S, R>(
  type: ClassToken<StateHolder<S>>,
  select: (state: S) => R,
  paint: (selected: R) => void,
): void {
  const bloc = useBloc(type);
  const selected = useEffectEvent(() => select(bloc.state));
  const onChange = useEffectEvent(paint);
  useLayoutEffect(() => {
    let last = selected();
    onChange(last);
    const repaint = () => {
      const next = selected();
      if (next !== last) onChange(next);
      last = next;
    };
    return repaints.follow(bloc, repaint);
  }, [bloc]);
}
