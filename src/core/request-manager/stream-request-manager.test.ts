/*
 * Checks a manager that sends a request and waits for an answer delivered separately through
 * completeRequest. The cases cover sharing one pending request per key, the fallback when no
 * answer comes, and a send that fails.
 */
import { expect, test } from 'vitest';
import { StreamRequestManager } from './stream-request-manager.ts';

const options = { tag: 'Test', fallback: 'none', timeLimit: 20 };
const send = async () => {};

test('a pending request is shared, and an answered key starts anew', async () => {
  const manager = new StreamRequestManager<number, string>();
  let sent = 0;
  const ask = (key: number) =>
    manager.request(
      key,
      async () => {
        sent++;
        // The answer can overtake the end of the sending.
        if (sent === 4) manager.completeRequest(key, 'early');
      },
      options,
    );
  // The two requests for key 1 share one send, so these three calls send twice.
  const asked = Promise.all([ask(1), ask(1), ask(2)]);
  manager.completeRequest(1, 'one');
  manager.completeRequest(2, 'two');
  // Key 1 has been answered, so this is a new request and the third send, even though the earlier
  // promises have not been awaited yet.
  const next = ask(1);
  expect([sent, await asked]).toEqual([3, ['one', 'one', 'two']]);
  manager.completeRequest(1, 'next');
  expect(await next).toBe('next');
  // The fourth send delivers its own answer before it returns, and that answer must not be lost.
  expect(await ask(1)).toBe('early');
});

test('without an answer the fallback counts; a later answer finds nobody', async () => {
  const manager = new StreamRequestManager<number, string>();
  expect(await manager.request(1, send, options)).toBe('none');
  manager.completeRequest(1, 'late');
  const next = manager.request(1, send, { ...options, timeLimit: 60_000 });
  // The limit of 60000 is far away, so it is dispose that ends the wait with the fallback.
  manager.dispose();
  expect(await next).toBe('none');
});

test('a request that could not be sent fails, and the next one is sent again', async () => {
  const manager = new StreamRequestManager<number, string>();
  const fail = async () => {
    // The pause lets the second caller join before the send fails.
    await Promise.resolve();
    throw new Error('no client');
  };
  const failing = manager.request(1, fail, options);
  const sharing = manager.request(1, send, { ...options, timeLimit: 60_000 });
  await expect(failing).rejects.toThrow('no client');
  // Only the caller whose send failed sees the error; the one who joined gets the fallback.
  expect(await sharing).toBe('none');
  // The failed request must no longer hold the key, or this call would join it and miss its
  // answer.
  const next = manager.request(1, send, options);
  manager.completeRequest(1, 'one');
  expect(await next).toBe('one');
});
