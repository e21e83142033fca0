import { Loggable } from '#core/log/loggable.ts';
import type { ClientInteraction } from './client-interaction.ts';
import type { ClientValue } from './client-json.ts';
import { ClientInteractionNonFatalException } from './exceptions.ts';

/** The base of the services that call the client under one namespace. */
export abstract class ClientService extends Loggable {
  constructor(
    private readonly client: Pick<ClientInteraction, 'callMethod'>,
    private readonly namespace: string,
  ) {
    super();
  }

  /** Nothing comes back, and a failure is reported instead of reaching the caller. */
  protected async callClient(
    method: string,
    args?: readonly ClientValue[],
    failureMessage?: string,
  ): Promise<void> {
    await this.tryCallClient(method, args, failureMessage);
  }

  /** The same, for a caller who waits for an answer: tells whether the call was handed over. */
  protected async tryCallClient(
    method: string,
    args?: readonly ClientValue[],
    failureMessage = `[${this.namespace}] error ${method}`,
  ): Promise<boolean> {
    try {
      await this.client.callMethod(`${this.namespace}:${method}`, args);
      return true;
    } catch (error) {
      this.logHandle(
        new ClientInteractionNonFatalException(error, this.namespace, method),
        failureMessage,
      );
      return false;
    }
  }
}
