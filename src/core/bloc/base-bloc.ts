import { dequal } from 'dequal';
import {
  asapScheduler,
  type Observable,
  observeOn,
  Subject,
  type Subscription,
  throttle,
} from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** A state holder as its readers see it. */
export interface StateHolder<S> {
  readonly state: S;
  readonly stream: Observable<S>;
  readonly changed: Observable<unknown>;
  /** Its values may change many times a second: they are drawn about fifteen times in one. */
  readonly isGauge?: boolean;
  /** Its changes build whole pages: they are drawn ahead of the next frame, not in its own task. */
  readonly opensPages?: boolean;
  close(): Promise<void>;
}

/** Is told of the life of every state holder. */
export interface BlocObserver {
  onCreate(bloc: StateHolder<unknown>): void;
  onClose(bloc: StateHolder<unknown>): void;
  onError(bloc: StateHolder<unknown>, error: unknown): void;
}

/**
 * The base of every state holder (`...Cubit`, `...Bloc`): a current state, a stream of states, and
 * the subscriptions that end with it. It knows nothing of React.
 */
export abstract class BaseBloc<S> extends Loggable implements StateHolder<S> {
  static observer: BlocObserver | undefined;

  readonly #subscriptions = new Map<string, Subscription>();
  readonly #states = new Subject<S>();
  #state: S;
  #isClosed = false;

  /** Each new state, told after the operation that emitted it has finished. */
  readonly stream: Observable<S> = this.#states.pipe(observeOn(asapScheduler));

  /** Told in the middle of the emitting operation: only for asking for a repaint. */
  readonly changed: Observable<unknown> = this.#states.asObservable();

  constructor(initialState: S) {
    super();
    this.#state = initialState;
    BaseBloc.observer?.onCreate(this);
  }

  get state(): S {
    return this.#state;
  }

  get isClosed(): boolean {
    return this.#isClosed;
  }

  /** Sets the next state; nothing happens when it equals the current one or after `close`. */
  protected safeEmit(state: S): void {
    if (this.#isClosed || dequal(state, this.#state)) return;
    this.#state = state;
    this.#states.next(state);
  }

  /** Sets some fields of the state and keeps the others. */
  protected change(fields: Partial<S>): void {
    this.safeEmit({ ...this.#state, ...fields });
  }

  /** Tells the observer of a failure that ends here. */
  protected addError(error: unknown): void {
    BaseBloc.observer?.onError(this, error);
  }

  /** Takes each value of a stream for the next state, until `close`. */
  protected mirror(states: Observable<S>, key: string): void {
    this.listen(key, states, (state) => this.safeEmit(state));
  }

  /** Hears a stream until `close`, or until the key is given to another. */
  protected listen<T>(key: string, stream: Observable<T>, listener: (value: T) => void): void {
    this.cancelOnDispose(stream.subscribe(listener), key);
  }

  /**
   * Loads after each value of a stream, until `close`: one load at a time, and one more for all
   * that came meanwhile. `load` never fails.
   */
  protected loadAfter(
    key: string,
    stream: Observable<unknown>,
    load: () => Promise<unknown>,
  ): void {
    this.listen(key, stream.pipe(throttle(load, { leading: true, trailing: true })), () => {});
  }

  /** Keeps a subscription until `close`; a key holds one, the former one is cancelled. */
  protected cancelOnDispose(subscription: Subscription, key: string): void {
    this.#subscriptions.get(key)?.unsubscribe();
    if (this.#isClosed) subscription.unsubscribe();
    else this.#subscriptions.set(key, subscription);
  }

  async close(): Promise<void> {
    if (this.#isClosed) return;
    for (const subscription of this.#subscriptions.values()) subscription.unsubscribe();
    this.#subscriptions.clear();
    this.#isClosed = true;
    this.#states.complete();
    BaseBloc.observer?.onClose(this);
  }
}
