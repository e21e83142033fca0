import { featureToggles } from '../../../../core/feature-toggle/feature-toggles.ts';
import { Loggable } from '../../../../core/log/loggable.ts';
import { ClientBridgeLifecycle } from './client-bridge-lifecycle.ts';
import { ClientJson, type ClientValue } from './client-json.ts';
import { startInboundWorker } from './inbound/start-inbound-worker.ts';
import { startLegacyInbound } from './legacy-inbound.ts';
import type { MethodInvoker } from './method-invoker.ts';
import { defaultLibraryPath } from './native-library.ts';
import { OutboundWorker } from './outbound-worker.ts';

/** The bridge to the native game client, in both directions. */
export class ClientInteraction extends Loggable {
  readonly #lifecycle = new ClientBridgeLifecycle();
  readonly #outbound = new OutboundWorker();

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
      try {
        await this.#outbound.start(libraryPath);
      } catch (error) {
        // Without it every later call of the application would vanish.
        this.#lifecycle.fail(error);
        throw error;
      }
    });
  }

  /**
   * Calls "namespace:method" of the client. Nothing comes back; an answer arrives as a call of the
   * client. Features call it through their `ClientService`.
   */
  async callMethod(method: string, args?: readonly ClientValue[]): Promise<void> {
    this.#lifecycle.throwFailure();
    if (!this.#outbound.isStarted) {
      console.debug(`[ClientInteraction] ${method} dropped: client is not initialized`);
      return;
    }
    await this.#outbound.send(ClientJson.stringify({ method, args: args ?? null }));
  }

  #report(error: Error): void {
    this.logHandle(error, '[ClientInteraction] Inbound ZIR processing failed');
  }
}
