/*
 * Pins down the contract of the state holders: when listeners hear of states and events, how keyed
 * subscriptions end, and what the observer is told. `HealthCubit` opens the protected methods of
 * its bases to the tests. Deliveries run as microtasks, so the tests await a resolved promise
 * before they look.
 */
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { BaseBloc } from './base-bloc.ts';
import { EventsBloc } from './events-bloc.ts';

class HealthCubit extends EventsBloc<{ health: number }, string> {
  constructor() {
    super({ health: 100 });
  }

  set(health: number) {
    this.safeEmit({ health });
  }

  notify(event: string) {
    this.addEvent(event);
  }

  follow(source: Subject<number>, key: string) {
    this.cancelOnDispose(
      source.subscribe((health) => this.set(health)),
      key,
    );
  }
}

test('listeners are told after the operation has finished, and only of changes', async () => {
  const cubit = new HealthCubit();
  const seen: number[] = [];
  cubit.stream.subscribe(({ health }) => seen.push(health));
  // Equals the initial state, so nothing is emitted; 80 and 60 follow, and both reach the listener
  // although the state is already 60.
  cubit.set(100);
  cubit.set(80);
  cubit.set(60);
  expect(cubit.state.health).toBe(60);
  expect(seen).toEqual([]);
  await Promise.resolve();
  expect(seen).toEqual([80, 60]);
});

test('a key holds one subscription; all end with the state holder, later ones at once', async () => {
  const cubit = new HealthCubit();
  const [first, second, other, late] = [1, 2, 3, 4].map(() => new Subject<number>());
  if (!first || !second || !other || !late) throw new Error();
  cubit.follow(first, 'health');
  cubit.follow(second, 'health');
  cubit.follow(other, 'armour');
  // `second` took over the key `health`, which cancelled `first`; `other` has a key of its own.
  expect([first.observed, second.observed, other.observed]).toEqual([false, true, true]);

  await cubit.close();
  // A subscription handed over after closing is cancelled at once, not kept.
  cubit.follow(late, 'late');
  expect([second.observed, other.observed, late.observed]).toEqual([false, false, false]);
  cubit.set(1);
  expect(cubit.state.health).toBe(100);
});

test('an event reaches each listener once and is lost when nobody listens', async () => {
  const cubit = new HealthCubit();
  cubit.notify('lost');
  const seen: string[] = [];
  cubit.eventStream.subscribe({
    next: (event) => seen.push(event),
    complete: () => seen.push('end'),
  });
  cubit.notify('shown');
  expect(seen).toEqual([]);
  await Promise.resolve();
  // Completion is delivered through the same scheduler, so `end` comes after `shown`, and the
  // later event finds a completed stream.
  await cubit.close();
  cubit.notify('ignored');
  await Promise.resolve();
  expect(seen).toEqual(['shown', 'end']);
});

test('the observer hears of creation and closing', async () => {
  const heard: string[] = [];
  BaseBloc.observer = {
    // Called from the base constructor, when the subclass's own fields are not yet set; its class
    // name can already be read.
    onCreate: (bloc) => heard.push(`create ${bloc.constructor.name}`),
    onClose: (bloc) => heard.push(`close ${bloc.constructor.name}`),
    onError() {},
  };
  await new HealthCubit().close();
  // The observer is static and would otherwise go on hearing the holders of later tests.
  BaseBloc.observer = undefined;
  expect(heard).toEqual(['create HealthCubit', 'close HealthCubit']);
});
