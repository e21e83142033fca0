/** A class stands for itself; an abstract class stands for its implementation. */
export interface ClassToken<T> {
  readonly name: string;
  readonly prototype: T;
}

/** Stands for a value that has no class of its own, or for one of several of a type. */
export class Named<T> {
  declare readonly type: T;

  constructor(readonly name: string) {}
}

export type Token<T> = ClassToken<T> | Named<T>;
export type Get = <T>(token: Token<T>) => T;

type Tokens<A extends readonly unknown[]> = { readonly [K in keyof A]: Token<A[K]> };

interface Register {
  /** A class whose constructor takes nothing. */
  <T>(type: new () => T): void;
  /** A class with the tokens of its constructor's arguments. */
  <T, A extends readonly unknown[]>(type: new (...args: A) => T, needs: NoInfer<Tokens<A>>): void;
  /** Anything else: an abstract class, a named value, a class that takes plain values. */
  <T>(token: Token<T>, create: (get: Get) => NoInfer<T>): void;
}

/**
 * What a feature's `registrations.ts` fills in. What a class needs gives the order. A single
 * instance that has a `dispose` method is released by it when the locator is reset.
 */
export interface Registry {
  /** A new instance at every lookup. */
  factory: Register;
  /** One instance, made at the first lookup. */
  lazySingleton: Register;
  /** One instance, made while the locator is built, so that it listens before any screen exists. */
  singleton: Register;
  /**
   * One instance whose creation is awaited while the locator is built, so that no lookup ever
   * waits. Do the lookups before the first `await`: a creation whose dependency isn't there yet is
   * started again once it is.
   */
  preResolved<T>(token: Token<T>, create: (get: Get) => Promise<T>): void;
}

interface Registration {
  token: Token<unknown>;
  kind: 'factory' | 'lazy' | 'eager' | 'preResolved' | 'standIn';
  create: (get: Get) => unknown;
  state: 'none' | 'creating' | 'ready';
  instance?: unknown;
}

/** A lookup met a pre-resolved registration whose creation has not completed yet. */
class NotResolvedYet extends Error {
  constructor(readonly registration: Registration) {
    super(`${nameOf(registration.token)} is looked up before its creation has completed`);
  }
}

const isDisposable = (value: unknown): value is { dispose(): unknown } =>
  typeof value === 'object' &&
  value !== null &&
  'dispose' in value &&
  typeof value.dispose === 'function';

const nameOf = (token: Token<unknown>) => (token instanceof Named ? `"${token.name}"` : token.name);

/** Creates and hands out the services, repositories, interactors and state holders. */
export class Locator {
  readonly #registrations = new Map<Token<unknown>, Registration>();
  readonly #modules = new Map<unknown, Registration[]>();

  /**
   * Makes the registrations, then every eager instance, whatever it depends on first. A module that
   * is there already is passed over, so that each user of one that arrives late can bring it.
   */
  async build(...modules: ((it: Registry) => void)[]): Promise<void> {
    const added: Registration[] = [];
    const add =
      (kind: Registration['kind']) =>
      (token: Token<unknown>, how: readonly Token<unknown>[] | ((get: Get) => unknown) = []) => {
        if (this.#registrations.get(token)?.kind === 'standIn') return;
        if (this.#registrations.has(token)) throw new Error(`${nameOf(token)} is registered twice`);
        // With a list of needs the token is a class, as `Register` demands.
        const type = token as unknown as new (...args: unknown[]) => unknown;
        const create =
          typeof how === 'function' ? how : (get: Get) => new type(...how.map((need) => get(need)));
        const registration: Registration = { token, kind, create, state: 'none' };
        this.#registrations.set(token, registration);
        added.push(registration);
      };
    const registry: Registry = {
      factory: add('factory'),
      lazySingleton: add('lazy'),
      singleton: add('eager'),
      preResolved: add('preResolved'),
    };
    for (const module of modules) {
      if (this.#modules.has(module)) continue;
      const first = added.length;
      module(registry);
      this.#modules.set(module, added.slice(first));
    }
    for (const registration of added) {
      if (registration.kind === 'eager' || registration.kind === 'preResolved') {
        await this.#complete(registration);
      }
    }
  }

  readonly get: Get = <T>(token: Token<T>): T => {
    const registration = this.#registrations.get(token);
    if (!registration) throw new Error(`${nameOf(token)} is not registered`);
    // The registration was made with a creation function for this very token.
    return this.#lookUp(registration) as T;
  };

  /** Puts an instance in place of whatever will be registered for the token. */
  standIn(token: Token<unknown>, instance: unknown): void {
    const create = () => instance;
    this.#registrations.set(token, { token, kind: 'standIn', create, state: 'none' });
  }

  /**
   * Releases the instances of one module and makes its eager ones anew, in one turn. Nothing outside
   * the module may hold one of them.
   */
  renew(module: (it: Registry) => void): void {
    const registrations = (this.#modules.get(module) ?? []).filter(
      ({ kind }) => kind === 'lazy' || kind === 'eager',
    );
    for (const registration of registrations.toReversed()) {
      if (isDisposable(registration.instance)) registration.instance.dispose();
      registration.instance = undefined;
      registration.state = 'none';
    }
    for (const registration of registrations) {
      if (registration.kind === 'eager') this.#lookUp(registration);
    }
  }

  /**
   * Forgets the registrations and releases every instance. What the modules register is there at
   * once, so also while the old ones go.
   */
  async reset(...modules: ((it: Registry) => void)[]): Promise<void> {
    const registrations = [...this.#registrations.values()].reverse();
    this.#registrations.clear();
    this.#modules.clear();
    const built = this.build(...modules);
    for (const instance of new Set(registrations.map(({ instance }) => instance))) {
      if (isDisposable(instance)) await instance.dispose();
    }
    await built;
  }

  #lookUp(registration: Registration): unknown {
    if (registration.state === 'ready') return registration.instance;
    if (registration.kind === 'preResolved') throw new NotResolvedYet(registration);
    if (registration.kind === 'factory') return registration.create(this.get);
    if (registration.state === 'creating') {
      throw new Error(`${nameOf(registration.token)} depends on itself`);
    }
    registration.state = 'creating';
    try {
      registration.instance = registration.create(this.get);
      registration.state = 'ready';
      return registration.instance;
    } finally {
      if (registration.state !== 'ready') registration.state = 'none';
    }
  }

  async #complete(registration: Registration): Promise<void> {
    while (registration.state !== 'ready') {
      try {
        if (registration.kind === 'preResolved') {
          registration.state = 'creating';
          registration.instance = await registration.create(this.get);
          registration.state = 'ready';
        } else {
          this.#lookUp(registration);
        }
      } catch (error) {
        if (!(error instanceof NotResolvedYet) || error.registration.state === 'creating') {
          throw error;
        }
        await this.#complete(error.registration);
      }
    }
  }
}
