import { any, type Parameter } from './parameter.ts';

type Arguments<P extends readonly Parameter<unknown>[]> = {
  [K in keyof P]: P[K] extends Parameter<infer T> ? T : never;
};

/** A method that the client can call, with its arguments as they come. */
export type Invoker = (args: readonly unknown[]) => unknown;

export interface WrapperClass {
  readonly namespace: string;
  readonly type: new () => object;
}

/** Every wrapper whose module was loaded. */
export const wrapperClasses: WrapperClass[] = [];

const invokers = new WeakMap<object, Map<string, Invoker>>();

/** The methods of a wrapper that the client can call, by name. */
export const invokersOf = (wrapper: object): ReadonlyMap<string, Invoker> =>
  invokers.get(wrapper) ?? new Map();

/** Puts a wrapper class under a namespace of the bridge. */
export const ClientCallableClass = (namespace: string) => (type: new () => object) => {
  wrapperClasses.push({ namespace, type });
};

/**
 * Lets the client call a method. Each parameter says of which kind it is; a call with other
 * arguments fails before the method is entered.
 */
export function ClientCallable<const P extends readonly Parameter<unknown>[]>(...parameters: P) {
  // Only the last ones can be left out; an optional one before them may be null.
  const required = parameters.findLastIndex(({ defaultValue }) => !defaultValue) + 1;
  return <This extends object>(
    method: (this: This, ...args: Arguments<P>) => unknown,
    { name, addInitializer }: ClassMethodDecoratorContext<This>,
  ) => {
    addInitializer(function () {
      const invoke: Invoker = (args) => {
        if (args.length < required || args.length > parameters.length) {
          throw new TypeError(
            `${String(name)} takes (${parameters.map((parameter) => parameter.name).join(', ')}), ` +
              `got ${args.length} arguments`,
          );
        }
        const values = parameters.map((parameter, index) =>
          index < args.length ? parameter.read(args[index]) : parameter.defaultValue?.value,
        );
        // Each value was read by the parameter of its place.
        return method.apply(this, values as never);
      };
      const own = invokers.get(this) ?? new Map<string, Invoker>();
      invokers.set(this, own.set(String(name), invoke));
    });
  };
}

/** Accepts a call with so many arguments that nobody reads, so that it causes no report. */
export const Dropped = (count: number) =>
  ClientCallable(...Array.from({ length: count }, () => any));
