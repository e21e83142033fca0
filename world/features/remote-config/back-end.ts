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
  backgrounds: {},
  externalLinks: {
    privacy_policy_url: 'https://tavermo.example/privacy',
    terms_of_use_url: 'https://tavermo.example/terms',
    support_url: 'https://tavermo.example/support',
    delete_account_url: 'https://tavermo.example/delete-account',
    instagram_url: null,
    telegram_url: null,
    discord_url: null,
    facebook_url: null,
  },
});

export const routes: Routes = {
  'GET /api/v1/ff': ({ state }) => ok(state(configuration).featureFlags),
  'GET /api/v1/servers/config/backgrounds': ({ state }) => ok(state(configuration).backgrounds),
  'GET /api/v1/servers/config/external_links': ({ state }) =>
    ok(state(configuration).externalLinks),
};
