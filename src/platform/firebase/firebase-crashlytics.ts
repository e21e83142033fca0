import { MethodChannel } from '../channels/method-channel.ts';
import { MissingPluginException } from '../channels/platform-exception.ts';

export interface CrashReport {
  error: string;
  stack?: string;
  reason?: string;
  fatal: boolean;
}

/** The crash reporter of the device. */
export class FirebaseCrashlytics {
  readonly #channel = new MethodChannel('firebase/crashlytics');
  #isMissing = false;

  /** Appends a line to the log that goes with the next report. */
  async log(message: string): Promise<void> {
    await this.#tell('log', { message });
  }

  async recordError(report: CrashReport): Promise<void> {
    await this.#tell('recordError', report);
  }

  async setUserIdentifier(identifier: string): Promise<void> {
    await this.#tell('setUserIdentifier', { identifier });
  }

  async setCustomKey(key: string, value: string | number | boolean): Promise<void> {
    await this.#tell('setCustomKey', { key, value });
  }

  /** Every line of the log comes here: that nobody takes them is worth one. */
  async #tell(method: string, args: unknown): Promise<void> {
    try {
      await this.#channel.invoke(method, args);
    } catch (error) {
      if (!(error instanceof MissingPluginException)) throw error;
      if (!this.#isMissing) console.error(error);
      this.#isMissing = true;
    }
  }
}
