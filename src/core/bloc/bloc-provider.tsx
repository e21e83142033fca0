import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import type { ClassToken } from '#core/di/locator.ts';
import type { StateHolder } from './base-bloc.ts';
import { useSelectedState } from './use-selected-state.ts';

type AnyBloc = StateHolder<unknown>;
type StateOf<B> = B extends StateHolder<infer S> ? S : never;

export type ReadBloc = <B extends AnyBloc>(type: ClassToken<B>) => B;

/** The state holders of a part of the component tree, each made when it is first read. */
class BlocScope {
  readonly #made = new Map<ClassToken<AnyBloc>, AnyBloc>();
  #isClosed = false;

  constructor(
    private readonly classes: readonly ClassToken<AnyBloc>[],
    private readonly parent: BlocScope | undefined,
  ) {}

  readonly read: ReadBloc = <B extends AnyBloc>(type: ClassToken<B>): B => {
    if (!this.classes.includes(type)) {
      if (!this.parent) throw new Error(`No provider of ${type.name} above this component`);
      return this.parent.read(type);
    }
    let bloc = this.#made.get(type);
    if (!bloc) {
      bloc = getIt.get(type);
      this.#made.set(type, bloc);
      // A handler may go on after its page has gone, and nobody would close what it made.
      if (this.#isClosed) void bloc.close();
    }
    // The locator answers a class with an instance of it.
    return bloc as B;
  };

  close(): void {
    this.#isClosed = true;
    for (const bloc of this.#made.values()) void bloc.close();
  }
}

const BlocContext = createContext<BlocScope | undefined>(undefined);

/** Provides state holders from the locator to the components below, and closes them with itself. */
export function BlocProvider(props: {
  blocs: readonly ClassToken<AnyBloc>[];
  /** All are made at once, in their order. */
  eager?: boolean;
  children: ReactNode;
}) {
  const parent = useContext(BlocContext);
  const [scope] = useState(() => new BlocScope(props.blocs, parent));
  if (props.eager) for (const type of props.blocs) scope.read(type);
  useEffect(() => () => scope.close(), [scope]);
  return <BlocContext value={scope}>{props.children}</BlocContext>;
}

/** Finds state holders later, in a handler: none is made before it is asked for. */
export function useReadBloc(): ReadBloc {
  const scope = useContext(BlocContext);
  if (!scope) throw new Error('No provider of state holders above this component');
  return scope.read;
}

/** The nearest state holder of the class. */
export const useBloc = <B extends AnyBloc>(type: ClassToken<B>): B => useReadBloc()(type);

/** A piece of a state holder's state; the component repaints when it changes, once a frame at most. */
export function useBlocState<B extends AnyBloc, R = StateOf<B>>(
  type: ClassToken<B>,
  select: (state: StateOf<B>) => R = (state) => state as R,
): R {
  return useSelectedState(useBloc(type), (state) => select(state as StateOf<B>));
}
