export type JsonObject = Readonly<Record<string, unknown>>;

/** "object", "array", "null" or the type of a simple value. */
export function jsonKindOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}

export const isJsonObject = (value: unknown): value is JsonObject => jsonKindOf(value) === 'object';
