/*
 * Follows the client's calls from raw message to answer: decoding alone, then the receiver's
 * batches, the dispatcher's turns, and last the real worker. The receiver tests move a faked clock
 * by hand and acknowledge each batch themselves, as a second one is not sent before that. The
 * dispatcher and worker tests go over real message channels, so they poll for what arrives.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { traceClock } from '../method-invoker.ts';
import { decodeCall, type InboundClientCall } from './inbound-client-call.ts';
import { InboundClientDispatcher } from './inbound-client-dispatcher.ts';
import { type InboundClientBatch, InboundClientReceiver } from './inbound-client-receiver.ts';

const port = () => new MessageChannel().port1;
const call = (method: string, ...args: unknown[]) => JSON.stringify({ method, args });
const oneWay = (method = 'a:b', ...args: unknown[]) => [null, null, call(method, ...args)];

// The last column tells whether a reply is kept. The message that is too short has one although it
// fails, because decodeCall reads port and id before it checks the length.
test.each([
  ['with a port and an id', [port(), 12n, call('a:b')], undefined, true],
  ['one way', [null, null, call('a:b')], undefined, false],
  ['with an id alone', [null, 12, call('a:b')], undefined, false],
  ['with a port alone', [port(), null, call('a:b')], 'Invalid reply correlation', false],
  ['with a text for an id', [null, '12', call('a:b')], 'Invalid reply correlation', false],
  ['too short', [port(), 12n], 'Expected [replyPort, pendingCall, json]', true],
  ['no list', 'x', 'Expected native request list', false],
  ['no object', [null, null, '[]'], 'Expected JSON object', false],
  ['no method', [null, null, '{}'], 'Expected method string', false],
  ['two colons', [null, null, call('a:b:c')], 'Expected namespace:method', false],
  ['no colon', [null, null, call('ab')], 'Expected namespace:method', false],
  ['args no list', [null, null, '{"method":"a:b","args":{}}'], 'Expected args list or null', false],
])('a message %s', (_, message, error, isAnswered) => {
  const decoded = decodeCall(message);
  expect(decoded.decodeError).toBe(error);
  expect(decoded.reply !== undefined).toBe(isAnswered);
});

let batches: InboundClientBatch[];
let receiver: InboundClientReceiver;
const sizes = () => batches.map(({ calls }) => calls.length);

beforeEach(() => {
  // Only the timeouts are faked, so message ports still deliver by themselves in the later tests.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  batches = [];
  receiver = new InboundClientReceiver((batch) => batches.push(batch));
});
test('a batch waits 8 ms after its first call, or until 32 are there', () => {
  receiver.receive(oneWay());
  vi.advanceTimersByTime(5);
  // This call finds a timer pending and doesn't restart it: both calls go at 8 ms, not at 13.
  receiver.receive(oneWay());
  vi.advanceTimersByTime(2);
  expect(sizes()).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(sizes()).toEqual([2]);

  receiver.acknowledge();
  // The 32nd call swaps the 8 ms timer for one of zero. The flush takes 32 of the 40, and the
  // other 8 stay queued however much time passes, until the batch is acknowledged.
  for (let i = 0; i < 40; i++) receiver.receive(oneWay());
  vi.advanceTimersByTime(0);
  expect(sizes()).toEqual([2, 32]);
  vi.advanceTimersByTime(100);
  expect(sizes()).toEqual([2, 32]);
  receiver.acknowledge();
  vi.advanceTimersByTime(0);
  expect(sizes()).toEqual([2, 32, 8]);
});

test('a call that waits for an answer is cut at once', () => {
  receiver.receive(oneWay());
  // The one-way call before it goes along in the same batch, so the order is kept.
  receiver.receive([port(), 1n, call('a:b')]);
  vi.advanceTimersByTime(0);
  expect(sizes()).toEqual([2]);
});

test('a batch holds 65,536 characters, or one longer call', () => {
  // The first text alone passes the limit of 524,288 queued characters, so the other two are held
  // until it has gone. Then 40,000 and 30,000 together pass 65,536 and need a batch each.
  for (const length of [600_000, 40_000, 30_000])
    receiver.receive(oneWay('a:b', 'x'.repeat(length)));
  for (let i = 0; i < 3; i++) {
    vi.advanceTimersByTime(8);
    receiver.acknowledge();
  }
  expect(sizes()).toEqual([1, 1, 1]);
});

test('speeds in a row become one; a real number or another call between keeps them apart', () => {
  const speed = (value: string) => [
    null,
    null,
    `{"method":"speedometer:updateSpeed","args":[${value}]}`,
  ];
  // What was replaced must not count as queued.
  const long = ' '.repeat(300_000);
  // The first three merge into one call with the arguments of the last. 4.0 decodes to an object,
  // not a plain number, so it neither merges nor lets 5 merge with what came before it. If the
  // replaced texts still counted, 600,000 characters would be queued after the second speed and
  // the third would be held instead of merged.
  for (const value of [`1${long}`, `2${long}`, '3', '4.0', '5']) receiver.receive(speed(value));
  receiver.receive(oneWay());
  receiver.receive(speed('6'));
  vi.advanceTimersByTime(8);
  const [batch] = batches;
  expect(batch?.calls.map(({ mergedCount }) => mergedCount)).toEqual([3, 1, 1, 1, 1]);
  expect(batch?.calls[0]?.payload?.args).toEqual([3]);
});

// The first 256 calls are queued and 744 are held. A flush sends 32, reports the 224 left, and
// only then refills the queue from the held ones, oldest first.
test('what comes while 256 calls are queued waits, and keeps its order', () => {
  for (let i = 0; i < 1000; i++) receiver.receive(oneWay('a:b', i));
  const seen: unknown[] = [];
  while (seen.length < 1000) {
    vi.advanceTimersByTime(0);
    for (const { calls, stillQueued } of batches.splice(0)) {
      expect(stillQueued).toBeLessThan(256);
      seen.push(...calls.map(({ payload }) => payload?.args));
    }
    receiver.acknowledge();
  }
  expect(seen).toEqual(Array.from({ length: 1000 }, (_, i) => [i]));
});

/**
 * Gives a decoded call whose answer port is port2; whatever is posted there turns up in the
 * answers on a later turn.
 */
const waiting = (method: string) => {
  const answers: unknown[] = [];
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = ({ data }) => answers.push(data);
  const decoded: InboundClientCall = decodeCall([port2, 9n, call(method)]);
  return { decoded, answers };
};

test('calls are carried out one a turn; a failed one is reported and answered', async () => {
  const log: string[] = [];
  const good = waiting('a:good');
  const bad = waiting('a:bad');
  const malformed = waiting('malformed');
  const done = new Promise<void>((resolve) => {
    const dispatcher = new InboundClientDispatcher({
      dispatch({ payload }) {
        log.push(String(payload?.method));
        // A microtask runs before the next message is delivered, so its entry comes ahead of the
        // next call only if that call has a turn of its own. The malformed call never gets to
        // dispatch and leaves no such entry.
        queueMicrotask(() => log.push('turn over'));
        if (payload?.method === 'a:bad') throw new Error('no such seat');
        return '{"result":1}';
      },
      onError: (error) => log.push(String(error)),
      acknowledge: resolve,
    });
    dispatcher.receive({ calls: [good.decoded, bad.decoded, malformed.decoded], stillQueued: 0 });
  });
  // Receiving a batch only posts a message; even the first call waits for the next turn.
  expect(log).toEqual([]);
  await done;
  expect(log).toEqual([
    'a:good',
    'turn over',
    'a:bad',
    'InboundClientNonFatalException: Error: no such seat',
    'turn over',
    'InboundClientNonFatalException: Expected namespace:method',
  ]);
  await expect.poll(() => malformed.answers).toEqual([[9n, '']]);
  expect([good.answers, bad.answers]).toEqual([[[9n, '{"result":1}']], [[9n, '']]]);
});

test('closing answers whoever still waits', async () => {
  const first = waiting('a:b');
  const dispatcher = new InboundClientDispatcher({
    dispatch: () => 'never',
    onError() {},
    acknowledge() {},
  });
  dispatcher.receive({ calls: [first.decoded], stillQueued: 0 });
  // The first turn is already asked for but hasn't come. Closing empties the batch, so that turn
  // finds no call and no second answer follows.
  dispatcher.close();
  await expect.poll(() => first.answers).toEqual([[9n, '']]);
  expect(first.decoded.receivedAt).toBeLessThanOrEqual(traceClock());
});

test('arguments too deep to leave the worker fail their own call alone', async () => {
  const worker = new Worker(new URL('./inbound.worker.ts', import.meta.url), { type: 'module' });
  onTestFinished(() => worker.terminate());
  const errors: unknown[] = [];
  worker.onmessage = ({ data }: MessageEvent<MessagePort | InboundClientBatch>) => {
    if (data instanceof MessagePort) {
      // The args list takes one of the 500 levels, so 499 nested objects are the most that pass.
      // The deeper call keeps only its error and no payload, so the batch can still be copied out
      // of the worker.
      for (const depth of [3000, 499]) {
        const nested = `${'{"a":'.repeat(depth)}1${'}'.repeat(depth)}`;
        data.postMessage([null, null, `{"method":"a:b","args":[${nested}]}`]);
      }
    } else {
      errors.push(...data.calls.map(({ decodeError }) => decodeError));
      // Acknowledges the batch; without it the second call would never come if the two were cut
      // into separate batches.
      worker.postMessage(null);
    }
  };
  await expect.poll(() => errors).toEqual(['Arguments nested too deeply', undefined]);
});
