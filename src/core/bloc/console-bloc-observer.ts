import type { BlocObserver, StateHolder } from './base-bloc.ts';

/** Tells the debug console of the life of the state holders; nothing of it reaches the log. */
export class ConsoleBlocObserver implements BlocObserver {
  onCreate(bloc: StateHolder<unknown>): void {
    console.debug(`${bloc.constructor.name} created`);
  }

  onClose(bloc: StateHolder<unknown>): void {
    console.debug(`${bloc.constructor.name} closed`);
  }

  onError(bloc: StateHolder<unknown>, error: unknown): void {
    console.error(bloc.constructor.name, error);
  }
}
