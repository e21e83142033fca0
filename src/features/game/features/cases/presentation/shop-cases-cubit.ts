/*
 * Keeps the shop's catalogue of cases, the chosen case and item, and the state of an opening.
 * Loads pass through #load, which numbers them so that a late answer can't replace a newer one,
 * and #take, which carries the choice over to the new lists. Language, tutorial, gains and the
 * shop's address drive it from outside through the listeners set up in the constructor. An opening
 * goes to the repository, then emits its result as an event and reloads the catalogue.
 */
import type { Observable } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import { safeCall } from '#core/error/safe-call.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { isRefusal } from '#core/http/outcome.ts';
import type { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { redact } from '#core/log/redact.ts';
import { inTime, patience } from '#core/time/in-time.ts';
import { ShopAddressParams } from '#game/core/catalogue/shop-address-params.ts';
import type { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import {
  CasesLoadNonFatalException,
  CasesOpenNonFatalException,
  CasesSpecialGrantNonFatalException,
} from '#game/core/catalogue/shop-exceptions.ts';
import type { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import type { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { CaseTutorialInteractor } from '#game/features/ftue/domain/case-tutorial-interactor.ts';
import type { CaseFigures, CasesRepository } from '../data/cases-repository.ts';
import {
  caseChooseParams,
  caseOpenFailParams,
  caseOpenParams,
  casePurchaseParams,
} from '../domain/case-analytics.ts';
import {
  type CaseEntity,
  type CaseOpenResultEntity,
  type CasesCatalogEntity,
  centralIndexOf,
  openingCostOf,
  thumbnailOf,
} from '../domain/case-entities.ts';
import type { CasesNoveltyInteractor } from '../domain/cases-novelty-interactor.ts';
import { type ShopCasesState, selectedCaseOf } from './shop-cases-state.ts';

interface Needs {
  repository: CasesRepository;
  novelty: CasesNoveltyInteractor;
  client: ShopNewService;
  badges: ShopBadgesNotifier;
  initData: GameInitDataInteractor;
  navigation: GameNavigationInteractor;
  analytics: AnalyticsInteractor;
  images: ImageLoadInteractor;
  tutorial: CaseTutorialInteractor;
  wallet: PlayerBalanceInteractor;
  gains: Observable<void>;
}

type Cases = readonly CaseEntity[];

/**
 * Turns findIndex's -1 into undefined, so that callers can chain their fallbacks with ??.
 */
function indexIn(cases: Cases, isWanted: (it: CaseEntity) => boolean): number | undefined {
  const index = cases.findIndex(isWanted);
  return index < 0 ? undefined : index;
}

const dailyIndexIn = (cases: Cases) => indexIn(cases, (it) => it.caseType === 'daily');
/**
 * Clamps an index to a list: 5 in a list of three becomes 2. An empty or absent list gives 0, as
 * the outer max lifts -1.
 */
const within = (index: number, { length }: readonly unknown[] = []) =>
  Math.max(Math.min(index, length - 1), 0);

/**
 * What the player holds at one moment: the quantity of each case by its id, and the gems,
 * undefined while the balance is unknown.
 */
const figuresOf = (cases: Cases, gems: number | undefined): CaseFigures => ({
  counts: Object.fromEntries(cases.map(({ caseId, quantity }) => [caseId, quantity])),
  gems,
});

/** The catalogue of cases and what is chosen in it. Each opening that succeeded is an event. */
export class ShopCasesCubit extends EventsBloc<ShopCasesState, CaseOpenResultEntity> {
  protected override readonly logSource = 'shop';
  readonly opensPages = true;
  /** Loads are numbered: the last one started, the last that shows, and the last one taken. */
  readonly #loads = { started: 0, shown: 0, taken: 0 };

  constructor(private readonly needs: Needs) {
    super({
      status: 'initial',
      cases: [],
      selectedCaseIndex: 0,
      selectedItemIndex: 0,
      isOpeningCase: false,
      hasSeenCasesTutorial: needs.tutorial.isCasesStep.value,
    });
    this.listen(
      'gameInitDataCatalogParamsChangedStream',
      needs.initData.watchLanguageAndGender(),
      ({ gender, language }) => {
        // With no cases there is nothing in the old language to replace, and a later load reads
        // the current language and gender itself.
        if (this.state.cases.length === 0) return;
        this.logDebug(
          `ShopCasesCubit: catalog params changed language=${language}, gender=${gender}, reloading cases`,
        );
        void this.loadCases();
      },
    );
    this.listen(
      'ftueStepStream',
      needs.tutorial.isCasesStep,
      (isCasesStep) => isCasesStep && this.#followTutorial(),
    );
    this.loadAfter('gains', needs.gains, async () => {
      const { status } = this.state;
      // A silent load leaves the status alone, so it is of use only where a catalogue is shown or
      // on its way.
      if (status === 'success' || status === 'loading') await this.#load({ isSilent: true });
    });
    this.listen('shopAddressStream', needs.navigation.addressOf('shop'), () =>
      this.#followAddress(),
    );
  }

  async loadCases(): Promise<void> {
    await this.#load({ isSilent: false });
  }

  selectCase(index: number): void {
    const { cases } = this.state;
    const chosen = cases[index];
    // An index outside the list is ignored. The event is logged here and not in #select, so
    // choices made by the address or the tutorial don't count as the player's.
    if (!chosen) return;
    this.logDebug(`selectCase: ${index}`);
    this.needs.analytics.logEvent(AnalyticsEventType.caseChoose, caseChooseParams(chosen, cases));
    this.#select(index);
  }

  selectItem(index: number): void {
    if (selectedCaseOf(this.state)?.items[index]) this.change({ selectedItemIndex: index });
  }

  async markCaseSeen(caseId: string): Promise<void> {
    const isMarked = await this.needs.novelty.markSeen(caseId);
    // The cubit may have closed during the wait, so this is checked again before loading.
    if (isMarked && !this.isClosed) await this.#load({ isSilent: true });
  }

  /**
   * Before anything is spent on the way to an opening, such as coins for its gems. If the last one was
   * carried out without an answer, this only shows it.
   */
  async isLastOpeningSeen(): Promise<boolean> {
    this.change({ isOpeningCase: true, openProblem: undefined });
    // The check runs under isOpeningCase, as an opening does. On false the caller must not go on
    // to spend, and openProblem says 'unknown'.
    const isSeen = await this.needs.repository.isOpeningSettled(this.#look);
    this.change({ isOpeningCase: false, openProblem: isSeen ? undefined : 'unknown' });
    return isSeen;
  }

  async openCase(costVg: number, count: 1 | 10): Promise<void> {
    const { repository, initData, analytics, tutorial, client, badges, wallet } = this.needs;
    // Taken before the first wait: the catalogue may be reloaded meanwhile, and the analytics
    // below need the quantity from before the opening.
    const opened = selectedCaseOf(this.state);
    if (!opened) return;
    const { caseId } = opened;
    this.logInfo(
      `openCase: count=${count}, caseId=${caseId}, costVg=${costVg}, dustImmediately=false`,
    );
    this.change({ isOpeningCase: true, openProblem: undefined });
    const outcome = await repository.openCase(caseId, {
      count,
      costVg,
      gender: initData.data.gender,
      ...this.#look,
    });
    if (outcome.kind !== 'done') {
      wallet.reloadWithClient();
      // After a refusal this waits for a fresh catalogue, and isOpeningCase stays true until the
      // price has been compared.
      const isPriceNew = await this.#hasPriceChanged(caseId, count, costVg, outcome.error);
      if (isPriceNew) repository.settleOpening();
      // A new price is no problem to report, as the reloaded state already shows it. The failure
      // is still logged and sent to analytics.
      this.change({ isOpeningCase: false, openProblem: isPriceNew ? undefined : outcome.kind });
      const reason = redact(String(outcome.error));
      analytics.logEvent(AnalyticsEventType.caseOpenFail, caseOpenFailParams(opened, reason));
      // Where nobody has answered, the rewards may lie in the storage.
      if (outcome.kind === 'unknown') badges.refresh('storage');
      return this.logHandle(new CasesOpenNonFatalException(outcome.error), 'openCase failed');
    }
    wallet.reload();
    const result = outcome.answer;
    // It is paid for: whatever fails from here on, the player sees the rewards.
    this.#tell('the tutorial', () => tutorial.reportStepDone('caseOpenConfirm'));
    this.change({ isOpeningCase: false });
    this.#tell('the client', () => client.openCases(count));
    // Only a case that the player did not hold and paid for counts as acquired: quantity 0 at a
    // cost of 50 logs caseGet and then caseOpen, while quantity 2 logs caseOpen alone.
    if (opened.quantity < 1 && costVg > 0) {
      analytics.logEvent(AnalyticsEventType.caseGet, casePurchaseParams(opened, count, costVg));
    }
    analytics.logEvent(AnalyticsEventType.caseOpen, caseOpenParams(opened, count, result));
    this.addEvent(result);
    badges.refresh('storage');
    // Not awaited, so the opening is over for the caller while the new quantities are still
    // loading.
    void this.loadCases();
  }

  /** Whether it was granted. */
  async grantSpecialCase(caseId: string, quantity: number): Promise<boolean> {
    this.logInfo(`grantSpecialCase: caseId=${caseId}, quantity=${quantity}`);
    const outcome = await this.needs.repository.grantSpecialCase(caseId, quantity);
    if (outcome.kind !== 'done') {
      const exception = new CasesSpecialGrantNonFatalException(outcome.error);
      this.logHandle(exception, 'grantSpecialCase failed');
      // Silent, so the cases on screen stay while the quantities are brought up to date.
      void this.#load({ isSilent: true });
      return false;
    }
    // Read before the reload below replaces them. The spend is derived from the dust required per
    // case: 2 cases at 500 make 1000, and without known progress it is 0.
    const { cases, specialCaseProgress } = this.state;
    const granted = cases.find((it) => it.caseId === caseId);
    this.needs.analytics.logEvent(AnalyticsEventType.caseGet, {
      kind: 'special_grant',
      case_id: caseId,
      ...(granted && { case_name: granted.title }),
      case_type: 'special',
      amount: quantity,
      distortion_spend: quantity * (specialCaseProgress?.requiredDust ?? 0),
    });
    void this.loadCases();
    return true;
  }

  onOpenCaseDeclined(): void {
    this.#tell('the tutorial', () => this.needs.tutorial.reportStepDone('caseOpenConfirm', false));
  }

  onRewardFlowClosed(): void {
    this.#tell('the tutorial', () => this.needs.tutorial.reportRewardResolved());
  }

  onRewardSprayed(): void {
    this.#tell('the tutorial', () => this.needs.tutorial.noteRewardSprayed());
  }

  /**
   * hasSeenCasesTutorial starts as the tutorial step's value and is later only set to true, so
   * help stays closed for this cubit's lifetime once the step has been shown.
   */
  shouldAutoShowHelp(isHelpRead: boolean): boolean {
    return !isHelpRead && !this.state.hasSeenCasesTutorial;
  }

  /**
   * Built anew on each read, so the figures are those from just before the request. The repository
   * also gets a way to load later ones.
   */
  get #look() {
    const figures = figuresOf(this.state.cases, this.needs.wallet.balances?.vg);
    return { figures, load: () => this.#loadFigures() };
  }

  /**
   * Who has confirmed a price that holds no longer only needs to see the new one. Without a clear no
   * the case may have been opened, which changes what the next one costs.
   */
  async #hasPriceChanged(id: string, count: 1 | 10, costVg: number, error: unknown) {
    if (!isRefusal(error, true)) return false;
    const loading = this.#load({ isSilent: true });
    // A load that fails or takes too long yields undefined, which counts as an unchanged price.
    // Giving up the wait doesn't cancel the load, which can still update the state.
    const catalog = await inTime(loading, patience, 'The cases have not come').catch(() => {});
    const now = catalog?.cases.find(({ caseId }) => caseId === id);
    // A case gone from the catalogue has no new price to show, so the refusal stands.
    return !!now && openingCostOf(now, count) !== costVg;
  }

  async #loadFigures(): Promise<CaseFigures> {
    const [catalog, { vg }] = await Promise.all([
      this.#load({ isSilent: true }),
      this.needs.wallet.refresh(),
    ]);
    // Without this a failed load would have no counts to compare, so the caller gets an error in
    // place of figures.
    if (!catalog) throw new Error('The cases were not loaded');
    return figuresOf(catalog.cases, vg);
  }

  /**
   * Returns the catalogue even where a newer one is already in the state, and undefined where
   * loading failed. A silent load changes no status and reports its failure only to the log.
   */
  async #load({ isSilent }: { isSilent: boolean }): Promise<CasesCatalogEntity | undefined> {
    const { repository, initData, novelty } = this.needs;
    const loads = this.#loads;
    const number = ++loads.started;
    if (!isSilent) {
      // Only the last visible load may end the 'loading' status without a catalogue of its own to
      // take.
      loads.shown = number;
      this.change({ status: 'loading' });
    }
    const catalog = await safeCall(
      () => repository.loadCases(initData.data.gender, initData.data.language),
      (error) => void this.logHandle(new CasesLoadNonFatalException(error), 'loadCases failed'),
    );
    // Say visible load 1 starts, then silent load 2, and 2 answers first: taken is 2 and the
    // status is still 'loading'. When 1 answers, 1 < 2 keeps its older catalogue out, but as it
    // equals shown it sets 'success'. Without that the loading would never end.
    const isOvertaken = number < loads.taken;
    if (!catalog || isOvertaken) {
      if (number === loads.shown) this.change({ status: isOvertaken ? 'success' : 'error' });
      return catalog || undefined;
    }
    loads.taken = number;
    this.#take(catalog, isSilent);
    // Not awaited, as the catalogue is usable without its pictures. A failed prefetch costs only a
    // warning.
    this.#prefetch(catalog.cases).catch((error: unknown) =>
      this.logWarning(`ShopCasesCubit: case image prefetch failed: ${error}`),
    );
    if (!isSilent) void novelty.refresh();
    this.logInfo(`loadCases: loaded ${catalog.cases.length} cases`);
    return catalog;
  }

  #take(catalog: CasesCatalogEntity, isSilent: boolean): void {
    const { cases } = catalog;
    const { state } = this;
    const selected = selectedCaseOf(state);
    // The case is found again by its id, since its position may have changed. If it is gone, the
    // nearest valid position is taken: index 4 in a list that now has four cases becomes 3. With
    // nothing selected yet, #firstChoice decides.
    const selectedCaseIndex = selected
      ? (indexIn(cases, (it) => it.caseId === selected.caseId) ??
        within(state.selectedCaseIndex, cases))
      : this.#firstChoice(cases);
    const items = cases[selectedCaseIndex]?.items;
    // Lists and indices change in one step, so that no listener sees an index from the old list
    // with the new one. A silent load keeps the chosen item if its index still fits; a visible one
    // returns to the central item.
    this.change({
      ...catalog,
      status: isSilent ? state.status : 'success',
      selectedCaseIndex,
      selectedItemIndex: isSilent ? within(state.selectedItemIndex, items) : centralIndexOf(items),
    });
  }

  /**
   * During the tutorial's step the daily case comes first and the address isn't consulted;
   * otherwise the addressed case does. Next in line is a special case that the player holds, then
   * the first in the list.
   */
  #firstChoice(cases: Cases): number {
    const { isCasesStep } = this.needs.tutorial;
    return (
      (isCasesStep.value ? dailyIndexIn(cases) : this.#addressedIndexIn(cases)) ??
      indexIn(cases, (it) => it.caseType === 'special' && it.quantity >= 1) ??
      0
    );
  }

  #addressedIndexIn(cases: Cases): number | undefined {
    const address = this.needs.navigation.stack.addressOf('shop');
    const code = address && ShopAddressParams.from(address).case;
    if (code === undefined) return undefined;
    // A code that no case bears is worth a warning, while an address without a code is the usual
    // state and gives undefined silently.
    const index = indexIn(cases, (it) => it.code === code);
    if (index === undefined) {
      this.logWarning(`ShopCasesCubit: case "${code}" from the shop address is not in the catalog`);
    }
    return index;
  }

  #followAddress(): void {
    const { cases, selectedCaseIndex } = this.state;
    // An address that comes before the catalogue isn't lost: #firstChoice reads it when the first
    // cases arrive.
    const index = cases.length > 0 ? this.#addressedIndexIn(cases) : undefined;
    // Selecting the same case again would throw the player's chosen item back to the central one.
    if (index === undefined || index === selectedCaseIndex) return;
    this.logDebug(`ShopCasesCubit: selecting case at ${index} from the shop address`);
    this.#select(index);
  }

  #followTutorial(): void {
    // Set even if the daily case is missing or already selected, as it records that the step was
    // shown.
    this.change({ hasSeenCasesTutorial: true });
    const index = dailyIndexIn(this.state.cases);
    if (index === undefined || index === this.state.selectedCaseIndex) return;
    this.logDebug(
      `ShopCasesCubit: cases tutorial step shown, selecting the daily case at ${index}`,
    );
    this.#select(index);
  }

  #select(selectedCaseIndex: number): void {
    // An item index means nothing in another case, so each change of case starts at its central
    // item.
    const selectedItemIndex = centralIndexOf(this.state.cases[selectedCaseIndex]?.items);
    this.change({ selectedCaseIndex, selectedItemIndex });
  }

  /** The list's small pictures first, then the large one that each case opens on. */
  async #prefetch(cases: Cases): Promise<void> {
    const wave = async (urls: (string | undefined)[], side: number) => {
      // The set drops missing addresses and loads a picture shared by several cases once.
      const wanted = new Set(urls.filter(Boolean));
      if (wanted.size > 0 && !this.isClosed) {
        await this.needs.images.prefetchForCanvasBox(wanted, side);
      }
    };
    const central = cases.map(({ items }) => items[centralIndexOf(items)]);
    // The waves run one after the other, and each checks first whether the cubit has closed, so
    // leaving between them spares the large pictures.
    await wave(cases.map(thumbnailOf), 168);
    await wave(
      central.map((item) => (item?.image ?? item?.icon)?.url),
      1984,
    );
  }

  /**
   * Runs a side notice without waiting. A failure goes to the log and can't interrupt an opening
   * that has already been paid for.
   */
  #tell(whom: string, notice: () => unknown): void {
    void safeCall(notice, (error) => this.logHandle(error, `Failed to notify ${whom}`));
  }
}
