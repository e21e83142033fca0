import { Locator } from './locator.ts';

/** The one locator of the process; `configureDependencies` builds it during start-up. */
export const getIt = new Locator();
