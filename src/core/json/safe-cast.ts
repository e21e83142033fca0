/** An unknown value as a list whose elements all pass the check, else an empty list. */
export function safeCast<T>(value: unknown, isElement: (element: unknown) => element is T): T[] {
  return Array.isArray(value) && value.every(isElement) ? value : [];
}
