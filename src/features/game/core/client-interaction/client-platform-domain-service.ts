import { featureToggles } from '../../../../core/feature-toggle/feature-toggles.ts';
import type { LogSource } from '../../../../core/log/log-source.ts';
import { Loggable } from '../../../../core/log/loggable.ts';
import { NonFatalException } from '../../../../core/log/non-fatal.ts';
import { MethodChannel } from '../../../../platform/channels/method-channel.ts';
import { MissingPluginException } from '../../../../platform/channels/platform-exception.ts';

export class ClientPlatformNonFatalException extends NonFatalException {
  constructor(original: unknown, method: string) {
    super({ method, original });
  }
}

const inBackground = (method: string, isOn: boolean) => (isOn ? `${method}InBackground` : method);

/** What the device's host does with the game client, as opposed to the client itself. */
export class ClientPlatformDomainService extends Loggable {
  readonly #channel = new MethodChannel('client');

  protected override get logSource(): LogSource {
    return 'clientLifecycle';
  }

  loadAllLibs(): Promise<void> {
    const isOn = featureToggles.clientLibsBackgroundLoad.isEnabled;
    return this.#invoke(inBackground('game:loadAllLibs', isOn));
  }

  initGame(map: string): Promise<void> {
    const isOn = featureToggles.clientInitBackground.isEnabled;
    return this.#invoke(inBackground('game:initGame', isOn), [map]);
  }

  setClientPaused(isPaused: boolean): Promise<void> {
    return this.#invoke('game:setClientPaused', [isPaused]);
  }

  /** The empty text takes the id away. */
  setCrashUserId(userId: string): Promise<void> {
    return this.#invoke('game:setCrashUserId', [userId]);
  }

  /** A host that lacks a method can do without it; any other failure reaches the caller. */
  async #invoke(method: string, args?: readonly unknown[]): Promise<void> {
    try {
      await this.#channel.invoke(method, args);
    } catch (error) {
      const failure = new ClientPlatformNonFatalException(error, method);
      if (error instanceof MissingPluginException) {
        this.logHandle(failure, 'method is not implemented on this platform');
        return;
      }
      this.logHandle(failure, 'platform call failed');
      throw failure;
    }
  }
}
