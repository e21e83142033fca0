import { ClientJson } from '../client-json.ts';
import { isMethodName, isObject, traceClock } from '../method-invoker.ts';

/** A decoded call of the client, or the reason why it can't be decoded. */
export interface InboundClientCall {
  /** Where the answer goes, with the id that the client gave the call. */
  reply?: { port: MessagePort; callId: bigint } | undefined;
  payload?: Readonly<Record<string, unknown>>;
  decodeError?: string;
  payloadLength: number;
  /** In microseconds. */
  receivedAt: number;
  decodeTime: number;
  /** How many calls of the client this one stands for. */
  mergedCount: number;
}

class FormatError extends Error {}

const isCallId = (value: unknown): value is bigint | number =>
  typeof value === 'bigint' || Number.isSafeInteger(value);

/** Never throws: a bad message gives a call that holds the reason. */
export function decodeCall(message: unknown): InboundClientCall {
  const call: InboundClientCall = {
    payloadLength: 0,
    receivedAt: traceClock(),
    decodeTime: 0,
    mergedCount: 1,
  };
  try {
    if (!Array.isArray(message)) throw new FormatError('Expected native request list');
    const [port, callId, json]: unknown[] = message;
    // First of all, so that a call of the wrong shape is answered too.
    if (port instanceof MessagePort && isCallId(callId)) {
      call.reply = { port, callId: BigInt(callId) };
    }
    if (message.length !== 3 || typeof json !== 'string') {
      throw new FormatError('Expected [replyPort, pendingCall, json]');
    }
    if ((port !== null && !call.reply) || (callId !== null && !isCallId(callId))) {
      throw new FormatError('Invalid reply correlation');
    }
    call.payloadLength = json.length;
    call.payload = readPayload(json);
  } catch (error) {
    const isOurs = error instanceof FormatError || error instanceof SyntaxError;
    call.decodeError = isOurs ? error.message : String(error);
  }
  call.decodeTime = traceClock() - call.receivedAt;
  return call;
}

function readPayload(json: string): Readonly<Record<string, unknown>> {
  const payload = ClientJson.parse(json);
  if (!isObject(payload)) throw new FormatError('Expected JSON object');
  const { method, args } = payload;
  if (typeof method !== 'string') throw new FormatError('Expected method string');
  if (!isMethodName(method)) throw new FormatError('Expected namespace:method');
  if (args !== undefined && args !== null && !Array.isArray(args)) {
    throw new FormatError('Expected args list or null');
  }
  if (isDeeperThan(maxDepth, args)) throw new FormatError('Arguments nested too deeply');
  return { method, args };
}

/** Copying a value between threads overflows the stack at some depth, and loses its whole batch. */
const maxDepth = 500;

const isDeeperThan = (depth: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((item) => isDeeperThan(depth - 1, item)));

/** A speed that the next one makes worthless; a real number is none of these. */
export function isOneWaySpeedUpdate({ reply, payload }: InboundClientCall): boolean {
  const args = payload?.args;
  return (
    !reply &&
    payload?.method === 'speedometer:updateSpeed' &&
    Array.isArray(args) &&
    args.length === 1 &&
    typeof args[0] === 'number' &&
    Number.isInteger(args[0])
  );
}

/** The newer call in place of both; its wait counts from the older one. */
export const mergeCalls = (newer: InboundClientCall, older: InboundClientCall) => ({
  ...newer,
  receivedAt: older.receivedAt,
  decodeTime: newer.decodeTime + older.decodeTime,
  mergedCount: newer.mergedCount + older.mergedCount,
});

/** One-way calls get no answer. */
export function answerCall({ reply }: InboundClientCall, text: string): void {
  reply?.port.postMessage([reply.callId, text]);
}
