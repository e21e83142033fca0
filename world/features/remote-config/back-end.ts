/*
 * Serves the feature flags from the server's state, with `configuration` giving the values it
 * starts from.
 */
import { ok, type Routes } from '../../server/route.ts';

export const configuration = () => ({
  featureFlags: {
    schema: 1,
    version: '1',
    generatedAt: '2025-01-01T00:00:00Z',
    ttlSeconds: 300,
    flags: {
      ff_refresh_interval: { type: 'int', default: 120, killSwitch: false, rules: [] },
    },
  },
});

export const routes: Routes = {
  'GET /api/v1/ff': ({ state }) => ok(state(configuration).featureFlags),
};
