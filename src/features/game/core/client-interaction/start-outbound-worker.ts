import { InboundClientNonFatalException } from './exceptions.ts';
import { openLibrary } from './native-library.ts';
import { firstMessage } from './port-init.ts';

/**
 * Starts the one thread on which the client's library takes calls, so that none holds up a frame.
 * It takes their texts once the library was found to have what it needs.
 */
export async function startOutboundWorker(libraryPath: string): Promise<Worker> {
  const library = openLibrary(libraryPath);
  const worker = new Worker(new URL('./outbound.worker.ts', import.meta.url), { type: 'module' });
  worker.postMessage(library, [library.process]);
  const failure = await firstMessage(worker);
  if (failure === null) return worker;
  worker.terminate();
  throw new InboundClientNonFatalException(failure);
}
