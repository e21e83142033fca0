import { GooglePlayServicesUnavailableException } from '#core/auth/sign-in-exceptions.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';

export class GooglePlayServicesRepository {
  readonly #channel = new MethodChannel('google_api_availability');

  /** A platform that has no such services at all is let through. */
  async ensureAvailable(): Promise<void> {
    const state = await this.#channel.invoke('checkPlayServicesAvailability', {
      showDialog: false,
    });
    if (state !== 'success' && state !== 'notAvailableOnPlatform') {
      throw new GooglePlayServicesUnavailableException();
    }
  }
}
