/*
 * Gives fixed values; the build number is a text, not a number.
 */
import type { Methods } from './methods.ts';

export const packageInfo: Methods = {
  get: () => ({
    appName: 'Tavermo',
    packageName: 'example.tavermo.launcher',
    version: '1.0.0',
    buildNumber: '100',
  }),
};
