import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { AppRouter } from '#core/routing/app-router.ts';

/** Who has begun to buy, to be asked after every wait. */
export interface Buyer {
  /** Another player must not pay for it. */
  isSignedIn(): boolean;
  /** Before a payment or a browser opens: the page where they asked for it is in front, too. */
  isThere(): boolean;
}

export class Buyers {
  constructor(
    private readonly auth: AuthRepository,
    private readonly router: AppRouter,
  ) {}

  /** Whoever plays now, at the page that is in front now. */
  current(): Buyer {
    const { session } = this.auth;
    const { front } = this.router;
    const isSignedIn = () => this.auth.session === session;
    return {
      isSignedIn,
      isThere: () => isSignedIn() && this.router.front === front,
    };
  }
}
