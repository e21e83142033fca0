import * as v from 'valibot';

/** Any JSON number, without its fraction. */
export const integer = v.pipe(v.number(), v.transform(Math.trunc));

/** A member that may be missing or null; both read as `undefined`. */
export const maybe = <T>(schema: v.GenericSchema<unknown, T>) =>
  v.pipe(
    v.nullish(schema),
    v.transform((value) => value ?? undefined),
  );
