/** Gives the data of a seed, made when it is first asked for. Who imports a seed shares its data. */
export type State = <T>(seed: () => T) => T;

export function newState(): State {
  const data = new Map<unknown, unknown>();
  return <T>(seed: () => T) => {
    if (!data.has(seed)) data.set(seed, seed());
    return data.get(seed) as T;
  };
}
