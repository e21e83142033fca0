import type { BlocObserver, StateHolder } from './base-bloc.ts';

/**
 * Tells the debug console of the life of the state holders; nothing of it reaches the log. Events
 * and transitions of the quiet ones are left out.
 */
export class ConsoleBlocObserver implements BlocObserver {
  constructor(private readonly quiet: ReadonlySet<string>) {}

  onCreate(bloc: StateHolder<unknown>): void {
    console.debug(`${bloc.constructor.name} created`);
  }

  onClose(bloc: StateHolder<unknown>): void {
    console.debug(`${bloc.constructor.name} closed`);
  }

  onEvent(bloc: StateHolder<unknown>, event: unknown): void {
    this.#log(bloc, 'receives', event);
  }

  onTransition(bloc: StateHolder<unknown>, event: unknown): void {
    this.#log(bloc, 'changes by', event);
  }

  onError(bloc: StateHolder<unknown>, error: unknown): void {
    console.error(bloc.constructor.name, error);
  }

  #log(bloc: StateHolder<unknown>, does: string, event: unknown): void {
    const { name } = bloc.constructor;
    if (this.quiet.has(name)) return;
    const isObject = typeof event === 'object' && event !== null;
    // The name alone: an event can hold what a player typed.
    console.debug(`${name} ${does} ${isObject ? event.constructor.name : typeof event}`);
  }
}
