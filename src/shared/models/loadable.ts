/** A value that a state holds once it is loaded. */
export type Loadable<T> =
  { status: 'idle' | 'loading'; value?: undefined } | { status: 'loaded'; value: T };

export const valueOr = <T>(loadable: Loadable<T>, fallback: T): T =>
  loadable.status === 'loaded' ? loadable.value : fallback;
