import { activeValues } from './firebase-remote-config.ts';
import type { Methods } from './methods.ts';

export const firebaseCore: Methods = {
  /** The page gets the values of earlier runs at once, so that it can read them without waiting. */
  initializeApp: () => ({ remoteConfig: activeValues() }),
};
