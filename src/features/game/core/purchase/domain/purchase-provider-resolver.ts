/*
 * Picks the entry that sells a product on a platform. The platform's own entry comes first; it
 * gives way to a general fallback when it is missing, unknown, or needs a device store that isn't
 * available. The caller gets `undefined` when there is no entry to fall back on.
 */
import type { PlatformType } from '#core/build-config/build-config.ts';
import { FlowLog } from '#core/log/flow-log.ts';
import type {
  PurchaseProviderResponse,
  PurchaseProvidersResponse,
} from '../data/purchase-flow-repository.ts';
import type { InAppPurchaseInteractor } from './in-app-purchase-interactor.ts';

/** A checkout's address carries the player's session: only its provider is logged. */
const nameOf = (entry?: PurchaseProviderResponse) => entry?.provider ?? null;

/** Chooses who sells a product on this platform. */
export class PurchaseProviderResolver {
  constructor(private readonly store: Pick<InAppPurchaseInteractor, 'isAvailable'>) {}

  async resolve(
    providers: PurchaseProvidersResponse,
    platformType: PlatformType,
    flowId: string,
  ): Promise<PurchaseProviderResponse | undefined> {
    const log = new FlowLog('PurchaseProviderResolver', flowId);
    log.info(`resolve started: platformType=${platformType}, providers=PurchaseProvidersResponse`);
    const candidate = providers[platformType] ?? undefined;
    log.info(`platform candidate selected: candidate=${nameOf(candidate)}`);
    // The first entry that exists wins. With no default, a web entry goes before Google's and
    // Apple's.
    const fallback =
      providers.default ?? providers.web ?? providers.google ?? providers.apple ?? undefined;

    // For 'apple' with an unknown provider and a default entry, the default is returned and the
    // store isn't asked.
    if (!candidate || candidate.provider === 'unknown') {
      log.info(`provider resolved from fallback: provider=${nameOf(fallback)}`);
      return fallback;
    }
    // Aghanim sells on the web, so the device's store has no say in it.
    if (candidate.provider !== 'aghanim') {
      log.debug(`checking IAP store availability for candidate=${nameOf(candidate)}`);
      const isAvailable = await this.store.isAvailable(flowId);
      log.info(`IAP store availability for candidate: storeAvailable=${isAvailable}`);
      if (!isAvailable) {
        log.warning(`IAP store unavailable for ${platformType}, falling back to default`);
        log.info(
          `fallback provider selected after unavailable IAP store: provider=${nameOf(fallback)}`,
        );
        return fallback;
      }
    }
    log.info(`provider resolved from platform candidate: provider=${nameOf(candidate)}`);
    return candidate;
  }
}
