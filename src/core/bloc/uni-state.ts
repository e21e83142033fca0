/** A state of four kinds, for what is loaded once as a whole. */
export type UniState<S, F = unknown, I = undefined, L = undefined> =
  | { kind: 'initial'; data?: I }
  | { kind: 'loading'; data?: L }
  | { kind: 'success'; data: S }
  | { kind: 'failure'; error: F };
