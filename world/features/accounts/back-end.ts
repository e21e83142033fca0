/*
 * Answers the calls that sign a person in, refresh tokens and read the account. Signing in picks
 * an account, marks it as seen and opens a session; later calls find their account again through
 * the bearer token of that session. The accounts, sessions and records live in the call's state,
 * reached by passing the factory functions themselves, uncalled.
 */
import { randomUUID } from 'node:crypto';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';

export interface Account {
  id: number;
  uuid: string;
  /** Other features keep their data of an account under this. */
  name: 'newcomer' | 'veteran';
}

export const accounts = (): Account[] => [
  { id: 1001, uuid: '6d1f0c1e-52a4-4b7e-8c35-0a9e4f7b1001', name: 'newcomer' },
  { id: 1002, uuid: 'b83e7a40-19cd-4f62-a7d8-5c2b6e901002', name: 'veteran' },
];

/**
 * A function, so that each state gets objects of its own; the routes change them in place.
 */
const records = () => ({
  newcomer: { hasSignedIn: false, me: { is_new_account: true, ftue_intro_shown: false } },
  veteran: { hasSignedIn: true, me: { is_new_account: false, ftue_intro_shown: true } },
});

/** Short enough for a person at a desk to meet a refresh. */
const accessLifetimeMs = 5 * 60_000;

/** Each account begins with one that lasts, whose tokens anybody can tell from its name. */
export const sessions = () =>
  accounts().map(({ name }) => ({
    account: name,
    expiresAt: Number.POSITIVE_INFINITY,
    access_token: `${name}-access-token`,
    refresh_token: `${name}-refresh-token`,
  }));

/** The account that makes a call. Without one, the route ends in a 401. */
export function signedIn({ headers, state }: Call): Account {
  // An expired session stays in the list but no longer matches, so a missing header, an unknown
  // token and an old one all end in the same 401.
  const session = state(sessions).find(
    (it) => headers.authorization === `Bearer ${it.access_token}` && Date.now() < it.expiresAt,
  );
  const account = state(accounts).find(({ name }) => name === session?.account);
  if (!account) throw new Refusal(401, 'AUTH_ERROR', 'Not signed in');
  return account;
}

/**
 * The expiry holds for the access token alone: a refresh doesn't look at it, so a session can be
 * renewed after its five minutes.
 */
function newSession({ state }: Call, account: Account['name']) {
  const tokens = { access_token: randomUUID(), refresh_token: randomUUID() };
  state(sessions).push({ account, expiresAt: Date.now() + accessLifetimeMs, ...tokens });
  return tokens;
}

function signIn(call: Call, isTheOne: (account: Account) => boolean) {
  const account = call.state(accounts).find(isTheOne);
  if (!account) throw new Refusal(401, 'AUTH_ERROR', 'Unknown credential');
  const record = call.state(records)[account.name];
  // Has to be read before the next line sets the flag. The newcomer gets true once and false from
  // then on, the veteran false from the start.
  const created = !record.hasSignedIn;
  record.hasSignedIn = true;
  return ok({ ...newSession(call, account.name), account_uid: account.uuid, created });
}

/**
 * Returns the stored object, not a copy, which is how the attrs route's Object.assign lasts into
 * later calls.
 */
const me = (call: Call) => call.state(records)[signedIn(call).name].me;

export const routes: Routes = {
  'POST /api/v1/authenticate': (call) =>
    signIn(call, ({ name }) => call.json.token === `${call.json.authType}-token-of-${name}`),
  // Every guest is the newcomer.
  'POST /api/v1/authenticate/device': (call) =>
    signIn(call, ({ name }) => name === 'newcomer' && typeof call.json.device_id === 'string'),
  'POST /api/v1/authenticate/refresh': (call) => {
    const all = call.state(sessions);
    const session = all.find((it) => it.refresh_token === call.json.refresh_token);
    if (!session) throw new Refusal(401, 'AUTH_ERROR', 'Unknown refresh token');
    // Removing the session ends both of its tokens at once, so a refresh token works a single
    // time.
    all.splice(all.indexOf(session), 1);
    return ok(newSession(call, session.account));
  },
  'GET /api/v1/accounts/me': (call) => ok(me(call)),
  'PATCH /api/v1/accounts/me': (call) => ok(me(call)),
  'POST /api/v1/accounts/me/attrs': (call) =>
    ok(Object.assign(me(call), { ftue_intro_shown: call.json.ftue_intro_shown === true })),
};
