import { map, type Observable } from 'rxjs';
import * as v from 'valibot';
import { EventChannel } from '../channels/event-channel.ts';
import { MethodChannel } from '../channels/method-channel.ts';

const values = v.record(v.string(), v.string());
const activation = v.object({ activated: v.boolean(), values });
const configUpdate = v.object({ updatedKeys: v.array(v.string()) });

export type RemoteConfigUpdate = v.InferOutput<typeof configUpdate>;

/**
 * The device's remote-configuration service. It keeps fetched values between runs; the active ones
 * are held here, so that reading never waits.
 */
export class FirebaseRemoteConfig {
  readonly #channel = new MethodChannel('firebase/remote_config');
  readonly #updates = new EventChannel('firebase/remote_config/updates');
  #active: ReadonlyMap<string, string>;

  constructor(activeValues: Readonly<Record<string, string>>) {
    this.#active = new Map(Object.entries(activeValues));
  }

  get updates(): Observable<RemoteConfigUpdate> {
    return this.#updates.events().pipe(map((event) => v.parse(configUpdate, event)));
  }

  /** Whether any active value came from the server; the application brings none of its own. */
  get hasRemoteValues(): boolean {
    return this.#active.size > 0;
  }

  getValue(key: string): string | undefined {
    return this.#active.get(key);
  }

  async setConfigSettings(settings: {
    fetchTimeoutMs: number;
    minimumFetchIntervalMs: number;
  }): Promise<void> {
    await this.#channel.invoke('setConfigSettings', settings);
  }

  activate(): Promise<boolean> {
    return this.#activateBy('activate');
  }

  fetchAndActivate(): Promise<boolean> {
    return this.#activateBy('fetchAndActivate');
  }

  async #activateBy(method: string): Promise<boolean> {
    const answer = v.parse(activation, await this.#channel.invoke(method));
    this.#active = new Map(Object.entries(answer.values));
    return answer.activated;
  }
}
