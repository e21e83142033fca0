/*
 * Lists the game servers, recommends one, keeps each account's choice and decides whether a server
 * may be entered. All the answers about servers start from listFor, which joins the fixed table
 * with the choices and characters of the signed-in account. The POST route changes those choices,
 * and later lists and recommendations read them. The ping routes, one for each row, hold back
 * their answer for the row's latency.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { type Account, signedIn } from '../accounts/back-end.ts';
import { characters } from '../characters/back-end.ts';

/** `latency` is how long its API takes to answer a ping. Without players it is in maintenance. */
const servers = [
  { id: 1, name: 'Aurora', country: 'bra', lang: 'pt-rBR', players: 942, latency: 30 },
  { id: 2, name: 'Tropicana', country: 'bra', lang: 'pt-rBR', players: 618, latency: 45 },
  { id: 3, name: 'Serra Azul', country: 'bra', lang: 'pt-rBR', players: 207, latency: 120 },
  { id: 4, name: 'Sunset Bay', country: 'usa', lang: 'en', players: 873, latency: 15 },
  { id: 5, name: 'Golden Coast', country: 'usa', lang: 'en', players: 541, latency: 50 },
  { id: 6, name: 'Redwood', country: 'usa', lang: 'en', players: 126, latency: 130 },
  { id: 7, name: 'Silver Lake', country: 'usa', lang: 'en', players: 0, latency: 0 },
  { id: 8, name: 'Nordlicht', country: 'deu', lang: 'de', players: 389, latency: 230 },
];

/** What each account has told of its servers. */
export const choices = (): Record<Account['name'], { selected?: number; primary?: number }> => ({
  newcomer: {},
  veteran: { selected: 4, primary: 4 },
});

function listFor(call: Call) {
  const { name } = signedIn(call);
  // The region_id is a server's rank among those of its country: Redwood, id 6, is third after 4
  // and 5. The count of players swings by up to 12 around the table's number, but a 0 stays 0, so
  // that a server in maintenance shows nobody.
  return servers.map(({ id, players, ...server }) => ({
    id,
    name: server.name,
    ip: `game-${id}.tavermo.example`,
    port: 7770 + id,
    password: `password-of-${id}`,
    is_online: players > 0,
    // People come and go.
    players_online_count: players && players + Math.round(12 * Math.sin(Date.now() / 30_000 + id)),
    max_players_count: 1000,
    start_datetime: 1_700_000_000,
    is_primary: call.state(choices)[name].primary === id,
    region_id: servers.filter((it) => it.country === server.country && it.id <= id).length,
    api_url: `https://game-${id}.tavermo.example`,
    country_code: server.country,
    character_exists: id in call.state(characters)[name],
    lang: server.lang,
    game_map: 'velno_novo',
  }));
}

export const routes: Routes = {
  'GET /api/v1/servers': (call) => ok(listFor(call)),

  'GET /api/v1/servers/recommended': (call) => {
    const { selected } = call.state(choices)[signedIn(call).name];
    const online = listFor(call).filter((it) => it.is_online);
    // The selected server wins if it is online. Otherwise it is the last one online in the asked
    // country: "usa" gives Redwood, as Silver Lake has no players. A country without servers gets
    // the first one online.
    return ok(
      online.find(({ id }) => id === selected) ??
        online.findLast((it) => it.country_code === call.query.get('country_code')) ??
        online[0],
    );
  },

  'POST /api/v1/servers/:account': (call) => {
    const { name, uuid } = signedIn(call);
    // The account in the path must be the one signed in, so nobody changes another's choices.
    if (call.param('account') !== uuid) throw new Refusal(403, 'AUTH_ERROR', 'Not your account');
    const { server_id, is_selected, is_primary } = call.json;
    // Compared as text: the body has to carry "4", not 4. The number from the table is what gets
    // stored.
    const id = servers.find((it) => String(it.id) === server_id)?.id;
    if (!id) throw new Refusal(404, 'NOT_FOUND', 'No such server');
    const choice = call.state(choices)[name];
    if (is_selected) choice.selected = id;
    if (is_primary) choice.primary = id;
    // Only an explicit false clears the primary server, and only if it is this one; a missing
    // is_primary leaves it alone.
    if (is_primary === false && choice.primary === id) choice.primary = undefined;
    return ok('');
  },

  'POST /api/v1/access/check': (call) => {
    // Here the id has to be a number, unlike in the route above.
    const server = listFor(call).find(({ id }) => id === call.json.server_id);
    const message = `{FF0000}${server?.name}{FFFFFF} is being updated. Please come back later.`;
    return ok(server?.is_online ? { allowed: true } : { allowed: false, message });
  },

  ...Object.fromEntries(
    servers.map(({ id, latency }) => [`GET //game-${id}/`, () => pause(latency, ok('pong'))]),
  ),
};
