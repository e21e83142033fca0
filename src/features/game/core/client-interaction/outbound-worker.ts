import { InboundClientNonFatalException } from './exceptions.ts';
import { openLibrary } from './native-library.ts';
import { firstMessage } from './port-init.ts';

/** The one thread on which the client's library takes calls, so that none holds up a frame. */
export class OutboundWorker {
  #ready: Promise<Worker> | undefined;

  get isStarted(): boolean {
    return this.#ready !== undefined;
  }

  /** Ready once the library was found to take calls; later starts change nothing. */
  async start(libraryPath: string): Promise<void> {
    this.#ready ??= this.#start(libraryPath);
    await this.#ready;
  }

  /** Calls keep their order, also those made before the worker is ready. */
  async send(text: string): Promise<void> {
    const worker = await this.#ready;
    worker?.postMessage(text);
  }

  async #start(libraryPath: string): Promise<Worker> {
    const worker = new Worker(new URL('./outbound.worker.ts', import.meta.url), { type: 'module' });
    const library = openLibrary(libraryPath);
    worker.postMessage(library, [library.process]);
    const failure = await firstMessage(worker);
    if (failure === null) return worker;
    worker.terminate();
    throw new InboundClientNonFatalException(failure);
  }
}
