/*
 * Answers the request for an identifier with one fixed text.
 */
import type { Methods } from './methods.ts';

export const androidId: Methods = {
  getId: () => '5f2c81d09e7b43a6',
};
