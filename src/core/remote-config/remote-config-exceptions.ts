import { NonFatalException } from '../log/non-fatal.ts';

abstract class RemoteConfigException extends NonFatalException {
  constructor(original: unknown) {
    super(String(original));
    this.cause = original;
  }
}

export class RemoteConfigFetchException extends RemoteConfigException {}
export class RemoteConfigActivateException extends RemoteConfigException {}
export class RemoteConfigSettingsException extends RemoteConfigException {}
