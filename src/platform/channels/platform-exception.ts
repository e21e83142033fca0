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
