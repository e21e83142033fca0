/*
 * Holds the catalogue together with the player's place in it, and lets buttons, links, the client
 * and the clock move or renew them. A load runs through #reload, #fetch and #show, and a new one
 * aborts the one before, so an overtaken load does not write its catalogue. Selections are built
 * as new states by helpers and go out through safeEmit, which also tells the analytics when the
 * place has changed. A link that comes too early waits until #show. Each shown catalogue plans the
 * next renewal from the ends of its sales.
 */
import {
  type BehaviorSubject,
  distinctUntilChanged,
  filter,
  fromEvent,
  merge,
  type Observable,
  timer,
} from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { freshAnswer } from '#core/http/request-extras.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import { longestDelay } from '#core/time/longest-delay.ts';
import {
  allProductsOf,
  categoryTypeOf,
  computedHasNewBadge,
  knownCategories,
  type SubcategoryType,
} from '#game/core/catalogue/category.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import type { ShopEntity, ShopSection } from '#game/core/catalogue/shop.ts';
import { ShopAddressParams } from '#game/core/catalogue/shop-address-params.ts';
import type { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import {
  ShopAccountInfoLoadNonFatalException,
  ShopLoadNonFatalException,
  ShopTestDriveNonFatalException,
  ShopUnavailableException,
} from '#game/core/catalogue/shop-exceptions.ts';
import type { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { ScreenAddress } from '#game/core/navigation/screen-address.ts';
import type { ShopNewRepository } from '../../data/shop-new-repository.ts';
import { withBadgesSettled, withoutNewbieOffers } from '../../domain/shop-novelty.ts';
import {
  categoryOfType,
  currencySelection,
  defaultSelection,
  resolveSelection,
  type ShopNavigationSelectionEntity,
  ShopSelectionCode,
  transportSelection,
} from '../../domain/shop-selection.ts';
import { loadedOf, type ShopLoaded, type ShopState } from './shop-state.ts';

/** The back end's clock may be a little behind the phone's. */
const clockTolerance = 2000;
/** Or by more, but not for ever: some catalogues keep what is no longer sold. */
const longestClockError = 5 * 60_000;
/**
 * The wait after a failed load that nobody asked for.
 */
const retryPause = 30_000;

/**
 * These names are also keys of the loaded state, into which #balances is spread.
 */
type Balance = 'softBalance' | 'velnoCoins' | 'vipSeconds';

export interface ShopCubitNeeds {
  repository: Pick<ShopNewRepository, 'loadShop' | 'loadAccountInfo' | 'markItemsSeen'>;
  client: ShopNewService;
  badges: ShopBadgesNotifier;
  initData: GameInitDataInteractor;
  navigation: GameNavigationInteractor;
  analytics: AnalyticsInteractor;
  platform: string;
  /** Also tells when the player sees the application again. */
  lifecycle: Observable<unknown>;
  refreshRequests: Observable<void>;
  purchases: Observable<{ productId: string; flowId?: string }>;
  balances: Record<Balance, Observable<number>>;
  /** The first top-up bonus is news to the player. */
  hasNewOffer: Pick<BehaviorSubject<boolean>, 'value' | 'pipe'>;
  /**
   * Brings no figures itself: they arrive over the streams in balances.
   */
  requestBalances(): Promise<void>;
  requestVipTime(): Promise<void>;
  country(): Promise<string | null | undefined>;
  areNewbieOffersStoreOnly(): boolean;
  prefetch(shop: ShopEntity, categoryCode: string, isWanted: () => boolean): Promise<void>;
}

/**
 * Spread over a state to drop what a link pointed at. A new hint has to be set after it, or it
 * would be wiped out.
 */
const noHints = { selectedTransportGameObjectId: undefined, selectedProductCode: undefined };

function withSelection(state: ShopLoaded, navigation: ShopNavigationSelectionEntity): ShopLoaded {
  const { categoryCode, subCategoryCode } = navigation;
  // A copy, so that earlier states keep their own memory. A place without a subcategory leaves no
  // entry.
  const memory = new Map(state.lastSelectedSubCategoryByCategory);
  if (categoryCode && subCategoryCode) memory.set(categoryCode, subCategoryCode);
  return { ...state, navigation, lastSelectedSubCategoryByCategory: memory };
}

/** Without a subcategory, the one that was chosen last in that category. */
function withCategory(state: ShopLoaded, category: string, sub?: string): ShopLoaded {
  const resolve = (subCode?: string) =>
    resolveSelection(state.shop, state.accountInfo?.spendingTier, category, subCode);
  // Resolved once without a subcategory to learn which category will really be used: an unknown
  // one falls back to the first, and the memory is kept under the code of that one.
  const remembered = state.lastSelectedSubCategoryByCategory.get(resolve().categoryCode);
  return { ...withSelection(state, resolve(sub || remembered)), ...noHints };
}

/** The catalogue and the player's place in it, for the length of a game. Its events ask for a section. */
export class ShopCubit extends EventsBloc<ShopState, ShopSection> {
  protected override readonly logSource = 'shop';
  readonly #requests = new StreamRequestManager<string, boolean>();
  /**
   * The latest load, aborted when another begins or the cubit closes.
   */
  #load: AbortController | undefined;
  /** What was last taken from the shop's address: each value is applied once. */
  #address: { section?: ShopSection; code?: string; vehicle?: number } = {};
  /** A place that was asked for while there was no catalogue. */
  #pendingCode: string | undefined;
  #resetsOnClose = false;
  /**
   * Undefined while the shop is closed, so a removal without an opening is not logged.
   */
  #openedAt: number | undefined;
  /** When the first sale in the catalogue is over. */
  #pricesEndAt = Infinity;
  /** When to ask for the prices anew: then, or sooner after a sale that should be over. */
  #renewAt = Infinity;
  /**
   * The place last told to the analytics. It outlives a load, so a refresh that ends at the same
   * place is not counted again.
   */
  #reported: ShopNavigationSelectionEntity | undefined;
  /** As the client told them last. After a load it tells them again, but not at once. */
  #balances: Record<Balance, number> = { softBalance: 0, velnoCoins: 0, vipSeconds: 0 };

  constructor(private readonly needs: ShopCubitNeeds) {
    super({ status: 'loading' });
    const { navigation, analytics } = needs;
    const isShop = filter((id) => id === 'shop');

    this.listen('shopRefreshRequestStream', needs.refreshRequests, () => {
      this.logDebug(`ShopCubit: refresh requested by ZIR, state=${this.state.status}`);
      void this.refreshShopPreservingSelection();
    });
    for (const [name, stream] of Object.entries(needs.balances)) {
      this.listen(`${name}Stream`, stream, (value) => {
        // Stored before the state is touched, so a figure that comes before the catalogue is not
        // lost: #show puts it into the state.
        this.#balances = { ...this.#balances, [name]: value };
        this.#whenLoaded((state) => ({ ...state, ...this.#balances }));
      });
    }
    this.listen('purchaseSuccessStream', needs.purchases, ({ productId, flowId }) => {
      this.logDebug(
        `ShopCubit: purchase success received, refreshing shop: storeItemId=${productId}, flowId=${flowId}`,
      );
      if (this.state.status === 'loading' || loadedOf(this.state)?.isRefreshing) return;
      void this.refreshShopPreservingSelection();
    });
    this.listen(
      'catalogParams',
      needs.initData.watchLanguageAndGender(),
      ({ language, gender }) => {
        this.logDebug(
          `ShopCubit: catalog params changed language=${language}, gender=${gender}, reloading shop`,
        );
        void this.loadShop();
      },
    );
    this.listen('canChangeFamilyNameStream', needs.client.canChangeFamilyNameStream, (can) =>
      this.#requests.completeRequest('canChangeFamilyName', can),
    );
    this.listen(
      'ftubUnseenNoveltyStream',
      needs.hasNewOffer.pipe(distinctUntilChanged()),
      (isNew) => {
        // Once the bonus is no longer news, the offers may lose their badge as well.
        if (!isNew) this.#settleBadges();
      },
    );
    this.listen('shopScreenAdded', navigation.screenAddedStream.pipe(isShop), () => {
      this.#openedAt = Date.now();
      analytics.logEvent(AnalyticsEventType.shopEnter, { screen: 'ScreenLauncher' });
      needs.requestVipTime().catch((error: unknown) => this.logHandle(error));
      const now = Date.now();
      // A renewal fell due while the shop was closed. It shows as a refresh if a sale is known to
      // have ended, and stays silent if it only repeats an earlier question.
      if (this.#renewAt <= now) void this.#reload(loadedOf(this.state), this.#pricesEndAt <= now);
    });
    this.listen('shopScreenRemoved', navigation.screenRemovedStream.pipe(isShop), () => {
      if (this.#openedAt === undefined) return;
      const time = Math.floor((Date.now() - this.#openedAt) / 1000);
      this.#openedAt = undefined;
      analytics.logEvent(AnalyticsEventType.shopClose, { time });
    });
    this.listen('shopAddress', navigation.addressOf('shop'), (address) =>
      this.#applyAddress(address),
    );
    // Comes after the listeners, so that they are in place for whatever arrives during the first
    // load.
    void this.loadShop();
  }

  get lastAddressSection(): ShopSection | undefined {
    return this.#address.section;
  }

  /** Starts anew: the selection and its memory are dropped. Never fails. */
  loadShop(): Promise<void> {
    // Without a previous state #reload emits loading, and so #show finds no place to keep.
    return this.#reload(undefined);
  }

  /** A full load when there is nothing to keep. Never fails. */
  refreshShopPreservingSelection(): Promise<void> {
    return this.#reload(loadedOf(this.state));
  }

  selectSubCategory(category: string, sub?: string): void {
    // Sends no event, so the section stays as it is, unlike a selection that goes through #lead.
    this.#whenLoaded((state) => withCategory(state, category, sub));
  }

  selectCurrencySubcategory(type: SubcategoryType): void {
    const state = loadedOf(this.state);
    const selection = state && currencySelection(state.shop, type);
    if (selection) this.#lead(withSelection(state, selection));
  }

  navigateToServicesCategory(productCode: string): void {
    const state = loadedOf(this.state);
    // The product is set last, because withCategory clears the hints.
    if (state) this.#lead({ ...withCategory(state, 'services'), selectedProductCode: productCode });
  }

  resetSelectionToDefault(): void {
    // Works on the catalogue at hand and starts no load.
    this.#whenLoaded((state) => ({
      ...state,
      ...noHints,
      navigation: defaultSelection(state.shop, state.accountInfo?.spendingTier),
      lastSelectedSubCategoryByCategory: new Map(),
    }));
  }

  /** The player has chosen a product; what a link asked for is over. */
  forgetHints(): void {
    this.#whenLoaded((state) => ({ ...state, ...noHints }));
  }

  requestResetSelectionOnClose(): void {
    this.#resetsOnClose = true;
  }

  onShopScreenDisposed(): void {
    if (this.#resetsOnClose) this.resetSelectionToDefault();
    this.#resetsOnClose = false;
  }

  markItemSeen(storeItemId: string): void {
    if (!storeItemId || !loadedOf(this.state)) return;
    // The badge goes at once; a report that fails is logged and does not bring it back.
    this.#settleBadges(storeItemId);
    this.needs.repository
      .markItemsSeen([storeItemId])
      .catch((error: unknown) => this.logWarning('ShopCubit: failed to mark an item seen', error));
  }

  /** Never fails. */
  async testDrive({ title, code, clientObjectId: id }: ProductEntityNew): Promise<void> {
    const name = `${title} code=${code} gameObjectId=${id ?? null}`;
    this.logInfo(`Test drive: ${name}`);
    // Checks the type and not the truth of the value, so an id of 0 would still be sent.
    if (typeof id !== 'number') return this.logError(`Game object id is null for product: ${name}`);
    try {
      await this.needs.client.testDriveTransport(id);
    } catch (error) {
      this.logHandle(
        new ShopTestDriveNonFatalException(error),
        'Failed to send test drive game object id to Veza',
      );
    }
  }

  /** A silent client counts as a yes. */
  canChangeFamilyName(): Promise<boolean> {
    // The client does not answer the call itself but through canChangeFamilyNameStream, whose
    // listener completes the request under this same key. After 2 seconds the fallback stands in
    // for the answer.
    return this.#requests.request(
      'canChangeFamilyName',
      () => this.needs.client.validateCanChangeFamilyName(),
      { tag: 'ShopCubit.canChangeFamilyName', fallback: true, timeLimit: 2000 },
    );
  }

  override async close(): Promise<void> {
    // Aborted first, so that a load under way ends as cancelled and not as a failure to report.
    this.#load?.abort('cubit closed');
    this.#requests.dispose();
    await super.close();
  }

  protected override safeEmit(state: ShopState): void {
    super.safeEmit(state);
    // Reads the state back instead of using the argument: what counts is the state the cubit now
    // has.
    const next = loadedOf(this.state)?.navigation;
    if (!next) return;
    const { categoryCode: category, subCategoryCode: sub } = next;
    // New balances, badges or backgrounds alone are not a new place.
    if (category === this.#reported?.categoryCode && sub === this.#reported.subCategoryCode) return;
    this.#reported = next;
    this.needs.analytics.logEvent(AnalyticsEventType.openCategory, {
      source: 'ScreenShopMain',
      category,
      subcategory: sub || undefined,
    });
  }

  /** One that nobody asked for disturbs nobody, and leaves what is there when it fails. */
  async #reload(previous: ShopLoaded | undefined, isAsked = true): Promise<void> {
    if (isAsked) {
      // A refresh keeps the catalogue on show and only marks it; a full load replaces it with
      // loading.
      this.safeEmit(previous ? { ...previous, isRefreshing: true } : { status: 'loading' });
    }
    // Cleared at once, so that an awakening during the load does not start another.
    this.#renewAt = Infinity;
    // A stored catalogue still has the old prices.
    const extra = !isAsked || this.#pricesEndAt <= Date.now() ? freshAnswer : undefined;
    this.#load?.abort('superseded by new shop load');
    this.#load = new AbortController();
    // Kept in a local constant, since #load will belong to a later load if this one is overtaken.
    const { signal } = this.#load;
    try {
      const loaded = await this.#fetch({ signal, extra });
      // An overtaken load can still finish. Without this check its older catalogue would replace
      // the newer one.
      signal.throwIfAborted();
      this.#show(loaded);
      await this.needs.requestBalances();
    } catch (error) {
      // An abort can surface as different errors, so the signal is asked and not the error.
      if (signal.aborted) return this.logDebug('ShopCubit: shop load cancelled (superseded)');
      const isUnavailable = error instanceof ShopUnavailableException;
      if (isUnavailable) this.logInfo('ShopCubit: Shop unavailable (HTTP 503)');
      else this.logHandle(new ShopLoadNonFatalException(error), 'Failed to load shop');
      // A load that was asked for has changed the state and must end in a visible result. A silent
      // one leaves the catalogue and tries again after half a minute; #pricesEndAt stays as it
      // was, so a returning line can bring that try forward.
      if (isAsked) this.safeEmit({ status: 'failure', message: String(error), isUnavailable });
      else this.#renewPricesAt(Date.now() + retryPause);
    }
  }

  async #fetch(options: { signal: AbortSignal; extra?: Record<string, unknown> }) {
    const { signal } = options;
    const { repository, platform, initData } = this.needs;
    const { language: lang, gender } = initData.data;
    const country = await this.needs.country();
    // The question for the country does not take the signal, so an abort in the meantime is
    // noticed here, before two requests go out.
    signal.throwIfAborted();
    // Both run at once, but only the catalogue can fail the load. Without an account there is no
    // tier, and the price band becomes Car_Economy.
    const [shop, accountInfo] = await Promise.all([
      repository.loadShop({ platform, gender, lang, country }, options),
      repository.loadAccountInfo(signal).catch((error: unknown) => {
        // The whole load is being dropped, so there is nothing to report.
        if (signal.aborted) return undefined;
        const failure = new ShopAccountInfoLoadNonFatalException(error);
        this.logHandle(failure, 'Failed to load shop account info');
        return undefined;
      }),
    ]);
    if (platform === 'google' || !this.needs.areNewbieOffersStoreOnly())
      return { shop, accountInfo };
    this.logDebug(`ShopCubit: filtering newbie offer items (platformType=${platform})`);
    return { shop: withoutNewbieOffers(shop), accountInfo };
  }

  #show({ shop, accountInfo }: Pick<ShopLoaded, 'shop' | 'accountInfo'>): void {
    // The place of this moment: a link may have led elsewhere while a refresh was on its way.
    const kept = loadedOf(this.state);
    // A full load has passed through loading, so nothing is kept and the default place and an
    // empty memory follow. After a refresh the old place is resolved against the new catalogue,
    // which may no longer have it.
    const tier = accountInfo?.spendingTier;
    let state: ShopLoaded = {
      status: 'loaded',
      isRefreshing: false,
      navigation: kept
        ? resolveSelection(
            shop,
            tier,
            kept.navigation.categoryCode,
            kept.navigation.subCategoryCode,
          )
        : defaultSelection(shop, tier),
      ...this.#balances,
      ...noHints,
      lastSelectedSubCategoryByCategory: kept?.lastSelectedSubCategoryByCategory ?? new Map(),
      accountInfo,
      shop,
    };
    // Taken and cleared together, so a waiting link is applied to one catalogue only.
    const code = this.#pendingCode;
    this.#pendingCode = undefined;
    if (code) state = this.#atCode(state, code);
    // Read from the stack, because #address learns of a vehicle only when it is looked up. One
    // that came before the catalogue therefore still counts as new here.
    const vehicle = this.needs.navigation.stack.addressOf('shop')?.integer('vehicle');
    const hasNewVehicle = vehicle !== undefined && vehicle !== this.#address.vehicle;
    // Comes after the code, so a link with both ends at the vehicle if it is sold.
    if (hasNewVehicle) state = this.#atVehicle(state, vehicle);

    // The state goes out before the event below, so whoever follows the event finds the place
    // already set.
    this.safeEmit(state);
    this.#followSales(shop);
    // Not awaited: a load is over without its pictures, and their failure is only a warning.
    this.needs
      .prefetch(shop, state.navigation.categoryCode, () => !this.isClosed)
      .catch((error) => this.logWarning(`ShopCubit: product image prefetch failed: ${error}`));
    this.#tellWhenNothingIsNew(shop);
    // A plain refresh sends no event and leaves the player in the present section.
    if (code || hasNewVehicle) this.addEvent('main');
  }

  /** While an end that has passed is still told, the pauses grow with the time since then. */
  #followSales(shop: ShopEntity): void {
    const now = Date.now();
    // Ends are told in seconds and compared in milliseconds. A product without one counts as ended
    // at 0, so long ago that it causes no repeat.
    const ends = shop.categories
      .flatMap(allProductsOf)
      .map(({ timeLimited }) => (timeLimited?.endTime ?? 0) * 1000);
    // With no end ahead, the minimum of an empty list is Infinity and no date is planned. An end
    // 60 seconds away is due after 62.
    const next = Math.min(...ends.filter((end) => end > now)) + clockTolerance;
    const sinceLast = now - Math.max(...ends.filter((end) => end <= now));
    // An end 13 seconds ago gives a pause of 13 seconds, one from a second ago the tolerance of 2,
    // and from five minutes on there is no repeat.
    const pause = sinceLast < longestClockError ? Math.max(sinceLast, clockTolerance) : Infinity;
    this.#pricesEndAt = next;
    this.#renewPricesAt(Math.min(next, now + pause));
  }

  /** A closed shop asks for them when it is opened. */
  #renewPricesAt(time: number): void {
    this.#renewAt = time;
    // The wait is capped because the time may be Infinity, and browser timers cannot hold a delay
    // of more than about 24 days.
    const wait = timer(Math.min(time - Date.now(), longestDelay));
    // Timers stand still while the phone sleeps, and it often wakes without a line.
    const awakening = this.needs.lifecycle.pipe(filter(() => this.#renewAt <= Date.now()));
    // Goes by the end of the prices and not by #renewAt, so that after a failed try the line's
    // return does not have to wait for the pause.
    const line = fromEvent(window, 'online').pipe(filter(() => this.#pricesEndAt <= Date.now()));
    this.listen('pricesEnd', merge(wait, awakening, line), () => {
      const state = loadedOf(this.state);
      // Leaves #renewAt in the past when the shop is closed, which is how the next opening sees
      // that a load is due.
      if (!state || state.isRefreshing || !this.needs.navigation.stack.addressOf('shop')) return;
      void this.#reload(state, false);
    });
  }

  #applyAddress(address: ScreenAddress | undefined): void {
    // The shop is no longer on the stack. Forgetting the address lets the same link count again at
    // the next opening.
    if (!address) {
      this.#address = {};
      return;
    }
    const { section, category, sub, product, vehicle } = ShopAddressParams.from(address);
    if (section && section !== this.#address.section) this.addEvent(section);
    // Stored even when undefined, so a section that leaves the address and returns is told again.
    this.#address.section = section;

    const code =
      category === undefined ? undefined : ShopSelectionCode.encode(category, sub, product);
    if (code !== undefined && code !== this.#address.code) this.#selectCode(code);

    if (vehicle === undefined || vehicle === this.#address.vehicle) return;
    const state = loadedOf(this.state);
    // #address.vehicle is left as it is here, so that #show recognises the vehicle as new.
    if (!state) {
      this.logDebug(
        `Shop vehicle selection from address pending until shop loaded: gameObjectId=${vehicle}`,
      );
      return;
    }
    const next = this.#atVehicle(state, vehicle);
    // #atVehicle returns the same object for a vehicle that is not sold; then nothing is emitted
    // and the section does not change.
    if (next !== state) this.#lead(next);
  }

  #selectCode(code: string): void {
    // Noted before the checks, so an unsupported category is warned about once and not at each
    // change of the address.
    this.#address.code = code;
    const { category, sub, product } = ShopSelectionCode.decode(code);
    const type = categoryTypeOf(category.trim());
    if (type === 'other') {
      this.logWarning(
        `ShopCubit: Unsupported category="${code}". Supported values: ${knownCategories.join(', ')}`,
      );
      return;
    }
    this.logDebug(
      `ShopCubit: _onSelectCategory: raw=${code} normalized=${type} sub=${sub ?? null} product=${product ?? null}`,
    );
    const state = loadedOf(this.state);
    // Leads to the main section even when the category is not in the catalogue; the place then
    // stays. A code that has to wait replaces one that waited before.
    if (state) this.#lead(this.#atCode(state, code));
    else this.#pendingCode = code;
  }

  #atCode(state: ShopLoaded, code: string): ShopLoaded {
    const { category, sub, product } = ShopSelectionCode.decode(code);
    const type = categoryTypeOf(category.trim());
    const found = categoryOfType(state.shop, type);
    // From here on the catalogue's own code is used: a link with TRANSPORT finds Transport. A code
    // without a product clears the earlier hint.
    if (found) return { ...withCategory(state, found.code, sub), selectedProductCode: product };
    this.logWarning(`Category "${type}" not found in loaded shop categories`);
    return state;
  }

  #atVehicle(state: ShopLoaded, id: number): ShopLoaded {
    // Noted before the search, so a vehicle that is not sold is not looked for again after each
    // refresh.
    this.#address.vehicle = id;
    const selection = transportSelection(state.shop, id);
    if (selection) return { ...withSelection(state, selection), selectedTransportGameObjectId: id };
    this.logWarning(`Transport with gameObjectId=${id} not found in shop transport categories`);
    return state;
  }

  #settleBadges(seenId?: string): void {
    const state = loadedOf(this.state);
    if (!state) return;
    const shop = withBadgesSettled(state.shop, this.needs.hasNewOffer.value, seenId);
    this.safeEmit({ ...state, shop });
    // After an item was seen the check is made even if the catalogue came back unchanged.
    if (seenId || shop !== state.shop) this.#tellWhenNothingIsNew(shop);
  }

  #tellWhenNothingIsNew(shop: ShopEntity): void {
    // As long as one category still has news, the shop's own badge is left alone.
    if (!shop.categories.some(computedHasNewBadge)) this.needs.badges.notify('main');
  }

  /** To a place in the catalogue, from whichever section. */
  #lead(state: ShopLoaded): void {
    this.safeEmit(state);
    this.addEvent('main');
  }

  #whenLoaded(change: (state: ShopLoaded) => ShopLoaded): void {
    // Without a catalogue the change is dropped and not kept for later; only a code or vehicle
    // from the address can wait for the load.
    const state = loadedOf(this.state);
    if (state) this.safeEmit(change(state));
  }
}
