/** What a channel answers: a value, or a promise of one; a failure is thrown. */
export type Methods = Record<string, (args: unknown) => unknown>;

interface Kinds {
  string: string;
  number: number;
  boolean: boolean;
}

/** One argument, by name or by position. A device refuses an argument of another kind too. */
export function argument<Kind extends keyof Kinds>(
  args: unknown,
  key: string | number,
  kind: Kind,
): Kinds[Kind] {
  const value = Object(args)[key];
  if (typeof value !== kind) throw failure('bad_arguments', `"${key}" is no ${kind}: ${value}`);
  return value;
}

export function failure(code: string, message: string): Error {
  return Object.assign(new Error(message), { code });
}
