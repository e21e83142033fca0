import type { Game } from '../../page/client/game.ts';
import type { Span } from '../../page/client/span.ts';

export const purse = () => ({ chips: 5000 });

/** Books chips and tells the balance. */
export function addChips(game: Game, chips: number): void {
  const mine = game.state(purse);
  mine.chips += chips;
  game.tell('casino:sendChipsBalance', [mine.chips]);
}

/** Takes a stake; who can't pay it is shown to the cashier. */
export function stake(game: Game, chips: number): boolean {
  const canPay = game.state(purse).chips >= chips;
  if (canPay) addChips(game, -chips);
  else game.tell('navigation:push', ['/casino/chips/buy']);
  return canPay;
}

/** Shows a screen for as long as the scene runs; `leaving` is the call that ends it. */
export function visit(game: Game, scene: Span, path: string, leaving: string): void {
  game.tell('navigation:push', [path]);
  scene.on(`casino:${leaving}`, () => scene.end());
  scene.onEnd(() => game.tell('navigation:close', [path.split('?')[0]]));
}

/** The player's time to act: `wait` gives the first offer, or nothing when the time is up. */
export class Turn<T> {
  #answer: ((value: T | undefined) => void) | undefined;

  constructor(private readonly scene: Span) {}

  offer(value: T): void {
    this.#answer?.(value);
  }

  wait(seconds: number): Promise<T | undefined> {
    return new Promise((resolve) => {
      const callOff = this.scene.after(seconds * 1000, () => this.#answer?.(undefined));
      this.#answer = (value) => {
        this.#answer = undefined;
        callOff();
        resolve(value);
      };
    });
  }
}
