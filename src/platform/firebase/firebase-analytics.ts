/*
 * Forwards analytics calls to the device over one method channel; each promise settles with the
 * channel's answer, so a failed call rejects.
 */
import * as v from 'valibot';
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

  async setUserId(id: string | null): Promise<void> {
    await this.#channel.invoke('setUserId', { id });
  }

  /**
   * Null or undefined passes as "no id"; any other answer that isn't a string rejects.
   */
  async getAppInstanceId() {
    return v.parse(v.nullish(v.string()), await this.#channel.invoke('getAppInstanceId'));
  }
}
