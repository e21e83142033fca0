import { asapScheduler, type Observable, observeOn, Subject } from 'rxjs';
import { BaseBloc } from './base-bloc.ts';

/**
 * A state holder with a second output beside the state: events that a screen handles once, such as
 * a toast to show. An event that nobody listens for is lost.
 */
export abstract class EventsBloc<S, E> extends BaseBloc<S> {
  readonly #events = new Subject<E>();

  readonly eventStream: Observable<E> = this.#events.pipe(observeOn(asapScheduler));

  protected addEvent(event: E): void {
    this.#events.next(event);
  }

  override async close(): Promise<void> {
    this.#events.complete();
    await super.close();
  }
}
