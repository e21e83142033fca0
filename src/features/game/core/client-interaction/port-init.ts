/*
 * Passes a port to the client's library through a worker that lives only for this step. The worker
 * answers once: null means success, and anything else becomes the text of the exception. Starting
 * the outbound worker relies on firstMessage in the same way.
 */
import { InboundClientNonFatalException } from './exceptions.ts';
import { openLibrary } from './native-library.ts';
import type { PortInitialization } from './port-init.worker.ts';

const startTimeoutMs = 30_000;

/** The first message of a worker; its death and a silence of 30 s are failures. */
export function firstMessage(worker: Worker): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const fail = (cause: string) => reject(new InboundClientNonFatalException(cause));
    const timer = setTimeout(() => fail('The worker did not answer in time'), startTimeoutMs);
    worker.addEventListener('message', ({ data }) => {
      clearTimeout(timer);
      // A promise settles once, so later messages change nothing here.
      resolve(data);
    });
    worker.addEventListener('error', ({ message }) => {
      clearTimeout(timer);
      fail(message || 'The worker failed to start');
    });
  });
}

/** Gives the client the port to which it posts its calls. */
export async function initializeNativePort(port: MessagePort, libraryPath: string): Promise<void> {
  const worker = new Worker(new URL('./port-init.worker.ts', import.meta.url), {
    type: 'module',
    name: 'ZIR-port-init',
  });
  try {
    const library = openLibrary(libraryPath);
    const request: PortInitialization = { library, port };
    // Both ports are transferred, so this thread can't use them afterwards.
    worker.postMessage(request, [library.process, port]);
    const failure = await firstMessage(worker);
    if (failure !== null) throw new InboundClientNonFatalException(failure);
  } finally {
    // Also runs when the library can't be opened or the worker stays silent.
    worker.terminate();
  }
}
