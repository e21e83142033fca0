import { MethodChannel } from '../channels/method-channel.ts';

export interface CrashReport {
  error: string;
  stack?: string;
  reason?: string;
  fatal: boolean;
}

/** The crash reporter of the device. */
export class FirebaseCrashlytics {
  readonly #channel = new MethodChannel('firebase/crashlytics');

  /** Appends a line to the log that goes with the next report. */
  async log(message: string): Promise<void> {
    await this.#channel.invoke('log', { message });
  }

  async recordError(report: CrashReport): Promise<void> {
    await this.#channel.invoke('recordError', report);
  }

  async setUserIdentifier(identifier: string): Promise<void> {
    await this.#channel.invoke('setUserIdentifier', { identifier });
  }

  async setCustomKey(key: string, value: string | number | boolean): Promise<void> {
    await this.#channel.invoke('setCustomKey', { key, value });
  }
}
