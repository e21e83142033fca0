import * as v from 'valibot';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';

class AppsflyerInitNonFatalException extends NonFatalException {}
class AppsflyerGetIdNonFatalException extends NonFatalException {}
export class AppsflyerSetUserIdNonFatalException extends NonFatalException {}

/** The attribution SDK. Without a key, and in the `dev` flavour, there is none. Nothing here fails. */
export class AppsflyerSdkService extends Loggable {
  protected override readonly logSource = 'appsflyer';
  #sdk: MethodChannel | undefined;
  #initialized: Promise<void> | undefined;
  /** On its way or known; one that gave nothing is forgotten. */
  #id: Promise<string | undefined> | undefined;

  constructor(
    private readonly devKey: string,
    private readonly flavor: string,
  ) {
    super();
  }

  init(): Promise<void> {
    this.#initialized ??= this.#initialize().catch((original: unknown) =>
      this.logHandle(
        new AppsflyerInitNonFatalException({ original }),
        'Appsflyer SDK initialization error',
      ),
    );
    return this.#initialized;
  }

  /** The start itself is not waited for. */
  async startSDK(): Promise<void> {
    (await this.#available())?.invoke('startSDK').then(
      () => this.logDebug('Appsflyer SDK started successfully'),
      (original: unknown) =>
        this.logHandle(
          new AppsflyerInitNonFatalException({ original }),
          'Appsflyer SDK start error',
        ),
    );
  }

  getAppsflyerId(): Promise<string | undefined> {
    this.#id ??= this.#fetchId().then((id) => {
      if (!id) this.#id = undefined;
      return id;
    });
    return this.#id;
  }

  /** Whether the SDK took it. */
  async setCustomerUserId(id: string): Promise<boolean> {
    this.logDebug(`setCustomerUserId: ${id}`);
    try {
      const sdk = await this.#available();
      await sdk?.invoke('setCustomerUserId', { id });
      return sdk !== undefined;
    } catch (original) {
      this.logHandle(
        new AppsflyerSetUserIdNonFatalException({ original }),
        'setCustomerUserId error',
      );
      return false;
    }
  }

  async #initialize(): Promise<void> {
    if (this.flavor === 'dev')
      return this.logDebug('Dev version detected, skipping SDK initialization');
    if (!this.devKey) return this.logDebug('AppsFlyer config is invalid, cannot initialize');
    this.#sdk = new MethodChannel('appsflyer');
    await this.#sdk.invoke('initSdk', {
      devKey: this.devKey,
      showDebug: false,
      manualStart: true,
      disableAdvertisingIdentifier: false,
    });
    this.logDebug('Appsflyer SDK initialized successfully');
  }

  async #fetchId(): Promise<string | undefined> {
    try {
      const sdk = await this.#available();
      if (!sdk) return undefined;
      const id = v.parse(v.nullish(v.string()), await sdk.invoke('getAppsFlyerUID'));
      this.logDebug(`getAppsflyerId: ${id}`);
      return id || undefined;
    } catch (original) {
      this.logHandle(new AppsflyerGetIdNonFatalException({ original }), 'getAppsflyerId error');
      return undefined;
    }
  }

  async #available(): Promise<MethodChannel | undefined> {
    await this.init();
    if (!this.#sdk) this.logDebug('Appsflyer SDK not available');
    return this.#sdk;
  }
}
