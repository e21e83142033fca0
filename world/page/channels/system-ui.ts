import type { Methods } from './methods.ts';

/** A browser's window has no system bars, no splash of the system and no process to end. */
export const systemUi: Methods = {
  setImmersiveSticky: () => null,
  removeSplash: () => null,
  exit: () => null,
};
