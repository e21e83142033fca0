/*
 * Measures, inside a page, how fast calls get from a message port to a handler over three routes:
 * a bare port, the legacy inbound path and the worker path. `window.measure` sets up each route in
 * turn and passes its sending port to `measureOn`, which sends a warm-up, a burst and then a paced
 * stream. Whatever the route, each call ends in the shared `onCall`, which `receive` replaces for
 * each phase. The routes must therefore run one after the other.
 */
import { getIt } from '#core/di/get-it.ts';
import { ClassSourceTalkerFilter } from '#core/log/class-source-talker-filter.ts';
import { Talker } from '#core/log/talker.ts';
import {
  ClientCallable,
  ClientCallableClass,
  wrapperClasses,
} from '#game/core/client-interaction/client-callable.ts';
import { startInboundWorker } from '#game/core/client-interaction/inbound/start-inbound-worker.ts';
import { startLegacyInbound } from '#game/core/client-interaction/legacy-inbound.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { int } from '#game/core/client-interaction/parameter.ts';

interface Measurement {
  callsPerSecond: number;
  /** From the client's post to the handler, while 2,000 calls a second arrive. */
  p99DelayMs: number;
  /** The longest time that the main thread was busy at a stretch meanwhile. */
  longestTaskMs: number;
}

declare global {
  interface Window {
    measure(): Promise<Record<string, Measurement>>;
  }
}

const burst = 20_000;
const pacedCalls = 4000;
/**
 * At 2 calls a millisecond, the 4,000 paced calls take about two seconds.
 */
const pacedPerMillisecond = 2;

let onCall = (_index: number) => {};

@ClientCallableClass('bench')
class BenchWrapper {
  @ClientCallable(int)
  call(index: number) {
    // `onCall` is looked up at each call, so the handler registered once follows every replacement
    // by `receive`.
    onCall(index);
  }
}

/** A library that hands the port for inbound calls to whoever holds the process port. */
const library = URL.createObjectURL(
  new Blob(
    [
      `let process;
      export const attach = (port) => { process = port; };
      export const InitializeApiDLAndPort = (port) => {
        process.postMessage(null, [port]);
        return 0;
      };`,
    ],
    { type: 'text/javascript' },
  ),
);

const message = (index: number) => [null, null, `{"method":"bench:call","args":[${index}]}`];

async function measureOn(client: MessagePort): Promise<Measurement> {
  // Warm-up, whose time is not counted.
  await receive(2000, () => {
    for (let i = 0; i < 2000; i++) client.postMessage(message(i));
  });
  // The clock starts before the first post, so the time spent posting the burst is part of the
  // result.
  const start = performance.now();
  await receive(burst, () => {
    for (let i = 0; i < burst; i++) client.postMessage(message(i));
  });
  const callsPerSecond = (burst / (performance.now() - start)) * 1000;

  const sentAt: number[] = [];
  const delays: number[] = [];
  const task = watchTasks();
  await receive(
    pacedCalls,
    () => {
      const first = performance.now();
      const timer = setInterval(() => {
        // The number due comes from the time passed, not from the number of ticks, so a late timer
        // catches up: 10 ms after the start, 20 calls are due. The cap makes the length end at
        // exactly `pacedCalls`, which the check that stops the timer relies on.
        const due = Math.min(pacedCalls, (performance.now() - first) * pacedPerMillisecond);
        while (sentAt.length < due) {
          // The time is stored before the post, under the same index that the message carries, so
          // the handler can look it up.
          sentAt.push(performance.now());
          client.postMessage(message(sentAt.length - 1));
        }
        if (sentAt.length === pacedCalls) clearInterval(timer);
      }, 1);
    },
    (index) => delays.push(performance.now() - (sentAt[index] ?? 0)),
  );
  // Of 4,000 sorted delays this takes index 3960, which leaves 39 at or above it. The sorting
  // doesn't count as a long task, because `longest` changes only in a later turn and `stop` closes
  // the port before one can come.
  const p99DelayMs = delays.toSorted((a, b) => a - b)[Math.floor(pacedCalls * 0.99)] ?? 0;
  return { callsPerSecond, p99DelayMs, longestTaskMs: task.stop() };
}

function receive(count: number, send: () => void, note = (_index: number) => {}): Promise<void> {
  return new Promise((resolve) => {
    let received = 0;
    // The handler has to be in place before `send` runs, and it stays until the next `receive`
    // replaces it.
    onCall = (index) => {
      note(index);
      received++;
      if (received === count) resolve();
    };
    send();
  });
}

/** Turns that follow each other without end: a gap between two is a task of somebody else. */
function watchTasks() {
  const { port1, port2 } = new MessageChannel();
  let last = performance.now();
  let longest = 0;
  port1.onmessage = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    port2.postMessage(null);
  };
  // Starts the loop: each message that arrives at `port1` posts the next one, until `stop` closes
  // that port.
  port2.postMessage(null);
  return {
    stop() {
      port1.close();
      return longest;
    },
  };
}

window.measure = async () => {
  const silent = { onLog() {}, onException() {}, onError() {} };
  await getIt.build((it) => {
    it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), silent));
  });
  const invoker = new MethodInvoker();
  // Only the wrapper of this benchmark is registered, out of all that the imports have added to
  // `wrapperClasses`.
  invoker.registerAll(wrapperClasses.filter(({ type }) => type === BenchWrapper));

  const join = async (start: () => Promise<void>) => {
    const process = new MessageChannel();
    const port = new Promise<MessagePort>((resolve) => {
      // The library posts the inbound port through the process port. Messages that carry no port
      // are passed over.
      process.port1.onmessage = ({ ports: [client] }) => client && resolve(client);
    });
    // Replaced for each route before `start` runs, so each gets a process channel of its own.
    window.platformHost = {
      invoke: async () => null,
      listen: () => () => {},
      openLibrary: () => ({ url: library, process: process.port2 }),
    };
    await start();
    return measureOn(await port);
  };
  const handlers = { onError: console.error, onFatal: console.error };

  const bare = new MessageChannel();
  bare.port2.onmessage = ({ data }: MessageEvent<[null, null, string]>) => {
    // The text before the index, `{"method":"bench:call","args":[`, is 31 characters long and `]}`
    // closes it, so the slice leaves just the digits. A change to `message` or to the method's
    // name must be matched here.
    onCall(Number(data[2].slice(31, -2)));
  };
  return {
    'bare port': await measureOn(bare.port1),
    legacy: await join(() => startLegacyInbound('', invoker)),
    worker: await join(() => startInboundWorker('', invoker, handlers)),
  };
};
