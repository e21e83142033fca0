import { MissingPluginException, toPlatformException } from './platform-exception.ts';

/** A named channel whose methods the device's host answers. */
export class MethodChannel {
  constructor(readonly name: string) {}

  async invoke(method: string, args?: unknown): Promise<unknown> {
    const host = window.platformHost;
    if (!host) throw new MissingPluginException(this.name, method);
    try {
      return await host.invoke(this.name, method, args ?? null);
    } catch (error) {
      throw toPlatformException(error, this.name, method);
    }
  }
}
