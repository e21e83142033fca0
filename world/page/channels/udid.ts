/*
 * Answers with one fixed identifier, the same on each call.
 */
import type { Methods } from './methods.ts';

export const udid: Methods = {
  get: () => '0b6f3a52-7c1e-4d8a-9f20-3e5d7a914c68',
};
