import { MissingPluginException, PlatformException } from './platform-exception.ts';

/** A named channel whose methods the device's host answers. */
export class MethodChannel {
  constructor(readonly name: string) {}

  async invoke(method: string, args?: unknown): Promise<unknown> {
    const host = window.platformHost;
    if (!host) throw new MissingPluginException(this.name, method);
    try {
      return await host.invoke(this.name, method, args ?? null);
    } catch (error) {
      throw this.#toException(error, method);
    }
  }

  #toException(error: unknown, method: string): PlatformException {
    const failure = typeof error === 'object' && error !== null ? error : {};
    const code = 'code' in failure ? String(failure.code) : 'error';
    if (code === 'missing_plugin') return new MissingPluginException(this.name, method);
    const message = 'message' in failure ? String(failure.message) : String(error);
    return new PlatformException(code, message, 'details' in failure ? failure.details : undefined);
  }
}
