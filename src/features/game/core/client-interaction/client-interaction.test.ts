/*
 * Runs the bridge against small JavaScript modules that play the client's library, served by a
 * fake host from a blob address. The host keeps one end of a message channel, over which the
 * library hands out its inbound port and the calls it received. Tests then look at the answers,
 * the paths opened, the exits asked for and the log. A toggle chooses between inbound calls on a
 * worker and on the main thread, and the main cases run both ways.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Talker } from '#core/log/talker.ts';
import { ClientCallable } from './client-callable.ts';
import { ClientInteraction } from './client-interaction.ts';
import { InboundClientNonFatalException } from './exceptions.ts';
import { handleLegacyCall } from './legacy-inbound.ts';
import { MethodInvoker } from './method-invoker.ts';

/**
 * Handed to the invoker directly, so it stays out of the list that `ClientCallableClass` fills for
 * the whole process.
 */
class SeatWrapper {
  @ClientCallable()
  count() {
    return 2;
  }

  @ClientCallable()
  none() {
    return null;
  }
}

const invoker = new MethodInvoker();
invoker.registerAll([{ namespace: 'seat', type: SeatWrapper }]);

/**
 * The pieces are joined into one module, so this `process` is the variable that the other two post
 * through.
 */
const attach = 'let process; export const attach = (port) => { process = port; };';
/**
 * The tests treat 0 as acceptance and 3 as a refusal. The port is in the transfer list because a
 * port can't be copied.
 */
const takePort = (result: number) =>
  `export const InitializeApiDLAndPort = (port) => {
    process.postMessage(port, [port]);
    return ${result};
  };`;
const takeCalls = 'export const RunClientMethod = (text) => process.postMessage(text);';

let told: string[];
let inbound: MessagePort | undefined;
let opened: string[];
let exits: unknown[];

/** A device with a client whose library has this code. */
function deviceWith(...code: string[]) {
  told = [];
  opened = [];
  exits = [];
  const url = URL.createObjectURL(new Blob(code, { type: 'text/javascript' }));
  window.platformHost = {
    async invoke(_, method, args) {
      if (method === 'exit') exits.push(args);
    },
    listen: () => () => {},
    openLibrary(path) {
      opened.push(path);
      const { port1, port2 } = new MessageChannel();
      // Two kinds of message share this channel: the inbound port itself, and calls as bytes,
      // which are decoded here.
      port1.onmessage = ({ data }) => {
        if (data instanceof MessagePort) inbound = data;
        else told.push(new TextDecoder().decode(data));
      };
      return { url, process: port2 };
    },
  };
}

/** The client calls and waits for the answer. */
function ask(json: string): Promise<unknown> {
  const { port1, port2 } = new MessageChannel();
  // The id is above 2^53: as a `number`, 2^60 + 1 would round to 2^60, so it has to come back as a
  // bigint.
  inbound?.postMessage([port2, 2n ** 60n + 1n, json], [port2]);
  // An answer that comes before the handler is set waits in the port's queue; setting `onmessage`
  // starts delivery.
  return new Promise((resolve) => {
    port1.onmessage = ({ data }) => resolve(data);
  });
}

const messages = () => getIt.get(Talker).history.map(({ message }) => message);

const useWorker = (isOn: boolean) =>
  vi.spyOn(featureToggles.ompInboundWorker, 'isEnabled', 'get').mockReturnValue(isOn);

test.each([
  [false, 'Failed process callback. Exception.'],
  [true, '[ClientInteraction] Inbound ZIR processing failed'],
])('both sides call each other, with a worker: %s', async (isWorker, report) => {
  useWorker(isWorker);
  deviceWith(attach, takePort(0), takeCalls);
  const client = new ClientInteraction(invoker);
  // Dropped, not queued: `told` below holds only the two calls made after the start.
  await client.callMethod('seat:early');
  // The second call shares the promise of the first, so its path is never opened.
  await Promise.all([client.initInteraction(), client.initInteraction('other.so')]);
  expect(new Set(opened)).toEqual(new Set(['libvelno.so']));

  await client.callMethod('ping:get');
  await client.callMethod('chat:say', ['é "🚗"', 1]);
  // `callMethod` is done once the text is posted to the worker, which is before the library has
  // it; hence the polling.
  await expect
    .poll(() => told)
    .toEqual([
      '{"method":"ping:get","args":null}\0',
      '{"method":"chat:say","args":["é \\"🚗\\"",1]}\0',
    ]);

  const callId = 2n ** 60n + 1n;
  expect(await ask('{"method":"seat:count"}')).toEqual([callId, '{"result":2}']);
  // A null result and an unknown method get the same empty answer; only the report tells them
  // apart.
  expect(await ask('{"method":"seat:none"}')).toEqual([callId, '']);
  expect(await ask('{"method":"seat:unknown"}')).toEqual([callId, '']);
  expect(messages().at(-1)).toContain(report);
});

test.each([
  ['refuses the port', false, [attach, takePort(3), takeCalls], 'InitializeApiDLAndPort failed'],
  ['refuses the port', true, [attach, takePort(3), takeCalls], 'InitializeApiDLAndPort failed'],
  ['takes no port', false, [attach, takeCalls], 'no symbol InitializeApiDLAndPort'],
  ['is none', false, ['{'], 'SyntaxError'],
])('a library that %s, with a worker: %s, fails the start', async (_, isWorker, code, cause) => {
  useWorker(isWorker);
  deviceWith(...code);
  const client = new ClientInteraction(invoker);
  const failure = await client.initInteraction().catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(InboundClientNonFatalException);
  expect(String(failure)).toContain(cause);

  const { length } = opened;
  // A later start is rejected with the very same exception, and the library isn't opened again.
  await expect(client.initInteraction()).rejects.toBe(failure);
  expect(opened).toHaveLength(length);
  // A client that took the port posts to nobody now, which nothing can mend.
  expect(exits).toEqual(isWorker ? [{ code: 70 }] : []);
  expect(messages()).toEqual(
    isWorker ? ['[other] [ClientInteraction] Inbound ZIR processing failed'] : [],
  );
});

test('calls fail once the client was found to take none', async () => {
  useWorker(false);
  deviceWith(attach, takePort(0));
  const client = new ClientInteraction(invoker);
  const start = client.initInteraction();
  // Inbound comes up, but the outbound side finds no function for calls. That failure is kept, so
  // the start rejects and each later call throws before anything is posted.
  await expect(start).rejects.toThrow('RunClientMethod');
  await expect(client.callMethod('ping:get')).rejects.toThrow('RunClientMethod');
});

test('on the main thread a call of the wrong shape is thrown on, and a blank one ignored', () => {
  const { port2 } = new MessageChannel();
  const answer = vi.spyOn(port2, 'postMessage');
  // '[]' is valid JSON but no object, so it is logged and thrown.
  expect(() => handleLegacyCall([port2, 1n, '[]'], invoker)).toThrow('Expected JSON object');
  expect(messages()).toEqual(['Failed process callback. All error. Data: []']);
  handleLegacyCall([port2, 1n, ' '], invoker);
  expect(answer).not.toHaveBeenCalled();
});
