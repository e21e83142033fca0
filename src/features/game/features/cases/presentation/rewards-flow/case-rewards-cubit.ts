/*
 * Leads a case opening from the transition to the summary and there turns selected rewards into
 * dust. `init` has to come first, as it puts in the result that the other methods work on; after
 * that the phase moves on step by step, and a step called in another phase than its own is mostly
 * ignored. Spraying takes two calls: `spraySelected` asks the storage and marks what is gone, and
 * `finishSalvage` takes it out of the result. Selection and marks are positions in the reward
 * list, so both are emptied when that list shrinks.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { type Outcome, outcomeOf } from '#core/http/outcome.ts';
import { inTime, patience } from '#core/time/in-time.ts';
import { StorageDustItemNonFatalException } from '#game/core/catalogue/shop-exceptions.ts';
import type { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import type { CaseOpenResultEntity, CaseOpenRewardEntity } from '../../domain/case-entities.ts';
import { CaseSound } from '../../domain/case-sound.ts';
import {
  allSprayableSelected,
  type CaseRewardsState,
  dustOf,
  hasSprayableRewards,
  rewardsToSpray,
  type SprayedReward,
  sprayableIndices,
  totalDustOf,
} from './case-rewards-state.ts';

const itemParams = ({ title, code, quantity }: CaseOpenRewardEntity) => ({
  item_name: title,
  item_id: code,
  amount: quantity,
});

/**
 * The whole list goes into one text field, for example `[{"name":"Tin","count":3}]`.
 */
const itemsContent = ({ rewards }: CaseOpenResultEntity) => ({
  items_content: JSON.stringify(
    rewards.map(({ title, quantity }) => ({ name: title, count: quantity })),
  ),
});

/** The show of one opening. It grants nothing: the rewards lie in the storage already. */
export class CaseRewardsCubit extends BaseBloc<CaseRewardsState> {
  protected override readonly logSource = 'shop';
  /** The balance, as far as this screen knows it. */
  #dust: number | undefined;
  /** What went out last. */
  #sent: { rewards: readonly SprayedReward[]; dustBefore: number } | undefined;

  constructor(
    private readonly storage: Pick<StorageInteractor, 'dustItems' | 'settleDusting'>,
    private readonly wallet: Pick<PlayerBalanceInteractor, 'balances' | 'refresh'>,
    private readonly analytics: Pick<AnalyticsInteractor, 'logEvent'>,
    private readonly sounds: Pick<SoundInteractor, 'play'>,
  ) {
    super({
      result: { operationId: '', rewards: [] },
      phase: 'revealing',
      revealIndex: 0,
      selectedForSpray: new Set(),
      salvagingIndices: new Set(),
      isProcessing: false,
    });
    this.#dust = wallet.balances?.dust;
  }

  init(result: CaseOpenResultEntity, caseImageUrl?: string | null): void {
    const { rewards } = result;
    if (rewards.length > 1) {
      this.analytics.logEvent(AnalyticsEventType.screenX10Open, itemsContent(result));
    }
    this.logDebug(`init: ${rewards.length} rewards`);
    // A lone reward that can become dust is selected from the start, giving {0}; with several, or
    // one that cannot, the set is empty.
    const selectedForSpray = new Set(rewards.length === 1 && rewards[0]?.canDust ? [0] : []);
    this.change({ result, caseImageUrl, selectedForSpray, phase: 'transitionIn' });
    for (const reward of rewards) {
      this.analytics.logEvent(AnalyticsEventType.itemGetFromCase, {
        ...itemParams(reward),
        sprayability: reward.canDust,
      });
    }
  }

  transitionInComplete(): void {
    // A late or repeated call must not lead back to the opening once the flow has moved on.
    if (this.state.phase !== 'transitionIn') return;
    this.logDebug('transitionInComplete -> opening');
    this.change({ phase: 'opening' });
  }

  openingComplete(): void {
    if (this.state.phase !== 'opening') return;
    // One reward has nothing to step through and goes straight to the summary; ten are revealed
    // first.
    const phase = this.state.result.rewards.length > 1 ? 'revealing' : 'summary';
    this.logDebug(`openingComplete -> ${phase}`);
    this.change({ phase });
  }

  advanceReveal(): void {
    const { phase, revealIndex, result } = this.state;
    if (phase !== 'revealing') return;
    // With three rewards the index goes 0, 1, 2. The call at 2 finds 3 < 3 false and ends the
    // reveal, so the index never leaves the list.
    if (revealIndex + 1 < result.rewards.length) {
      this.change({ revealIndex: revealIndex + 1 });
    } else {
      this.logDebug('advanceReveal: last item, switching to summary');
      this.change({ phase: 'summary' });
    }
  }

  skipReveal(): void {
    this.logDebug('skipReveal');
    this.change({ phase: 'summary' });
  }

  toggleSpraySelection(index: number): void {
    // Turns away an index outside the list too, as there is no reward at it.
    if (!this.state.result.rewards[index]?.canDust) return;
    const selected = new Set(this.state.selectedForSpray);
    // `delete` tells whether the index was in the set: with {0, 2}, toggling 2 gives {0}, and
    // toggling 1 gives {0, 2, 1}.
    if (!selected.delete(index)) selected.add(index);
    this.#select(selected);
  }

  toggleSelectAll(): void {
    if (!hasSprayableRewards(this.state)) return;
    // A partial selection is filled up before it can be cleared: with 0, 2 and 3 sprayable and
    // only 2 selected, this selects all three, and the next call none.
    this.#select(new Set(allSprayableSelected(this.state) ? [] : sprayableIndices(this.state)));
  }

  /** Gives the dust that was won, nothing without a selection. `finishSalvage` clears the screen. */
  async spraySelected(): Promise<Outcome<number> | undefined> {
    const selected = rewardsToSpray(this.state);
    // `isProcessing` holds off a second request while the first is still waiting.
    if (selected.length === 0 || this.state.isProcessing) return undefined;
    const dust = totalDustOf(selected);
    this.logInfo(`spraySelected: ${selected.length} items, dust=${dust}`);
    this.analytics.logEvent(AnalyticsEventType.caseInteraction, {
      button_name: 'disenchant',
      amount: selected.length,
      value: dust,
    });
    // Has to be set before the first `await`, or a second call could pass the check above.
    this.change({ isProcessing: true });
    this.play('itemDusting');
    const outcome = await this.#spray(selected);
    if (outcome.kind !== 'done') {
      this.logHandle(new StorageDustItemNonFatalException(outcome.error), 'spraySelected failed');
      // The selection stays as it was, so the player can try again.
      this.change({ isProcessing: false });
      return outcome;
    }
    // Count on this list and not on `selected`: when a balance settles the matter, `#spray` names
    // the rewards noted in `#sent`.
    const gone = outcome.answer;
    this.play('dustReceived');
    for (const { reward } of gone) {
      this.analytics.logEvent(AnalyticsEventType.itemDelete, {
        ...itemParams(reward),
        distortion_get: dustOf(reward),
        source: 'case',
      });
    }
    // The rewards stay in the list until `finishSalvage`, so these positions still fit it.
    this.change({ salvagingIndices: new Set(gone.map(({ index }) => index)), isProcessing: false });
    return { kind: 'done', answer: totalDustOf(gone) };
  }

  finishSalvage(): void {
    const { salvagingIndices, result } = this.state;
    if (salvagingIndices.size === 0) return;
    // Of four rewards with 1 and 3 marked, the old 0 and 2 remain and become 0 and 1. Old
    // positions mean nothing after that, hence the empty sets below.
    const rewards = result.rewards.filter((_, index) => !salvagingIndices.has(index));
    this.change({
      result: { ...result, rewards },
      selectedForSpray: new Set(),
      salvagingIndices: new Set(),
    });
    this.logInfo(`removeSprayedRewards: ${salvagingIndices.size} removed, ${rewards.length} left`);
  }

  /**
   * Reports and plays a sound but changes no state; leaving the screen is up to the caller.
   */
  claimRewards(): void {
    this.logInfo('claimRewards: closing screen, rewards already in storage');
    this.analytics.logEvent(AnalyticsEventType.caseInteraction, {
      button_name: 'claim',
      ...itemsContent(this.state.result),
    });
    this.play('itemToStorage');
  }

  startClosing(): void {
    if (this.state.phase === 'closing') return;
    this.logDebug('startClosing -> closing');
    this.change({ phase: 'closing' });
  }

  playRewardReveal(index: number): void {
    const reward = this.state.result.rewards[index];
    if (reward) this.play(reward.rarity === 'legendary' ? 'legendaryReveal' : 'itemReveal');
  }

  play(sound: keyof typeof CaseSound): void {
    // A sound that fails ends as a warning, so callers need not wait for it or catch anything.
    this.sounds
      .play(CaseSound[sound])
      .catch((error: unknown) => this.logWarning(`${sound} could not be played`, error));
  }

  /** Gives the rewards that are dust now. */
  async #spray(selected: readonly SprayedReward[]): Promise<Outcome<readonly SprayedReward[]>> {
    // Keeps the fresh figure in `#dust` as well, so the next attempt starts from it.
    const load = async () => (this.#dust = (await this.wallet.refresh()).dust);
    const outcome = await this.storage.dustItems(
      () => {
        // Noted when the storage asks for the ids, because an outcome without an answer can later
        // be checked only against these rewards and this balance.
        this.#sent = { rewards: selected, dustBefore: this.#dust ?? 0 };
        return selected.map(({ id }) => id);
      },
      { figures: this.#dust, load },
    );
    if (outcome.kind === 'done') {
      this.#dust = outcome.answer.dustBalance;
      return { kind: 'done', answer: selected };
    }
    // A refusal is an answer, so there is nothing left to find out; without `#sent` there is
    // nothing to compare a balance with.
    if (outcome.kind === 'refused' || !this.#sent) return outcome;
    // Nobody has answered, but dust that has come tells as much.
    const { rewards, dustBefore } = this.#sent;
    const balance = await outcomeOf(inTime(load(), patience, 'The balance has not come'));
    // With 500 before and rewards worth 120, a balance of 620 counts as sprayed and 600 does not.
    // A balance that fails or comes too late proves nothing, and the first outcome stands.
    const isDust = balance.kind === 'done' && balance.answer >= dustBefore + totalDustOf(rewards);
    if (!isDust) return outcome;
    this.#sent = undefined;
    this.storage.settleDusting();
    return { kind: 'done', answer: rewards };
  }

  /**
   * Both toggles end here and so make a sound; `init` and `finishSalvage` set the selection
   * silently.
   */
  #select(selectedForSpray: ReadonlySet<number>): void {
    this.change({ selectedForSpray });
    this.play('itemSelect');
  }
}
