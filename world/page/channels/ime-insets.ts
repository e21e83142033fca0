import type { Methods } from './methods.ts';

/** A desk has no on-screen keyboard to measure. */
export const imeInsets: Methods = {
  usesNativeInsets: () => false,
};
