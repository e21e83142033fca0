/*
 * Holds the game server that tests play on and makes a server current through the application's
 * own repositories. These come from `getIt`, so `selectServer` needs them registered first, as
 * `startApp` does before calling it.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { TrustedHosts } from '#core/http/trusted-hosts.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';

/**
 * `startApp` spreads a test's changes over this, so a test names only the fields it cares about.
 * The spread is shallow: a changed `character` replaces the whole one.
 */
export const testServer: ServerInfoEntity = {
  serverId: 4,
  regionId: 1,
  name: 'Sunset Bay',
  ip: 'game-4.tavermo.example',
  port: 7774,
  ping: 0,
  password: '',
  isOnline: true,
  playersOnline: 873,
  maxPlayers: 1000,
  apiUrl: 'https://game-4.tavermo.example/',
  countryCode: 'usa',
  characterExists: true,
  isPrimary: true,
  character: {
    username: 'Marco_Valente',
    gender: 'male',
    accountKey: 'key',
    charId: 4001,
    tutorialStatus: 'completed',
  },
};

/** Makes it the account's current server without a request. */
export async function selectServer(server: ServerInfoEntity): Promise<void> {
  const accounts = getIt.get(AccountStoreRepository);
  // An account already signed in is kept.
  if (!accounts.getAccountUuid()) await accounts.saveAccountUuid('test-account');
  // Listed before the selection, so the address is known once the server is current.
  getIt.get(TrustedHosts).add([server.apiUrl ?? '']);
  await getIt.get(ServerSelectRepository).applySelectedServer(server);
}

/** A server as the back end lists it. */
export const listedServer = (id: number, rest: object = {}) => ({
  id,
  name: `Server ${id}`,
  ip: `game-${id}.tavermo.example`,
  port: 7770 + id,
  password: '',
  is_online: true,
  players_online_count: 10,
  max_players_count: 1000,
  start_datetime: 0,
  api_url: `https://game-${id}.tavermo.example`,
  country_code: 'bra',
  ...rest,
});
