import { type ClientFeature, Game } from './game.ts';
import { Picture } from './picture.ts';

type InboundCall = [replyPort: MessagePort | null, callId: bigint | null, json: string];

/** A list is written as JSON; a text is taken for JSON already, so that 40.0 can be told from 40. */
export type CallArguments = unknown[] | string | null;

/** The native game client's end of the bridge. */
export class GameClient {
  readonly received: string[] = [];
  /** The paths that can be opened as the client's library. */
  readonly libraries = new Set(['libvelno.so']);
  readonly picture = new Picture();
  /** Whoever has muted the client answers in its place. */
  muted = false;
  game: Game;
  #port: MessagePort | undefined;
  #waiting: InboundCall[] = [];
  /** The client counts in 64 bits: these ids don't survive a way through a floating number. */
  #callId = 2n ** 53n;

  constructor(readonly features: ClientFeature[]) {
    this.game = new Game(this, features);
  }

  startGame(): void {
    if (this.game.isStarted) {
      this.game.end();
      this.game = new Game(this, this.features);
    }
    this.game.start();
    window.dispatchEvent(new Event('worldgame'));
  }

  touch(numbers: number[]): void {
    if (!this.muted) this.game.touch(numbers);
  }

  /** Joins a library that was opened for the application. */
  join(process: MessagePort): void {
    process.onmessage = ({ data }: MessageEvent<string | MessagePort>) => {
      if (typeof data === 'string') this.#hear(data);
      else this.#open(data);
    };
  }

  /** Calls the application and wants no answer. */
  tell(method: string, args: CallArguments = null): void {
    this.#post([null, null, toJson(method, args)]);
  }

  /** Calls the application and waits for the answer text. */
  ask(method: string, args: CallArguments = null): Promise<string> {
    const { port1, port2 } = new MessageChannel();
    this.#callId += 1n;
    const callId = this.#callId;
    this.#post([port2, callId, toJson(method, args)]);
    return new Promise((resolve, reject) => {
      port1.onmessage = ({ data }) => {
        port1.close();
        const [id, answer] = Array.isArray(data) ? data : [];
        if (id === callId && typeof answer === 'string') resolve(answer);
        else reject(new Error(`${method}, call ${callId}, got a wrong answer: ${String(data)}`));
      };
    });
  }

  #hear(text: string): void {
    this.received.push(text);
    const call = readCall(text);
    if (call && !this.muted) this.game.hear(call.method, call.args);
  }

  #open(port: MessagePort): void {
    this.#port = port;
    for (const call of this.#waiting.splice(0)) this.#post(call);
  }

  #post(call: InboundCall): void {
    if (this.#port) this.#port.postMessage(call, call[0] ? [call[0]] : []);
    else this.#waiting.push(call);
  }
}

/** A call of the application; nothing when the text is none. */
export function readCall(text: string): { method: string; args: unknown[] } | undefined {
  try {
    const { method, args } = JSON.parse(text);
    return typeof method === 'string' ? { method, args: args ?? [] } : undefined;
  } catch {
    return undefined;
  }
}

function toJson(method: string, args: CallArguments): string {
  const list = typeof args === 'string' ? args : JSON.stringify(args);
  return `{"method":${JSON.stringify(method)},"args":${list}}`;
}
