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

/** Each account begins with one, whose tokens anybody can tell from its name. */
export const sessions = () =>
  accounts().map(({ name }) => ({
    account: name,
    access_token: `${name}-access-token`,
    refresh_token: `${name}-refresh-token`,
  }));

/** The account that makes a call. Without one, the route ends in a 401. */
export function signedIn({ headers, state }: Call): Account {
  const session = state(sessions).find(
    (it) => headers.authorization === `Bearer ${it.access_token}`,
  );
  const account = state(accounts).find(({ name }) => name === session?.account);
  if (!account) throw new Refusal(401, 'AUTH_ERROR', 'Not signed in');
  return account;
}

export const routes: Routes = {
  'POST /api/v1/authenticate/refresh': ({ json, state }) => {
    const session = state(sessions).find((it) => it.refresh_token === json.refresh_token);
    if (!session) throw new Refusal(401, 'AUTH_ERROR', 'Unknown refresh token');
    const tokens = { access_token: randomUUID(), refresh_token: randomUUID() };
    Object.assign(session, tokens);
    return ok(tokens);
  },
};
