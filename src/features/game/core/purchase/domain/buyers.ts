import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { AppRouter } from '#core/routing/app-router.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';

/** Who has begun to buy, to be asked after every wait. */
export interface Buyer {
  /** Another player must not pay for it. */
  isSignedIn(): boolean;
  /**
   * Before a payment or a browser opens: the page where they asked for it is open, on the screen
   * that they are at. A dialog or a reward that has come over it doesn't count.
   */
  isThere(): boolean;
}

export class Buyers {
  constructor(
    private readonly auth: AuthRepository,
    private readonly router: AppRouter,
    private readonly navigation: GameNavigationInteractor,
  ) {}

  /** Whoever plays now, at the page that is in front now. */
  current(): Buyer {
    const { session } = this.auth;
    const { front } = this.router;
    const { screenId } = this.navigation.stack.top;
    const isSignedIn = () => this.auth.session === session;
    const isOpen = () => !front || front.router.stack.includes(front);
    const isOnTop = () => this.navigation.stack.top.screenId === screenId;
    return { isSignedIn, isThere: () => isSignedIn() && isOpen() && isOnTop() };
  }
}
