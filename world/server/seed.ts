/** What the back end holds after a reset. Each call gives new objects: the routes change them. */
export const seed = () => ({
  sessions: [{ access_token: 'seed-access-token', refresh_token: 'seed-refresh-token' }],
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
