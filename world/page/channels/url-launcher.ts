/*
 * With `noopener`, `window.open` gives null, so the answer is plainly true.
 */
import type { Methods } from './methods.ts';

export const urlLauncher: Methods = {
  launch: (args) => {
    const { url } = args as { url: string };
    window.open(url, '_blank', 'noopener');
    return true;
  },
};
