/** A browser may remember that a script did not arrive: only a new start asks for it again. */
export class GameCodeException extends Error {
  override readonly name = 'GameCodeException';
}

/**
 * The in-game features. Their code arrives after the first screen and before the transport opens;
 * whoever needs one of their classes earlier waits for `load`.
 */
export class GameCode {
  #loaded: Promise<void> | undefined;

  constructor(private readonly install: () => Promise<void>) {}

  load(): Promise<void> {
    this.#loaded ??= this.install().catch((cause: unknown) => {
      throw new GameCodeException(`The game's code could not be loaded: ${cause}`, { cause });
    });
    return this.#loaded;
  }
}
