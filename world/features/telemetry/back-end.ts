/*
 * Answers posted analytics events with 204 and keeps nothing of them.
 */
import type { Routes } from '../../server/route.ts';

export const routes: Routes = {
  'POST /api/v1/analytics/events': () => ({ status: 204 }),
};
