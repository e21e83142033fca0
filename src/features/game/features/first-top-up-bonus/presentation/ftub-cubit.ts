/*
 * Holds the state of the bonus during a game, loads it and carries out the claim. Loads start on
 * creation, on a change of language, after a purchase, when the shop opens, after gains and as
 * part of a claim. They all end in #loadStatus, which numbers them through #loads so that an older
 * answer cannot overwrite a newer one or a finished claim. The widgets read the state and the two
 * helpers ftubInShop and canClaim, and log their events through the cubit.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsFtubScreen } from '#core/analytics/analytics-parameters.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import type { FtubAccessoryEntity, FtubBonusEntity } from '../domain/ftub-bonus.ts';
import type { FtubInteractor } from '../domain/ftub-interactor.ts';

export interface FtubState extends Readonly<FtubBonusEntity> {
  readonly requestState: RequestState;
  readonly selectedAccessoryId?: string;
  readonly isClaiming: boolean;
  readonly isRefreshing: boolean;
  readonly isRefreshingAfterPurchase: boolean;
}

/** What the shop's row and its waiting cover need to know. */
export const ftubInShop = (state: FtubState) => ({
  isOfferVisible: state.requestState === 'success' && state.status !== 'claimed',
  isLoading: state.requestState === 'loading' || state.isRefreshing,
  isAfterPurchase: state.isRefreshingAfterPurchase,
});

export const canClaim = ({ status, selectedAccessoryId, isClaiming }: FtubState) =>
  status === 'available' && selectedAccessoryId !== undefined && !isClaiming;

/**
 * Spread wherever a refresh ends, so that both flags go down together.
 */
const settled = { isRefreshing: false, isRefreshingAfterPurchase: false };

/** The dashboards know the keys in this spelling. */
const accessoryParams = (accessory: FtubAccessoryEntity) => ({
  accesory_type: accessory.attachmentPoint,
  model_accesory: accessory.clientObjectId,
  rarity: accessory.rarity,
});

/** The first top-up bonus for the length of a game. */
export class FtubCubit extends BaseBloc<FtubState> {
  protected override readonly logSource = 'ftub';
  /** Only the latest load counts, and none that began before a claim. */
  #loads = 0;
  /**
   * Kept so that the reload after gains can wait for a request already under way.
   */
  #lastRequest: Promise<unknown> | undefined;
  #claimed: FtubAccessoryEntity | undefined;
  /**
   * The status load that a claim has started, if any; claim() waits for it before it judges the
   * result.
   */
  #statusAfterClaim: Promise<unknown> | undefined;

  constructor(
    private readonly interactor: FtubInteractor,
    private readonly analytics: AnalyticsInteractor,
    initData: GameInitDataInteractor,
    purchases: PurchaseInteractor,
    private readonly gains: GainsInteractor,
  ) {
    super({
      requestState: 'initial',
      status: 'locked',
      rewards: [],
      badges: { availability: undefined, novelty: false },
      isClaiming: false,
      ...settled,
    });
    this.listen('gameInitDataLanguageChangedStream', initData.languageChangedStream, (language) => {
      this.logDebug(`FtubCubit: language changed to ${language}, reloading bonus`);
      void this.load();
    });
    this.listen(
      'purchaseSuccessStream',
      purchases.purchaseSuccessStream,
      ({ productId, flowId }) => {
        // A purchase matters while the bonus is locked, and a load already under way makes another
        // needless.
        if (!this.#mayHaveUnlocked) return;
        this.logDebug(
          `FtubCubit: purchase success received, reloading bonus: storeItemId=${productId}, flowId=${flowId}`,
        );
        // Silent keeps requestState at 'success', so the card stays visible during the reload.
        void this.load({ silent: true, afterPurchase: true });
      },
    );
    void this.load();
  }

  /** What the last claim that was sent has asked for: the player's own, once the status tells so. */
  get claimed(): FtubAccessoryEntity | undefined {
    return this.#claimed;
  }

  /**
   * Never rejects: errors end in addError, which is why callers may drop the promise. A silent
   * load raises the refresh flags; a loud one sets requestState to 'loading'.
   */
  async load({ silent = false, afterPurchase = false } = {}): Promise<void> {
    // The number #loadStatus is about to take: with #loads at 2, both this and the load inside get
    // 3.
    const load = this.#loads + 1;
    this.change(
      silent
        ? { isRefreshing: true, isRefreshingAfterPurchase: afterPurchase }
        : { requestState: 'loading' },
    );
    try {
      await this.#loadStatus();
    } catch (error) {
      // An outdated load must not touch the state that now belongs to a newer load or a claim. A
      // silent failure lowers the flags but keeps requestState, so a card already shown stays.
      if (load === this.#loads) {
        this.change({ ...settled, ...(!silent && { requestState: 'error' }) });
      }
      this.addError(error);
    }
  }

  async refreshOnShopOpened(): Promise<void> {
    // Nothing shows it before.
    this.loadAfter('gains', this.gains.stream, async () => {
      // What is under way was asked for before, and may be covered until it ends.
      await this.#lastRequest?.catch(() => {});
      // Checked after the wait, since the awaited request may have unlocked the bonus. Calling
      // #loadStatus directly raises no loading flag, so this reload stays unnoticed in the shop.
      if (this.#isLocked) await this.#loadStatus().catch((error) => this.addError(error));
    });
    if (!this.#mayHaveUnlocked) return;
    this.logDebug('FtubCubit: shop opened, reloading bonus');
    await this.load({ silent: true });
  }

  /** The card's button: the popup opens without a choice, and the offer is no news any more. */
  async onPopupOpened(): Promise<void> {
    this.#log(
      this.#isLocked
        ? AnalyticsEventType.ftubPressButtonTopUpNow
        : AnalyticsEventType.ftubPressButtonChooseAccesory,
    );
    // Cleared before the screen is logged and before the first wait, so the caller can open the
    // popup right after the call.
    this.change({ selectedAccessoryId: undefined });
    this.#log(AnalyticsEventType.ftubOpenScreenFirstBonus, { screen: this.#choice.screen });
    if (await this.interactor.markSeen()) {
      this.change({ badges: { ...this.state.badges, novelty: false } });
    }
  }

  pressAccessory(accessory: FtubAccessoryEntity): void {
    this.#log(AnalyticsEventType.ftubPressButtonAccessory, {
      ...accessoryParams(accessory),
      ...this.#choice,
    });
    // Taps on a locked or claimed bonus are logged above but select nothing.
    if (this.state.status !== 'available') return;
    this.change({ selectedAccessoryId: accessory.gameObjectId });
  }

  /** Gives what went wrong. The status tells of a success, also to a popup that was opened since. */
  async claim(): Promise<'refused' | 'unknown' | undefined> {
    // Held for the whole claim, because the player can still press another accessory while it is
    // under way.
    const accessory = this.#selected;
    if (!accessory || !canClaim(this.state)) return undefined;
    this.change({ isClaiming: true });
    const outcome = await this.interactor.claim({
      figures: this.state.status,
      // The promise is stored as well as returned, so the wait below can follow a load that the
      // attempt itself may not have waited for.
      load: () => (this.#statusAfterClaim = this.#loadStatus()),
      // Set at the moment of sending. If a later call with another choice learns from the status
      // that the first claim was made, claimed still names the accessory that was sent.
      idToSend: () => {
        this.#claimed = accessory;
        return accessory.gameObjectId;
      },
    });
    if (outcome.kind === 'done') {
      // Outdates any load still in flight, whose 'available' would bring the bonus back. That load
      // can then no longer end its own loading state, so the next line does it.
      this.#loads++;
      this.change({ requestState: 'success', status: 'claimed', ...settled });
    } else {
      this.addError(outcome.error);
      // Its answer may say 'claimed' and turn the failure into a success. Its error is ignored
      // here, as the outcome's error is already reported.
      await this.#statusAfterClaim?.catch(() => {});
    }
    // Comes after the status is set, so canClaim does not turn true for a moment after a success.
    this.change({ isClaiming: false });
    // Also when only the bonus itself tells so.
    if (this.state.status === 'claimed') return undefined;
    return outcome.kind === 'refused' ? 'refused' : 'unknown';
  }

  logPopupCtaPressed(): void {
    const selected = this.#selected;
    if (this.#isLocked) this.#log(AnalyticsEventType.ftubPressButtonReceiveVc);
    else {
      const parameters = selected && accessoryParams(selected);
      this.#log(AnalyticsEventType.ftubPressButtonReceiveAccesory, parameters);
    }
  }

  logRewardScreenShown(accessory: FtubAccessoryEntity): void {
    this.#log(AnalyticsEventType.ftubRewardScreen, accessoryParams(accessory));
  }

  logClaimCancelled(): void {
    this.#log(AnalyticsEventType.ftubCloseWindowReward, this.#choice);
  }

  /**
   * Returns the status even when the answer is too old for the state, since a claim needs it
   * either way. Errors go to the caller.
   */
  async #loadStatus(): Promise<FtubBonusEntity['status']> {
    const load = ++this.#loads;
    const request = this.interactor.getBonus();
    this.#lastRequest = request;
    const bonus = await request;
    // The bonus replaces status, rewards and badges; the player's choice is not part of it and
    // stays.
    if (load === this.#loads) this.change({ requestState: 'success', ...bonus, ...settled });
    return bonus.status;
  }

  get #isLocked(): boolean {
    return this.state.status === 'locked';
  }

  /**
   * True also after a failed load, as the status is still 'locked' then, so opening the shop tries
   * again.
   */
  get #mayHaveUnlocked(): boolean {
    return this.#isLocked && !ftubInShop(this.state).isLoading;
  }

  /**
   * Undefined without a choice, or when a reload no longer lists the chosen id.
   */
  get #selected(): FtubAccessoryEntity | undefined {
    return this.state.rewards.find((it) => it.gameObjectId === this.state.selectedAccessoryId);
  }

  get #choice() {
    return {
      screen: AnalyticsFtubScreen[this.#isLocked ? 'choiceLocked' : 'availableChoice'],
      accessory_selected: this.state.selectedAccessoryId !== undefined,
    };
  }

  #log(type: AnalyticsEventType, parameters?: Record<string, string | number | boolean>): void {
    this.analytics.logEvent(type, { source: 'ScreenFtub', ...parameters });
  }
}
