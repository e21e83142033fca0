import * as v from 'valibot';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import { MissingPluginException } from '#platform/channels/platform-exception.ts';

export class ClientPlatformNonFatalException extends NonFatalException {
  constructor(original: unknown, method: string) {
    super({ method, original });
  }
}

const inBackground = (method: string, isOn: boolean) => (isOn ? `${method}InBackground` : method);

/** What the device's host does with the game client, as opposed to the client itself. */
export class ClientPlatformDomainService extends Loggable {
  protected override readonly logSource = 'clientLifecycle';
  readonly #channel = new MethodChannel('client');

  loadAllLibs(): Promise<void> {
    const isOn = featureToggles.clientLibsBackgroundLoad.isEnabled;
    return this.#tell(inBackground('game:loadAllLibs', isOn));
  }

  /** Takes a downloaded client library; gives the path of the one that the host has loaded. */
  loadDirectClient(libraryPath: string): Promise<string | null> {
    const isOn = featureToggles.clientLibsBackgroundLoad.isEnabled;
    return this.#ask(inBackground('game:loadDirectClient', isOn), [libraryPath]);
  }

  /** The family of the device's processor, such as "arm64-v8a". */
  directClientPlatform(): Promise<string | null> {
    return this.#ask('game:directClientPlatform');
  }

  initGame(map: string): Promise<void> {
    const isOn = featureToggles.clientInitBackground.isEnabled;
    return this.#tell(inBackground('game:initGame', isOn), [map]);
  }

  setClientPaused(isPaused: boolean): Promise<void> {
    return this.#tell('game:setClientPaused', [isPaused]);
  }

  /** The empty text takes the id away. */
  setCrashUserId(userId: string): Promise<void> {
    return this.#tell('game:setCrashUserId', [userId]);
  }

  /** A host that lacks the method can do without it; any other failure reaches the caller. */
  async #tell(method: string, args?: readonly unknown[]): Promise<void> {
    try {
      await this.#channel.invoke(method, args);
    } catch (error) {
      if (!(error instanceof MissingPluginException)) throw this.#failureOf(method, error);
      this.logHandle(
        new ClientPlatformNonFatalException(error, method),
        'method is not implemented on this platform',
      );
    }
  }

  async #ask(method: string, args?: readonly unknown[]): Promise<string | null> {
    try {
      return v.parse(v.nullable(v.string()), await this.#channel.invoke(method, args));
    } catch (error) {
      throw this.#failureOf(method, error);
    }
  }

  #failureOf(method: string, error: unknown): ClientPlatformNonFatalException {
    const failure = new ClientPlatformNonFatalException(error, method);
    this.logHandle(failure, 'platform call failed');
    return failure;
  }
}
