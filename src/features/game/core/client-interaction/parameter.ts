import { jsonKindOf } from '#core/json/json-object.ts';

/** How an argument of the client is read; throws when it is of another kind. */
export interface Parameter<T> {
  readonly name: string;
  read(value: unknown): T;
  /** A left-out argument counts as this. */
  readonly defaultValue?: { value: T };
}

const parameter = <T>(name: string, read: (value: unknown) => T | undefined): Parameter<T> => ({
  name,
  read(value) {
    const result = read(value);
    if (result !== undefined) return result;
    // The value itself may be what a player wrote, and this text goes into a report.
    const kind = value instanceof Number ? 'double' : jsonKindOf(value);
    throw new TypeError(`Expected ${name}, got ${kind}`);
  },
});

const isWhole = (value: unknown): value is number | bigint =>
  typeof value === 'bigint' || Number.isInteger(value);

/** A whole number without a fraction on the wire: 40, not 40.0. */
export const int = parameter('int', (value) => (isWhole(value) ? Number(value) : undefined));

/** The same with all of its 64 bits, for an id that goes back to the client. */
export const int64 = parameter('int', (value) => (isWhole(value) ? BigInt(value) : undefined));

/** Any number. */
export const double = parameter('double', (value) =>
  typeof value === 'number' || typeof value === 'bigint' || value instanceof Number
    ? Number(value)
    : undefined,
);

export const text = parameter('text', (value) => (typeof value === 'string' ? value : undefined));

export const flag = parameter('flag', (value) => (typeof value === 'boolean' ? value : undefined));

/** A list whose elements the feature reads itself. */
export const list = parameter('list', (value) =>
  Array.isArray(value) ? (plain(value) as unknown[]) : undefined,
);

/** Whatever the client sends; the feature reads it itself. */
export const any: Parameter<unknown> = { name: 'any', read: plain };

export const optional = <T, D>(
  { name, read }: Parameter<T>,
  defaultValue: D,
): Parameter<T | D> => ({
  name: `${name}?`,
  read: (value) => (value === null ? defaultValue : read(value)),
  defaultValue: { value: defaultValue },
});

/** Beyond the bridge nobody tells kinds of numbers apart. */
function plain(value: unknown): unknown {
  if (value instanceof Number || typeof value === 'bigint') return Number(value);
  if (Array.isArray(value)) return value.map(plain);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, plain(item)]));
}
