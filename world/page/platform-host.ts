/*
 * Takes the application's platform calls and passes them to the device, unless a scripted answer
 * is waiting for that channel and method. Scripted answers are used up one by one, oldest first.
 * Event channels go straight to the device, and opening a library ties the game client to one end
 * of a message channel.
 */
import type { GameClient } from './client/game-client.ts';
import type { Device } from './device.ts';
import { failure } from './methods.ts';

interface ChannelCall {
  channel: string;
  method: string;
  args: unknown;
}

/** What the application is embedded in: it answers the platform channels and opens libraries. */
export class PlatformHost {
  readonly calls: ChannelCall[] = [];
  readonly #scripted: { channel: string; method: string; value: unknown }[] = [];

  constructor(
    readonly device: Device,
    readonly gameClient: GameClient,
  ) {}

  /** Gives the next call of a method this value; one with the single key "error" is thrown. */
  script(channel: string, method: string, value: unknown): void {
    this.#scripted.push({ channel, method, value });
  }

  async invoke(channel: string, method: string, args: unknown): Promise<unknown> {
    // Logged before anything can fail, so unanswered calls appear too. The clone keeps later
    // changes to the arguments out of the log; arguments that cannot be cloned reject the call.
    this.calls.push({ channel, method, args: structuredClone(args) });
    const scripted = this.#takeScripted(channel, method);
    // Comes before the lookup, so a script can also answer for a channel the device lacks.
    if (scripted) return valueOrFailure(scripted.value);
    const answer = this.device.channels[channel]?.[method];
    if (!answer) throw failure('missing_plugin', `Nobody answers ${method} on ${channel}`);
    return answer(args);
  }

  listen(
    channel: string,
    args: unknown,
    onEvent: (event: unknown) => void,
    onError: (error: unknown) => void,
  ): () => void {
    const stop = this.device.listen(channel, args, onEvent);
    // The failure is reported through onError and not thrown, and the caller still gets a function
    // to stop with.
    if (!stop) onError(failure('missing_plugin', `Nobody sends events on ${channel}`));
    return stop ?? (() => {});
  }

  /** Gives the module of a native library and the port that its `attach` needs. */
  openLibrary(path: string): { url: string; process: MessagePort } {
    const { port1, port2 } = new MessageChannel();
    // The client holds one end and the caller gets the other.
    this.gameClient.join(port1);
    const file = this.gameClient.libraries.has(path) ? 'libvelno.so' : 'no-such-library';
    const url = new URL(`/world/${file}`, location.href);
    url.searchParams.set('path', path);
    // Used up by this opening; the next one needs a script of its own.
    const result = this.#takeScripted('libvelno.so', 'InitializeApiDLAndPort');
    if (result) url.searchParams.set('result', String(result.value));
    return { url: url.href, process: port2 };
  }

  #takeScripted(channel: string, method: string) {
    const index = this.#scripted.findIndex(
      (answer) => answer.channel === channel && answer.method === method,
    );
    // Removes the first match: after scripting 1 and then 2 for a method, its next two calls get 1
    // and 2.
    return index < 0 ? undefined : this.#scripted.splice(index, 1)[0];
  }
}

function valueOrFailure(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  // `{ error: 'denied' }` is thrown with the code "denied", while `{ error: 'denied', id: 1 }` is
  // returned as an ordinary value.
  if (!('error' in value) || Object.keys(value).length > 1) return value;
  const { error } = value;
  // An object's fields are copied onto the error, so it can bring its own code and message.
  throw Object.assign(new Error(), typeof error === 'string' ? { code: error } : error);
}
