/**
 * The client tells 40 from 40.0. A whole number that is a real one stands as a `Number` object:
 * it survives the way between threads, and counts like any number. An integer too large for a
 * `number` stands as a `bigint`.
 */
export type ClientValue =
  | number
  | bigint
  | string
  | boolean
  | null
  // biome-ignore lint/complexity/noBannedTypes: the object, not the primitive, is what is meant.
  | Number
  | readonly ClientValue[]
  | { readonly [key: string]: ClientValue };

/** A real number for the client, written 1.0 and never 1. */
export const real = (value: number): ClientValue =>
  Number.isInteger(value) ? new Number(value) : value;

/** What the engine can do with numbers as they are written, beyond the types of its library. */
const json = JSON as unknown as {
  parse(
    text: string,
    reviver: (key: string, value: unknown, context: { source?: string }) => unknown,
  ): unknown;
  /** A piece of JSON that is written as it stands. */
  rawJSON(text: string): object;
};

// A whole number that is a real one, or one with many digits. Texts without any are the rule, and parse
// several times faster without a reviver.
const needsSource = /\d(?:\.0+(?!\d)|[eE])|\d{16}/;

export const ClientJson = {
  parse(text: string): unknown {
    if (!needsSource.test(text)) return JSON.parse(text);
    return json.parse(text, (_key, value, { source }) => {
      if (typeof value !== 'number' || !source) return value;
      if (/[.eE]/.test(source)) return real(value);
      return Number.isSafeInteger(value) ? value : BigInt(source);
    });
  },

  stringify(value: ClientValue): string {
    return JSON.stringify(value, (_key, item: unknown) => {
      if (typeof item === 'number' && !Number.isFinite(item)) {
        throw new RangeError(`${item} can't be written as JSON`);
      }
      if (typeof item === 'bigint') return json.rawJSON(String(item));
      return item instanceof Number ? json.rawJSON(item.toFixed(1)) : item;
    });
  },
};
