import { systemUi } from '#platform/device/system-ui.ts';
import { InboundClientNonFatalException } from '../exceptions.ts';
import type { MethodInvoker } from '../method-invoker.ts';
import { firstMessage, initializeNativePort } from '../port-init.ts';
import { InboundClientDispatcher } from './inbound-client-dispatcher.ts';
import type { InboundClientBatch } from './inbound-client-receiver.ts';

/** What the system is told when the application ends itself because the bridge broke. */
const brokenBridgeExitCode = 70;

interface Handlers {
  onError(error: InboundClientNonFatalException): void;
  onFatal(error: InboundClientNonFatalException): void;
}

/**
 * Receives the client's calls on a thread of their own. Once the client has the port, a failure
 * can't be mended: the application ends.
 */
export async function startInboundWorker(
  libraryPath: string,
  invoker: MethodInvoker,
  { onError, onFatal }: Handlers,
): Promise<void> {
  const { recorder } = invoker;
  // biome-ignore lint/correctness/useHookAtTopLevel: this is no hook.
  recorder?.useInboundWorker();
  const worker = new Worker(new URL('./inbound.worker.ts', import.meta.url), {
    type: 'module',
    name: 'ZIR-inbound',
  });
  const dispatcher = new InboundClientDispatcher({
    dispatch: ({ payload, payloadLength }) => invoker.callParsedMethod(payload, payloadLength),
    acknowledge: () => worker.postMessage(null),
    onError,
    onBatch: (batch) => recorder?.recordInboundBatch(batch),
    onCall: (call, queueWait) => recorder?.recordInboundCall(call, queueWait),
  });
  let port: unknown;
  try {
    port = await firstMessage(worker);
    if (!(port instanceof MessagePort)) throw new TypeError('The worker sent no port');
  } catch (error) {
    worker.terminate();
    dispatcher.close();
    throw InboundClientNonFatalException.from(error);
  }

  const end = (cause: unknown) => {
    const error = InboundClientNonFatalException.from(cause);
    worker.terminate();
    onFatal(error);
    dispatcher.close();
    void systemUi.exit(brokenBridgeExitCode);
    return error;
  };
  worker.onerror = ({ message }) => end(message);
  worker.onmessage = ({ data }: MessageEvent<InboundClientBatch>) => dispatcher.receive(data);
  try {
    await initializeNativePort(port, libraryPath);
  } catch (error) {
    throw end(error);
  }
}
