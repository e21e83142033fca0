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

/** Opens the web hub from the game, with the player signed in already. */
export class AghanimHubLaunchInteractor {
  readonly #log = new FlowLog('AghanimHubLaunchInteractor', undefined, 'aghanim');

  constructor(
    private readonly links: AghanimAuthLinkDomainService,
    private readonly repository: AghanimAuthorizationRepository,
  ) {}

  /** Whether the browser shows the hub; if not, the caller falls back on the client. */
  async openHubFromGame(): Promise<boolean> {
    const { repository } = this;
    if (!featureToggles.aghanimGameAuthorization.isEnabled) return false;
    const account = repository.currentAccount;
    if (!account) return false;
    try {
      const answer = await repository.authorize({ redirectPath: '/daily-rewards' });
      if (account !== repository.currentAccount) return false;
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
