import { NonFatalException } from '#core/log/non-fatal.ts';

abstract class RemoteConfigException extends NonFatalException {
  constructor(original: unknown) {
    super(String(original));
    this.cause = original;
  }

  /** Reports of all kinds read alike; the message that goes with them tells the operation. */
  override toString(): string {
    return `RemoteConfigException: ${this.message}`;
  }
}

export class RemoteConfigFetchException extends RemoteConfigException {}
export class RemoteConfigActivateException extends RemoteConfigException {}
export class RemoteConfigSettingsException extends RemoteConfigException {}
