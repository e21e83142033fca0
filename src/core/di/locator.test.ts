import { expect, test } from 'vitest';
import { Locator, Named } from './locator.ts';

class Store {
  constructor(readonly path: string) {}
}
class Client {
  constructor(readonly store: Store) {}
}
class Screen {
  constructor(readonly client: Client) {}
}

test('lookups give the order: a dependency is complete before whoever needs it', async () => {
  const path = new Named<string>('path');
  const locator = new Locator();
  await locator.build((it) => {
    it.singleton(Client, (get) => new Client(get(Store)));
    it.factory(Screen, [Client]);
    it.preResolved(Store, async (get) => {
      const directory = get(path);
      await Promise.resolve();
      return new Store(directory);
    });
    it.preResolved(path, () => Promise.resolve('/data'));
  });

  expect(locator.get(Client).store.path).toBe('/data');
  expect(locator.get(Screen)).not.toBe(locator.get(Screen));
  expect(locator.get(Screen).client).toBe(locator.get(Client));
});

test('eager instances exist after the build, lazy ones only once they are looked up', async () => {
  const made: string[] = [];
  const locator = new Locator();
  await locator.build((it) => {
    it.lazySingleton(Store, () => new Store(`${made.push('lazy')}`));
    it.singleton(Named, () => new Named(`${made.push('eager')}`));
  });
  expect(made).toEqual(['eager']);
  expect(locator.get(Store)).toBe(locator.get(Store));
  expect(made).toEqual(['eager', 'lazy']);
});

test('a failed creation ends the build, and nothing after it is made', async () => {
  const made: string[] = [];
  const build = new Locator().build((it) => {
    it.preResolved(Store, () => Promise.reject(new Error('disk full')));
    it.singleton(Named, () => new Named(`${made.push('later')}`));
  });
  await expect(build).rejects.toThrow('disk full');
  expect(made).toEqual([]);
});

test('faults of the wiring are named', async () => {
  const locator = new Locator();
  expect(() => locator.get(Store)).toThrow('Store is not registered');
  await expect(
    locator.build((it) => {
      it.singleton(Client, (get) => get(Screen).client);
      it.factory(Screen, (get) => new Screen(get(Client)));
    }),
  ).rejects.toThrow('Client depends on itself');
  await expect(
    new Locator().build((it) => {
      it.preResolved(Store, async (get) => get(Client).store);
      it.preResolved(Client, async (get) => new Client(get(Store)));
    }),
  ).rejects.toThrow('looked up before its creation');
});

test('a reset releases what was made, the last first', async () => {
  const released: string[] = [];
  const locator = new Locator();
  const releasing = <T extends object>(instance: T, name: string) =>
    Object.assign(instance, { dispose: () => released.push(name) });
  await locator.build((it) => {
    it.singleton(Store, () => releasing(new Store('a'), 'a'));
    it.lazySingleton(Client, () => releasing(new Client(new Store('')), 'never made'));
    it.singleton(Screen, (get) => releasing(new Screen(new Client(get(Store))), 'screen'));
  });
  await locator.reset();
  expect(released).toEqual(['screen', 'a']);
  expect(() => locator.get(Store)).toThrow('not registered');
});
