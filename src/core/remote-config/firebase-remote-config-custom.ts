import { type Observable, tap } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { outlastFailures } from '#platform/channels/event-channel.ts';
import type {
  FirebaseRemoteConfig,
  RemoteConfigUpdate,
} from '#platform/firebase/firebase-remote-config.ts';
import {
  RemoteConfigActivateException,
  RemoteConfigFetchException,
  RemoteConfigSettingsException,
} from './remote-config-exceptions.ts';

/**
 * Settings that the server side changes without a new build. Nothing here fails towards its caller:
 * an unusable text reads as 0, false or empty; a default applies only where the key is absent.
 */
export class FirebaseRemoteConfigCustom extends Loggable {
  protected override readonly logSource = 'remoteConfig';

  /** The end of the queue of fetches: one at a time, in the order of their arrival. */
  #lastFetch: Promise<unknown> = Promise.resolve();

  constructor(private readonly platform: FirebaseRemoteConfig) {
    super();
    platform
      .setConfigSettings({ fetchTimeoutMs: 30_000, minimumFetchIntervalMs: 300_000 })
      .catch((error: unknown) => {
        this.logHandle(new RemoteConfigSettingsException(error), 'Remote config settings');
      });
  }

  get changes(): Observable<RemoteConfigUpdate> {
    return this.platform.updates.pipe(
      outlastFailures((error) => this.logWarning('Remote config updates failed', error)),
      tap((update) => this.logDebug(`Remote config updated: ${JSON.stringify(update)}`)),
    );
  }

  /** Makes the values of the last fetch the active ones. */
  async activate(): Promise<boolean> {
    try {
      return await this.platform.activate();
    } catch (error) {
      this.logHandle(new RemoteConfigActivateException(error), 'Remote config activate');
      return false;
    }
  }

  /** Answers false when the time runs out; the fetch goes on and still activates its values. */
  async refresh(): Promise<boolean> {
    const fetching = this.#lastFetch.then(() => this.#fetchAndActivate());
    this.#lastFetch = fetching;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<boolean>((resolve) => {
      timer = setTimeout(() => resolve(false), this.platform.hasRemoteValues ? 7000 : 30_000);
    });
    try {
      return await Promise.race([fetching, timeout]);
    } finally {
      clearTimeout(timer);
    }
  }

  getString(key: string, defaultValue = ''): string {
    return this.platform.getValue(key) ?? defaultValue;
  }

  getBool(key: string, defaultValue = false): boolean {
    const text = this.platform.getValue(key);
    return text === undefined ? defaultValue : ['true', '1'].includes(text.toLowerCase());
  }

  getInt(key: string, defaultValue = 0): number {
    const text = this.platform.getValue(key);
    return text === undefined ? defaultValue : (parseInteger(text) ?? 0);
  }

  containsKey(key: string): boolean {
    return this.platform.getValue(key) !== undefined;
  }

  async #fetchAndActivate(): Promise<boolean> {
    try {
      return await this.platform.fetchAndActivate();
    } catch (error) {
      this.logHandle(new RemoteConfigFetchException(error), 'Remote config fetch');
      return false;
    }
  }
}
