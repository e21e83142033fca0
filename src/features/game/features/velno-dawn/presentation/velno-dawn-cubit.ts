/*
 * Keeps the subscription's state for the shop and the dialogs, and sends one-time events about
 * purchases and rewards. Loads, late payments and syncs after a purchase replace the snapshot with
 * what the interactor returns, while flags tell which work is running and keep some of it from
 * starting twice. A confirmed purchase runs through `activate`, one made elsewhere arrives by a
 * stream, and both end in the same sync loop. The constructor starts the listeners, the claim
 * timer and the first load.
 */
import { timer } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import type { PurchaseSuccessEvent } from '#game/core/purchase/domain/purchase-result.ts';
import type { VelnoDawnInteractor } from '../domain/velno-dawn-interactor.ts';
import {
  canPurchase,
  type VelnoDawnPendingRewardEntity,
  type VelnoDawnSnapshotEntity,
} from '../domain/velno-dawn-snapshot.ts';

export interface VelnoDawnState {
  /**
   * Only a load that isn't silent moves it to 'loading' or 'error'.
   */
  readonly requestState: RequestState;
  /**
   * Survives a failed load, so the last known offer is still there.
   */
  readonly snapshot?: VelnoDawnSnapshotEntity;
  /**
   * Set by the daily claim and cleared by `dismissDailyReward`.
   */
  readonly pendingDailyReward?: VelnoDawnPendingRewardEntity;
  /** A load that leaves the offer on screen. */
  readonly isRefreshing: boolean;
  /** From the confirmation to the end of the sync after the purchase. */
  readonly isActivating: boolean;
  /**
   * Also true for a purchase made elsewhere, when `isActivating` is not.
   */
  readonly isSyncingAfterPurchase: boolean;
}

export type VelnoDawnUiEvent =
  | { readonly kind: 'activated' | 'rewardReceived'; readonly rewardAmount: number }
  | { readonly kind: 'purchasePending' }
  | { readonly kind: 'purchaseFailed' };

/** What the shop's row and its waiting cover need to know. */
export const velnoDawnInShop = (state: VelnoDawnState) => ({
  isOfferVisible: state.requestState === 'success' && state.snapshot?.status !== 'hidden',
  isLoading: state.requestState === 'loading' || state.isRefreshing || state.isActivating,
  isAfterPurchase: state.isSyncingAfterPurchase,
});

/** After a payment whose subscription has not come yet. */
const furtherLooks = 3;

/** The subscription for the length of a game, which asks once for the day's reward. */
export class VelnoDawnCubit extends EventsBloc<VelnoDawnState, VelnoDawnUiEvent> {
  protected override readonly logSource = 'velnoDawn';

  constructor(
    private readonly interactor: VelnoDawnInteractor,
    private readonly analytics: AnalyticsInteractor,
    initData: GameInitDataInteractor,
    purchases: PurchaseInteractor,
  ) {
    super({
      requestState: 'initial',
      isRefreshing: false,
      isActivating: false,
      isSyncingAfterPurchase: false,
    });
    // The language is part of the snapshot request but not of the cache entry, so this load has to
    // be forced.
    this.listen('gameInitDataLanguageChangedStream', initData.languageChangedStream, (language) => {
      this.logDebug(`[VelnoDawnCubit] Language changed to ${language}, reloading`);
      void this.load({ silent: true, force: true });
    });
    this.listen(
      'purchaseSuccessStream',
      purchases.purchaseSuccessStream,
      (event) => void this.#onPurchaseSuccess(event),
    );
    this.loadAfter('latePaymentStream', purchases.latePaymentStream, () => this.#renew());
    // Without a period `timer` fires once, so there is one claim for each cubit.
    this.listen(
      'claimTimer',
      timer(interactor.claimNotificationDelay),
      () => void this.#claimNotification(),
    );
    void this.load();
  }

  async load({ force = false, silent = false } = {}): Promise<void> {
    // One load at a time: a call during another is dropped, even a forced one.
    if (this.state.isRefreshing || this.state.requestState === 'loading') return;
    this.change(silent ? { isRefreshing: true } : { requestState: 'loading' });
    try {
      const snapshot = await this.interactor.getSnapshot({ force });
      this.change({ requestState: 'success', snapshot, isRefreshing: false });
    } catch (error) {
      this.logWarning('[VelnoDawnCubit] Snapshot load failed, keeping last known offer');
      // A silent failure leaves `requestState` alone and the offer visible; any other sets
      // 'error', which hides it in the shop.
      this.change({ isRefreshing: false, ...(!silent && { requestState: 'error' }) });
      this.addError(error);
    }
  }

  refreshOnShopOpened(): Promise<void> {
    return this.load({ silent: true, force: true });
  }

  async activate(snapshot: VelnoDawnSnapshotEntity): Promise<void> {
    // Checked before the flag is set, so a second press during a payment starts nothing.
    if (this.state.isActivating || !canPurchase(snapshot)) return;
    this.logEvent(AnalyticsEventType.subscriptionPressButtonApprove);
    this.change({ isActivating: true });
    const result = await this.interactor.purchase(snapshot);
    if (result === 'PurchaseSuccess') {
      // Sent before the sync, which waits at least 3 s, so that listeners can react to the payment
      // at once.
      this.addEvent({ kind: 'activated', rewardAmount: snapshot.activationAmount });
    }
    // 'PurchaseOpen' leaves the outcome unknown, so the back end is asked as after a success, but
    // without the further looks.
    const mayBeBought = result === 'PurchaseSuccess' || result === 'PurchaseOpen';
    if (mayBeBought) {
      await this.#syncAfterPurchase(snapshot.purchasesLeft, result === 'PurchaseSuccess');
    }
    this.change({ isActivating: false });
    // 'PurchaseLeft' ends without a message. Past this line it is either pending or a failure,
    // which includes 'PurchaseUnavailable'.
    if (mayBeBought || result === 'PurchaseLeft') return;
    this.addEvent({ kind: result === 'pending' ? 'purchasePending' : 'purchaseFailed' });
  }

  dismissDailyReward(): void {
    const reward = this.state.pendingDailyReward;
    if (!reward) return;
    // Cleared before the event, so that a second press finds no reward and sends nothing.
    this.change({ pendingDailyReward: undefined });
    this.addEvent({ kind: 'rewardReceived', rewardAmount: reward.rewardAmount });
  }

  logEvent(type: AnalyticsEventType): void {
    this.analytics.logEvent(type, { source: 'ScreenVelnoDawn' });
  }

  /** Of a purchase made elsewhere; an activation syncs by itself. */
  async #onPurchaseSuccess({ productId, flowId }: PurchaseSuccessEvent): Promise<void> {
    const { isActivating, isSyncingAfterPurchase, snapshot } = this.state;
    // Before the first snapshot there is no item to compare with, so the event is dropped.
    if (isActivating || productId !== snapshot?.storeItemId) return;
    this.logDebug(`[VelnoDawnCubit] Purchase success: storeItemId=${productId}, flowId=${flowId}`);
    if (isSyncingAfterPurchase) return;
    // Besides showing the wait, this makes `load` return at once during the sync.
    this.change({ isRefreshing: true });
    await this.#syncAfterPurchase(snapshot.purchasesLeft);
    this.change({ isRefreshing: false });
  }

  /** What is paid for sure may reach the back end after the player is back. */
  async #syncAfterPurchase(leftBefore: number, isPaid = false): Promise<void> {
    this.change({ isSyncingAfterPurchase: true });
    let snapshot: VelnoDawnSnapshotEntity | undefined;
    // Until it is there, the subscription looks unbought.
    for (let attempt = 1; !snapshot && !this.isClosed; attempt++) {
      snapshot = await this.interactor.syncAfterPurchase(attempt, leftBefore);
    }
    for (let look = 0; isPaid && look < furtherLooks && !this.isClosed; look++) {
      // With 4 left before, a snapshot that says 3 ends the looks at once. While it still says 4,
      // up to three more follow, 3 s apart, and a failed one keeps the last snapshot.
      if (snapshot?.purchasesLeft !== leftBefore) break;
      snapshot = (await this.interactor.syncAfterPurchase(1, leftBefore)) ?? snapshot;
    }
    this.change({ isSyncingAfterPurchase: false, snapshot });
  }

  /** What is shown stays when it fails, which the interactor reports. */
  async #renew(): Promise<void> {
    // Goes around `load`, so it isn't dropped while one is running and sets no loading flag.
    const snapshot = await this.interactor.getSnapshot({ force: true }).catch(() => undefined);
    if (snapshot) this.change({ snapshot });
  }

  async #claimNotification(): Promise<void> {
    try {
      const pendingDailyReward = await this.interactor.claimNotification();
      // An answer that comes after closing changes no state and logs no opening.
      if (!pendingDailyReward || this.isClosed) return;
      this.logEvent(AnalyticsEventType.subscriptionRewardInfoOpen);
      this.change({ pendingDailyReward });
    } catch (error) {
      this.addError(error);
    }
  }
}
