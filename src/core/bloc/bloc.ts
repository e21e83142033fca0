import { BaseBloc } from './base-bloc.ts';

/** A state holder that reacts to events; most are cubits, whose methods set the next state. */
export abstract class Bloc<E, S> extends BaseBloc<S> {
  add(event: E): void {
    if (this.isClosed) return;
    BaseBloc.observer?.onEvent(this, event);
    const emit = (state: S) => {
      const before = this.state;
      this.safeEmit(state);
      if (this.state !== before) BaseBloc.observer?.onTransition(this, event);
    };
    Promise.resolve()
      .then(() => this.handle(event, emit))
      .catch((error: unknown) => {
        BaseBloc.observer?.onError(this, error);
        throw error;
      });
  }

  protected abstract handle(event: E, emit: (state: S) => void): void | Promise<void>;
}
