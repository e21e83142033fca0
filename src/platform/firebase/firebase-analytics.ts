import { MethodChannel } from '../channels/method-channel.ts';

/** The device's analytics service. */
export class FirebaseAnalytics {
  readonly #channel = new MethodChannel('firebase/analytics');

  async logEvent(
    name: string,
    parameters: Readonly<Record<string, string | number>>,
  ): Promise<void> {
    await this.#channel.invoke('logEvent', { name, parameters });
  }
}
