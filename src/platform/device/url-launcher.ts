import { MethodChannel } from '../channels/method-channel.ts';

/** Opens addresses outside of the application. */
export class UrlLauncher {
  readonly #channel = new MethodChannel('url_launcher');

  /** Whether something on the device opened it. */
  async launch(url: URL): Promise<boolean> {
    return (await this.#channel.invoke('launch', { url: url.href })) === true;
  }
}
