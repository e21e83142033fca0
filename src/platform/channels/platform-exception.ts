/** A channel method that answered with a failure. */
export class PlatformException extends Error {
  override readonly name: string = 'PlatformException';

  constructor(
    readonly code: string,
    message: string,
    readonly details?: unknown,
  ) {
    super(message);
  }

  override toString(): string {
    return `${this.name}(${this.code}, ${this.message})`;
  }
}

/** Nobody answers the channel, or not this method of it. */
export class MissingPluginException extends PlatformException {
  override readonly name = 'MissingPluginException';

  constructor(channel: string, method: string) {
    super('missing_plugin', `No implementation found for method ${method} on channel ${channel}`);
  }
}

/** What a host gave as a failure: `{ code, message?, details? }`. */
export function toPlatformException(
  failure: unknown,
  channel: string,
  method: string,
): PlatformException {
  if (typeof failure !== 'object' || failure === null) {
    return new PlatformException('error', String(failure));
  }
  const { code, message, details }: Partial<PlatformException> = failure;
  if (code === 'missing_plugin') return new MissingPluginException(channel, method);
  return new PlatformException(String(code ?? 'error'), String(message ?? ''), details);
}
