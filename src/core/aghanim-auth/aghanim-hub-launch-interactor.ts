import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { FlowLog } from '#core/log/flow-log.ts';
import type { AghanimAuthLinkDomainService } from './aghanim-auth-link-domain-service.ts';
import {
  AghanimAuthorizationBrowserNonFatalException,
  AghanimAuthorizationInvalidResponseNonFatalException,
  type AghanimAuthorizationRepository,
  AghanimAuthorizationRequestNonFatalException,
} from './aghanim-authorization-repository.ts';

const failures = [
  [AghanimAuthorizationRequestNonFatalException, ' failed'],
  [AghanimAuthorizationInvalidResponseNonFatalException, ': invalid response'],
  [AghanimAuthorizationBrowserNonFatalException, ': browser unavailable'],
] as const;

interface Buyer {
  /** Signed in, and still on the screen with the way to the hub. */
  isThere(): boolean;
}

/** Opens the web hub from the game, with the player signed in already. */
export class AghanimHubLaunchInteractor {
  readonly #log = new FlowLog('AghanimHubLaunchInteractor', undefined, 'aghanim');
  #isOpening = false;

  constructor(
    private readonly links: AghanimAuthLinkDomainService,
    private readonly repository: AghanimAuthorizationRepository,
    private readonly buyers: { current(): Buyer },
  ) {}

  /** A tap that comes meanwhile is one too many. */
  get isOpening(): boolean {
    return this.#isOpening;
  }

  /** When this is false, the caller falls back on the client. */
  async openHubFromGame(): Promise<boolean> {
    const buyer = this.buyers.current();
    this.#isOpening = true;
    try {
      return (await this.#open(buyer)) || !buyer.isThere();
    } finally {
      // The second tap of two may be later than a quick answer.
      setTimeout(() => {
        this.#isOpening = false;
      }, 350);
    }
  }

  async #open(buyer: Buyer): Promise<boolean> {
    const { repository } = this;
    if (!featureToggles.aghanimGameAuthorization.isEnabled) return false;
    if (!repository.currentAccount) return false;
    try {
      const answer = await repository.authorize({ redirectPath: '/daily-rewards' });
      if (!buyer.isThere()) return false;
      const url = answer.status === 'authorized' && this.links.browserUri(answer.authorizationUrl);
      if (url) return await repository.openInBrowser(url);
      this.#log.warning(`Game-initiated authorization returned no login URL: ${answer.status}`);
    } catch (error) {
      const known = failures.find(([type]) => error instanceof type);
      if (!known) throw error;
      this.#log.report(error, `Game-initiated authorization${known[1]}`);
    }
    return false;
  }
}
