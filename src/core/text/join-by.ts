/** A new list with the separator between each two neighbours. */
export function joinBy<T>(items: readonly T[], separator: T): T[] {
  return items.flatMap((item, i) => (i === 0 ? [item] : [separator, item]));
}
