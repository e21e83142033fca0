import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { getIt } from '#core/di/get-it.ts';
import type { ClassToken } from '#core/di/locator.ts';
import type { StateHolder } from './base-bloc.ts';
import { useSelectedState } from './use-selected-state.ts';

type AnyBloc = StateHolder<unknown>;
type StateOf<B> = B extends StateHolder<infer S> ? S : never;

/** The state holders of a part of the component tree, each made when it is first read. */
class BlocScope {
  readonly #made = new Map<ClassToken<AnyBloc>, AnyBloc>();

  constructor(
    private readonly classes: readonly ClassToken<AnyBloc>[],
    private readonly parent: BlocScope | undefined,
  ) {}

  read(type: ClassToken<AnyBloc>): AnyBloc {
    if (!this.classes.includes(type)) {
      if (!this.parent) throw new Error(`No provider of ${type.name} above this component`);
      return this.parent.read(type);
    }
    let bloc = this.#made.get(type);
    if (!bloc) {
      bloc = getIt.get(type);
      this.#made.set(type, bloc);
    }
    return bloc;
  }

  close(): void {
    for (const bloc of this.#made.values()) void bloc.close();
    this.#made.clear();
  }
}

const BlocContext = createContext<BlocScope | undefined>(undefined);

/** Provides state holders from the locator to the components below, and closes them with itself. */
export function BlocProvider(props: {
  blocs: readonly ClassToken<AnyBloc>[];
  children: ReactNode;
}) {
  const parent = useContext(BlocContext);
  const [scope] = useState(() => new BlocScope(props.blocs, parent));
  useEffect(() => () => scope.close(), [scope]);
  return <BlocContext value={scope}>{props.children}</BlocContext>;
}

/** The nearest state holder of the class. */
export function useBloc<B extends AnyBloc>(type: ClassToken<B>): B {
  const scope = useContext(BlocContext);
  if (!scope) throw new Error(`No provider of ${type.name} above this component`);
  // A scope answers a class with an instance of it.
  return scope.read(type) as B;
}

/** A piece of a state holder's state; the component repaints when it changes, once a frame at most. */
export function useBlocState<B extends AnyBloc, R = StateOf<B>>(
  type: ClassToken<B>,
  select: (state: StateOf<B>) => R = (state) => state as R,
): R {
  return useSelectedState(useBloc(type), (state) => select(state as StateOf<B>));
}
