/*
 * Answers every device action with an empty 204 after the `signedIn` check, and keeps nothing.
 */
import type { Routes } from '../../server/route.ts';
import { signedIn } from '../accounts/back-end.ts';

export const routes: Routes = {
  'POST /v1/devices/:action': (call) => {
    signedIn(call);
    return { status: 204 };
  },
};
