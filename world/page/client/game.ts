import { Random } from '../../random.ts';
import { newState } from '../../state.ts';
import type { CallArguments, GameClient } from './game-client.ts';
import { type Handler, Span } from './span.ts';

interface ClientSide {
  /** The game was started; nothing has been asked or told yet. */
  start?(): unknown;
  /** Tells the first values, behind the loading screen. */
  opening?(): void;
  /** By "namespace:method". Several features may hear the same call. */
  answers?: Record<string, Handler>;
  /** The action, the finger, then x and y of three fingers. */
  touch?(numbers: number[]): void;
  /** One runs at a time. What it answers with `scene.on`, the features don't hear meanwhile. */
  scenes?: Record<string, (scene: Span) => unknown>;
}

/** What a feature's `client.ts` exports as `client`. It is called anew for each game. */
export type ClientFeature = (game: Game) => ClientSide;

/** One run of the game, as the features' sides of the client play it. */
export class Game extends Span {
  readonly state = newState();
  readonly random = new Random();
  readonly scenes = new Map<string, (scene: Span) => unknown>();
  isStarted = false;
  /** The loading screen has been taken down. */
  isLoaded = false;
  readonly #sides: ClientSide[];
  #scene: Span | undefined;

  constructor(
    readonly client: GameClient,
    features: ClientFeature[],
  ) {
    super();
    this.#sides = features.map((feature) => feature(this));
    for (const { answers = {}, scenes = {} } of this.#sides) {
      for (const [method, handler] of Object.entries(answers)) this.on(method, handler);
      for (const [name, script] of Object.entries(scenes)) {
        if (this.scenes.has(name)) throw new Error(`Two features have a scene "${name}"`);
        this.scenes.set(name, script);
      }
    }
    this.onEnd(() => this.#scene?.end());
  }

  tell(method: string, args?: CallArguments): void {
    this.client.tell(method, args);
  }

  /** Gives the text of the application's answer. */
  ask(method: string, args?: CallArguments): Promise<string> {
    return this.client.ask(method, args);
  }

  /** Gives the `result` of the application's answer. */
  async resultOf<T>(method: string): Promise<T | undefined> {
    return JSON.parse((await this.ask(method)) || '{}').result;
  }

  start(): void {
    this.isStarted = true;
    for (const side of this.#sides) side.start?.();
  }

  sendOpeningValues(): void {
    for (const side of this.#sides) side.opening?.();
  }

  touch(numbers: number[]): void {
    for (const side of this.#sides) side.touch?.(numbers);
  }

  override hear(method: string, args: unknown[]): boolean {
    return this.#scene?.hear(method, args) || super.hear(method, args);
  }

  play(name: string): void {
    const script = this.scenes.get(name);
    if (!script) throw new Error(`There is no scene "${name}", only ${[...this.scenes.keys()]}`);
    if (!this.isStarted) throw new Error('A scene needs a running game');
    this.#scene?.end();
    this.#scene = new Span();
    script(this.#scene);
  }
}
