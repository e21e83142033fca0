import { getIt } from '#core/di/get-it.ts';
import { isFault, Talker } from '#core/log/talker.ts';
import type { MethodInvoker } from './method-invoker.ts';
import { initializeNativePort } from './port-init.ts';

type ClientRequest = readonly [
  replyPort: MessagePort | null,
  callId: bigint | number | null,
  json: string,
];

const isRequest = (message: unknown): message is ClientRequest =>
  Array.isArray(message) &&
  (message[0] === null || message[0] instanceof MessagePort) &&
  (message[1] === null || typeof message[1] === 'bigint' || typeof message[1] === 'number') &&
  typeof message[2] === 'string';

/** Receives the client's calls on the main thread and carries out each as it comes. */
export async function startLegacyInbound(
  libraryPath: string,
  invoker: MethodInvoker,
): Promise<void> {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = ({ data }) => handleLegacyCall(data, invoker);
  await initializeNativePort(port2, libraryPath);
}

export function handleLegacyCall(message: unknown, invoker: MethodInvoker): void {
  if (!isRequest(message)) throw new TypeError('Expected [replyPort, pendingCall, json]');
  const [replyPort, callId, json] = message;
  if (json.trim() === '') return;
  try {
    const answer = invoker.callMethod(json);
    if (!replyPort) return;
    if (callId === null) throw new TypeError('A call that waits for an answer has no id');
    replyPort.postMessage([BigInt(callId), answer]);
  } catch (error) {
    // A fault of the call's shape is thrown on and gets no answer.
    const kind = isFault(error) ? 'All error' : 'Exception';
    getIt.get(Talker).handle(error, `Failed process callback. ${kind}. Data: ${describe(json)}`);
    if (isFault(error)) throw error;
    if (replyPort && callId !== null) replyPort.postMessage([BigInt(callId), '']);
  }
}

/** Players write into these texts: only developers see them whole. */
function describe(json: string): string {
  if (import.meta.env.DEV) return json;
  return `${/"method"\s*:\s*"([^"]*)"/.exec(json)?.[1]}, ${json.length} characters`;
}
