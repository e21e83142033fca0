import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import { ClientBridgeLifecycle } from './client-bridge-lifecycle.ts';
import { ClientJson, type ClientValue } from './client-json.ts';
import { startInboundWorker } from './inbound/start-inbound-worker.ts';
import { startLegacyInbound } from './legacy-inbound.ts';
import type { MethodInvoker } from './method-invoker.ts';
import { defaultLibraryPath } from './native-library.ts';
import { startOutboundWorker } from './start-outbound-worker.ts';

/** The bridge to the native game client, in both directions. */
export class ClientInteraction extends Loggable {
  readonly #lifecycle = new ClientBridgeLifecycle();
  #outbound: Promise<Worker> | undefined;

  constructor(private readonly invoker: MethodInvoker) {
    super();
  }

  /** Brings the bridge up once; every later call has the outcome of the first. */
  initInteraction(libraryPath = defaultLibraryPath): Promise<void> {
    return this.#lifecycle.initialize(async () => {
      if (featureToggles.ompInboundWorker.isEnabled) {
        await startInboundWorker(libraryPath, this.invoker, {
          onError: (error) => this.#report(error),
          onFatal: (error) => {
            this.#lifecycle.fail(error);
            this.#report(error);
          },
        });
      } else {
        await startLegacyInbound(libraryPath, this.invoker);
      }
      this.#outbound = startOutboundWorker(libraryPath);
      // Without it every later call of the application would vanish.
      await this.#outbound.catch((error: unknown) => this.#lifecycle.fail(error));
    });
  }

  /**
   * Calls "namespace:method" of the client. Nothing comes back; an answer arrives as a call of the
   * client. Features call it through their `ClientService`.
   */
  async callMethod(method: string, args?: readonly ClientValue[]): Promise<void> {
    this.#lifecycle.throwFailure();
    if (!this.#outbound) {
      console.debug(`[ClientInteraction] ${method} dropped: client is not initialized`);
      return;
    }
    const text = ClientJson.stringify({ method, args: args ?? null });
    const worker = await this.#outbound;
    this.#lifecycle.throwFailure();
    worker.postMessage(text);
  }

  #report(error: Error): void {
    this.logHandle(error, '[ClientInteraction] Inbound ZIR processing failed');
  }
}
