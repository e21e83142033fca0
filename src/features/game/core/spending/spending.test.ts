/*
 * Checks both ways of spending without paying twice. `WishesRepository` stores a wish with its
 * idempotency key and repeats it under that key while its outcome is unknown; `KeylessSpending`
 * has no key and compares the player's figures instead. The HTTP failures below are sorted by what
 * they prove: a refusal ends the attempt, anything else leaves it open.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { HttpRequest } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { KeylessSpending } from './keyless-spending.ts';
import { WishesRepository } from './wishes-repository.ts';

const request = { extra: {} } as HttpRequest;
/**
 * The default body has the back end's own form of an error. Passing `<html>` instead stands for an
 * answer that came from something in between.
 */
const answered = (status: number, data: unknown = { error: { code: 'NO' } }, extra = {}) => {
  const request = { extra } as HttpRequest;
  const response = { request, status, statusMessage: '', headers: new Headers(), data };
  return new DioException('badResponse', request, '', {
    response: { ...response, bytes: new Uint8Array() },
  });
};
/** The HTTP client has repeated it after an attempt of its own without an answer. */
const afterLost = answered(409, undefined, { may_be_done: true });
const lost = new DioException('connectionError', request, '');
const ended = new DioException('cancel', request, '');

let accounts: AccountStoreRepository;
let secrets: Map<string, string>;
/** The application starts. */
const restore = () => {
  // The map outlives the repository, so calling `restore` again acts as a restart that finds what
  // was stored.
  const storage = {
    read: async (key: string) => secrets.get(key),
    write: async (key: string, value: string) => void secrets.set(key, value),
  };
  return WishesRepository.restore(storage, new SharedPrefsService(localStorage), accounts);
};
beforeEach(async () => {
  secrets = new Map();
  accounts = new AccountStoreRepository(new SharedPrefsService(localStorage), 'prod');
  await accounts.saveAccountUuid('veteran');
});

/**
 * After these it is certain that nothing was sold, so the next press is a new wish.
 */
const refused = [
  ['a refusal', answered(400), 'once'],
  ['a conflict that says why', answered(409, { error: { code: 'SKU_NOT_FOUND' } }), 'once'],
  ['a ban', answered(403), 'once'],
] as const;
/**
 * After these it may have been carried out. A new key could then sell the same thing twice.
 */
const open = [
  ['no answer', lost],
  ['a 504', answered(504)],
  ["a proxy's 403", answered(403, '<html>')],
  ["a proxy's 404", answered(404, '<html>')],
  ["a conflict after the client's own lost attempt", afterLost],
  ['an answer that nobody can read', new Error('Invalid type')],
  ['the end of the session', ended],
] as const;

test.each([...open.map((it) => [...it, 'again'] as const), ...refused])(
  'after %s the same wish goes out %s',
  async (_, outcome, expected) => {
    const bodies: unknown[] = [];
    // The wish is recognised by `[4, item]`; `slots` only goes into the body. That shows later
    // whether a stored body or a new one was sent.
    const want = (wishes: WishesRepository, slots: boolean, result?: unknown, item = 'car') =>
      wishes.send([4, item], { item, slots }, async (body) => {
        // The key has to be stored before the request leaves, or a crash in between would lose the
        // only means to repeat it.
        expect(secrets.get('spending_wishes')).toContain(body.idempotencyKey);
        bodies.push(body);
        if (result) throw result;
      });
    const { kind } = await want(await restore(), true, outcome);
    expect(kind).toBe(expected === 'again' ? 'unknown' : 'refused');

    // Somebody else wants the same, and the player something else; then the application starts anew.
    await accounts.saveAccountUuid('newcomer');
    await want(await restore(), true);
    await accounts.saveAccountUuid('veteran');
    await want(await restore(), true, undefined, 'hat');
    const wishes = await restore();
    // Asks with `slots: false`. A wish that still stands goes out with its first body, `slots:
    // true`; after a refusal the new body is sent. This one succeeds, so the last must get another
    // key.
    await want(wishes, false);
    await want(wishes, false);

    const [first, hers, hat, second, third] = bodies;
    // Neither another account nor another item may take over the stored key.
    expect([hers, hat]).not.toContainEqual(first);
    if (expected === 'again') expect(second).toEqual(first);
    else expect(second).toMatchObject({ slots: false });
    expect(third).not.toEqual(second);
  },
);

test('after a lost answer, a conflict is a refusal only when nothing can be under way any more', async () => {
  const wishes = await restore();
  const want = async (result: unknown) =>
    (await wishes.send(['hat'], {}, () => Promise.reject(result))).kind;
  // The conflict may come from the first request still being carried out, so it doesn't yet prove
  // a refusal.
  expect([await want(lost), await want(answered(409))]).toEqual(['unknown', 'unknown']);
  // Six minutes on, the lost request counts as over. A conflict that follows a lost attempt within
  // the HTTP client stays unknown even so.
  vi.useFakeTimers({ now: Date.now() + 6 * 60 * 1000, toFake: ['Date', 'setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  expect(await want(afterLost)).toBe('unknown');
  // Not awaited at once: the conflict is asked about again after a pause, which passes only when
  // the faked clock is moved.
  const last = want(answered(409));
  await vi.advanceTimersByTimeAsync(3000);
  expect(await last).toBe('refused');
  expect(wishes.standing).toEqual([]);
});

// Each row gives the answer to the second try, the outcome expected and the number of requests.
// Without an answer, the account changes during the pause.
test.each([
  ['counts when it comes again', () => Promise.reject(answered(409)), 'refused', 2],
  ["gives way to the first one's answer", async () => 'sold', 'done', 2],
  ['is not looked into for who comes meanwhile', undefined, 'unknown', 1],
])(
  "a conflict, which the browser's own copy of a request may have met, %s",
  async (_, answer, expected, count) => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const keys: string[] = [];
    const outcome = (await restore()).send(['hat'], {}, async ({ idempotencyKey }) => {
      // `push` returns the new length, so the first request meets the conflict and a later one
      // gets the row's answer.
      if (keys.push(idempotencyKey) === 1) throw answered(409);
      return answer?.();
    });
    await vi.advanceTimersByTimeAsync(2900);
    expect(keys).toHaveLength(1);
    if (!answer) await accounts.saveAccountUuid('newcomer');
    await vi.advanceTimersByTimeAsync(100);
    expect((await outcome).kind).toBe(expected);
    // However many requests went out, they carried one key.
    expect([keys.length, new Set(keys).size]).toEqual([count, 1]);
  },
);

test('only a wish that stands is repeated, and only for who had it', async () => {
  const wishes = await restore();
  await wishes.send(['hat'], {}, () => Promise.reject(lost));
  const [wish] = wishes.standing;
  if (!wish) throw new Error('The wish is gone');
  const send = vi.fn(async () => {});
  await accounts.saveAccountUuid('newcomer');
  expect(await wishes.repeat(wish, send)).toMatchObject({ kind: 'unknown' });
  // Nor is a new one sent, if the player changes while it is being stored.
  const stored = wishes.send(['car'], {}, send);
  // The wish was begun as the newcomer and is still being stored, so its owner is no longer the
  // one signed in when it would go out.
  await accounts.saveAccountUuid('veteran');
  expect(await stored).toMatchObject({ kind: 'unknown' });
  expect(send).not.toHaveBeenCalled();
  expect(await wishes.repeat(wish, send)).toMatchObject({ kind: 'done' });
  // The repeat before it succeeded, so the wish no longer stands and nothing is sent.
  expect(await wishes.repeat(wish, send)).toMatchObject({ kind: 'unknown' });
  expect(send).toHaveBeenCalledOnce();
});

test('a wish is forgotten after a day', async () => {
  const keys: string[] = [];
  const want = async () =>
    (await restore()).send(['hat'], {}, async ({ idempotencyKey }) => {
      keys.push(idempotencyKey);
      throw lost;
    });
  await want();
  // 25 hours on, just past the day. Both answers are lost, so without the time limit the second
  // would reuse the first key.
  vi.useFakeTimers({ now: Date.now() + 25 * 3600 * 1000, toFake: ['Date'] });
  await want().finally(() => vi.useRealTimers());
  expect(new Set(keys).size).toBe(2);
});

test('the wishes of an earlier version still stand, once', async () => {
  const body = { idempotencyKey: 'old' };
  const former = { account: 'veteran', what: ['hat'], body, since: Date.now() };
  // Encoded twice: the wishes are a JSON text, and the preferences store that text as JSON again.
  localStorage.setItem('prefs.spending_wishes', JSON.stringify(JSON.stringify([former])));
  const wishes = await restore();
  expect(await wishes.send(['hat'], {}, async (it) => it)).toEqual({ kind: 'done', answer: body });
  // Once done, the wish must not be taken in again from its former place at the next start.
  expect((await restore()).standing).toEqual([]);
});

// Each row gives the first press's outcome, whether the coins were taken, and what the second
// press yields. With coins gone from 10 to 5 after an unknown outcome, the second only shows the
// change; with 10 unchanged it sends. A refusal leaves nothing open, so figures don't matter.
test.each([
  ...open.map(([name, outcome]) => [name, outcome, true, 'unknown'] as const),
  ...open.map(([name, outcome]) => [name, outcome, false, 'done'] as const),
  ['a refusal', answered(400), true, 'done'] as const,
])('after %s, the next press learns from the figures', async (_, outcome, hasChanged, next) => {
  const wallet = { coins: 10 };
  const spending = new KeylessSpending();
  const load = async () => ({ ...wallet });
  const send = vi.fn(async () => {
    // The current call is counted already, so only the first one takes coins and fails.
    if (send.mock.calls.length > 1) return;
    if (hasChanged) wallet.coins -= 5;
    throw outcome;
  });
  const press = async () => (await spending.attempt({ figures: { ...wallet }, load, send })).kind;
  await press();
  expect([await press(), await press()]).toEqual([next, 'done']);
});

test.each([
  ['fail', () => Promise.reject(lost)],
  ['hang', () => new Promise<never>(() => {})],
])(
  'nothing is spent while the figures %s that could tell of an earlier attempt',
  async (_, outage) => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const load = vi.fn(async () => ({ coins: 10 }));
    const spending = new KeylessSpending();
    const send = vi.fn(() => Promise.reject(lost));
    await spending.attempt({ figures: undefined, load, send });
    // Only now do the figures fail: the first attempt needed them before sending, and loaded them
    // again after its answer was lost.
    load.mockImplementation(outage);
    const next = spending.attempt({ figures: { coins: 10 }, load, send });
    // Long enough for the time limit on a load that never ends; the attempt must then give up
    // without sending.
    await vi.advanceTimersByTimeAsync(5000);
    expect((await next).kind).toBe('unknown');
    expect(send).toHaveBeenCalledTimes(1);
  },
);

test('a press while another attempt is under way waits for its end, and only shows it', async () => {
  const wallet = { coins: 10 };
  const spending = new KeylessSpending();
  const answer = Promise.withResolvers<void>();
  const send = vi.fn(async () => {
    await answer.promise;
    wallet.coins -= 5;
  });
  const press = () =>
    spending.attempt({ figures: { coins: 10 }, load: async () => ({ ...wallet }), send });
  // The later two decide by 10 coins but wait their turn. Each then loads 5, finds its figures
  // outdated and sends nothing.
  const presses = [press(), press(), press()];
  answer.resolve();
  const outcomes = await Promise.all(presses);
  expect(outcomes.map(({ kind }) => kind)).toEqual(['done', 'unknown', 'unknown']);
  expect(send).toHaveBeenCalledTimes(1);
});

test('what was seen to change counts, though something else has brought the figures back', async () => {
  const wallet = { gems: 100 };
  const look = { figures: { gems: 100 }, load: async () => ({ ...wallet }) };
  const spending = new KeylessSpending();
  const lose = async () => {
    wallet.gems -= 100;
    throw lost;
  };
  await spending.attempt({ ...look, send: lose });
  // The figures are back at 100, as before the attempt. The load made right after the lost answer
  // saw 0, and that is what makes the first look fail; it also closes the matter, so the second
  // passes.
  wallet.gems += 100;
  expect([await spending.isSettled(look), await spending.isSettled(look)]).toEqual([false, true]);

  await spending.attempt({ ...look, send: lose });
  // The gems are gone here too, but after `forget` there is nothing left to compare them with.
  spending.forget();
  expect(await spending.isSettled(look)).toBe(true);
});
