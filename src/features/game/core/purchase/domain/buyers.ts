import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';

/** Who has begun to buy, to be asked after every wait. */
export interface Buyer {
  /** Another player must not pay for it. */
  isSignedIn(): boolean;
  /** Before real money: the screen where it was bought is open, too. */
  isThere(): boolean;
}

export class Buyers {
  constructor(
    private readonly auth: AuthRepository,
    private readonly navigation: GameNavigationInteractor,
  ) {}

  /** Whoever plays now, at the screen that is on top now. */
  current(): Buyer {
    const { session } = this.auth;
    const { screenId } = this.navigation.stack.top;
    const isSignedIn = () => this.auth.session === session;
    return {
      isSignedIn,
      isThere: () => isSignedIn() && !!this.navigation.stack.addressOf(screenId),
    };
  }
}
