/*
 * Loads the subscription's snapshot, buys it, looks again after a purchase and claims the day's
 * reward. Snapshot reads go through one private fetch, which queues behind the one before and
 * replaces a single cache entry tagged with the account. A plain load answers from that entry
 * while it is fresh. After `purchase` the caller runs `syncAfterPurchase` with the count it saw
 * before paying. A failed load or claim is thrown, a failed sync is logged and gives undefined.
 */
import { firstValueFrom, timer } from 'rxjs';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { longestDelay } from '#core/time/longest-delay.ts';
import type { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import type { PurchaseResult } from '#game/core/purchase/domain/purchase-result.ts';
import type { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import type { VelnoDawnRepository } from '../data/velno-dawn-repository.ts';
import {
  canPurchase,
  isActive,
  VelnoDawnLoadNonFatalException,
  type VelnoDawnPendingRewardEntity,
  type VelnoDawnSnapshotEntity,
} from './velno-dawn-snapshot.ts';

class VelnoDawnBalanceLoadNonFatalException extends NonFatalException {}

/**
 * Milliseconds; a reward or an unlock that comes sooner cuts it short.
 */
const cacheLifetime = 120_000;
/** The back end needs this to record a purchase. */
const syncDelay = 3000;
const usualClaimDelaySec = 60;

interface Cache {
  readonly account: unknown;
  readonly snapshot: VelnoDawnSnapshotEntity;
  /**
   * Mutable, so that a purchase can expire the entry without dropping its snapshot.
   */
  freshUntil: number;
}

/** The subscription that credits gems every day. */
export class VelnoDawnInteractor extends Loggable {
  protected override readonly logSource = 'velnoDawn';
  #cache: Cache | undefined;
  /** Snapshots are fetched one after the other. */
  #lastFetch: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly repository: VelnoDawnRepository,
    private readonly purchases: PurchaseInteractor,
    private readonly country: CountryCodeRepository,
    private readonly initData: GameInitDataInteractor,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
    private readonly storage: StorageInteractor,
    private readonly accounts: AccountStoreRepository,
    private readonly gains: GainsInteractor,
  ) {
    super();
  }

  /** In milliseconds. */
  get claimNotificationDelay(): number {
    const key = 'velno_dawn_claim_notification_delay_sec';
    const seconds = this.remoteConfig.getInt(key, usualClaimDelaySec);
    // A negative setting falls back to 60 seconds, while 0 is kept: 90 gives 90000, -1 gives
    // 60000. Anything above `longestDelay` is cut to it.
    return Math.min((seconds < 0 ? usualClaimDelaySec : seconds) * 1000, longestDelay);
  }

  async getSnapshot({ force = false } = {}): Promise<VelnoDawnSnapshotEntity> {
    const cache = this.#ownCache;
    if (!force && cache && Date.now() < cache.freshUntil) return cache.snapshot;
    try {
      return await this.#fetch(cacheLifetime);
    } catch (original) {
      // Already of the type that callers get, so it is passed on without a second wrapping.
      if (original instanceof VelnoDawnLoadNonFatalException) throw original;
      const failure = new VelnoDawnLoadNonFatalException({ original });
      this.logHandle(failure, '[VelnoDawnInteractor] Snapshot load failed');
      throw failure;
    }
  }

  /** Never fails. `pending`: the store has not said yet how it ends, nor when asked once more. */
  async purchase(snapshot: VelnoDawnSnapshotEntity): Promise<PurchaseResult['kind'] | 'pending'> {
    if (!canPurchase(snapshot)) return 'PurchaseUnavailable';
    const result = await this.purchases.executePurchase(snapshot.storeItemId, 'fiat');
    // An open purchase is pending only if it names a provider; otherwise the caller gets
    // 'PurchaseOpen' itself.
    const isPending =
      result.kind === 'PurchaseOpen'
        ? result.provider !== undefined
        : result.kind === 'PurchaseError' && result.message === 'purchaseInProgress';
    return isPending ? 'pending' : result.kind;
  }

  /**
   * Never fails. What it fetches may still lack the purchase, so the cache doesn't trust it; as many
   * could be bought as `leftBefore` says.
   */
  async syncAfterPurchase(
    attempt: number,
    leftBefore: number,
  ): Promise<VelnoDawnSnapshotEntity | undefined> {
    // Expired before the wait, so that a plain load meanwhile doesn't answer with the count from
    // before the purchase.
    if (this.#cache) this.#cache.freshUntil = 0;
    // The wait grows with the attempt: 3 s, 6 s, 9 s.
    await firstValueFrom(timer(syncDelay * attempt));
    try {
      // With a lifetime of 0 the entry is stale at once, and the next plain load fetches again.
      const snapshot = await this.#fetch(0);
      if (snapshot.purchasesLeft !== leftBefore) this.gains.note();
      return snapshot;
    } catch (original) {
      this.logHandle(
        new VelnoDawnLoadNonFatalException({ original }),
        '[VelnoDawnInteractor] Post-purchase refresh failed',
      );
      return undefined;
    }
  }

  async claimNotification(): Promise<VelnoDawnPendingRewardEntity | undefined> {
    const cache = this.#ownCache;
    // Only a cached snapshot of this account can rule the claim out; without one the back end is
    // asked.
    if (cache && !isActive(cache.snapshot)) return undefined;
    const claim = this.repository.claimNotification();
    // Noted even if the claim rejects, as a lost answer doesn't prove that nothing was credited.
    // The rejection still reaches the caller.
    const reward = await claim.finally(() => this.gains.note());
    try {
      // The reward is claimed by now, so a failed balance read must not lose it: the catch returns
      // it without a balance.
      return reward && { ...reward, resultingBalance: (await this.storage.getBalances()).vg };
    } catch (original) {
      this.logHandle(
        new VelnoDawnBalanceLoadNonFatalException({ original }),
        '[VelnoDawnInteractor] Balance load failed after claim notification',
      );
      return reward;
    }
  }

  get #ownCache(): Cache | undefined {
    // Compared at each access, so that a change of account hides the entry without a reset.
    return this.#cache?.account === this.accounts.getAccountUuid() ? this.#cache : undefined;
  }

  #fetch(lifetime: number): Promise<VelnoDawnSnapshotEntity> {
    // Waits for the fetch before it, so that a slow older answer can't overwrite a newer one.
    const fetched = this.#lastFetch.then(async () => {
      const country = await this.country.getCountryCode({ force: true });
      // Read before the request, so that a change of account during it doesn't tag the answer with
      // the new account.
      const account = this.accounts.getAccountUuid();
      const snapshot = await this.repository.getSnapshot(country, this.initData.data.language);
      const { nextRewardAt = Infinity, unlockAt = Infinity } = snapshot;
      // Missing moments are Infinity and never win. With a reward due in 30 s, a lifetime of 120 s
      // shrinks to 30 s.
      const freshUntil = Math.min(Date.now() + lifetime, nextRewardAt, unlockAt);
      this.#cache = { account, snapshot, freshUntil };
      return snapshot;
    });
    // The queue holds a promise that can't reject; otherwise one failed fetch would fail all later
    // ones before they ran.
    this.#lastFetch = fetched.catch(() => {});
    return fetched;
  }
}
