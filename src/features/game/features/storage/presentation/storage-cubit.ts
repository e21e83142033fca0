/*
 * Keeps the stacks, the selection and the progress flags in one state, and reports outcomes as
 * separate events. Each new list, loaded or lessened locally, passes through `#show`, which
 * carries the selection over, while `#latestFetch` keeps late answers from overwriting newer ones.
 * A take is validated first and then handed to `TakesInteractor`, whose streams tell which stacks
 * are still unsettled and which takes have succeeded after all. Changes of language, gains and
 * settled takes reload the list without the 'loading' status.
 */
import { dequal } from 'dequal';
import { fromEvent, merge, take, timer } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import {
  StorageDustItemNonFatalException,
  StorageLoadNonFatalException,
  StorageMoveToInventoryNonFatalException,
  StorageValidationNonFatalException,
} from '#game/core/catalogue/shop-exceptions.ts';
import type { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import { ItemMoveCategory, type MaxMoveQuantityResult } from '../domain/item-move.ts';
import type { StorageInteractor } from '../domain/storage-interactor.ts';
import {
  isExpired,
  type StorageCategory,
  type StorageItemEntity,
  type StorageResponseEntity,
  sizeOf,
  stackIdOf,
} from '../domain/storage-item.ts';
import { stackKeyOf, type TakesInteractor } from '../domain/takes-interactor.ts';
import {
  filteredItemsOf,
  isBeingTaken,
  type MoveRefusal,
  type StorageEvent,
  type StorageState,
  selectedItemOf,
} from './storage-state.ts';

/**
 * Spread into each change that drops or replaces the selection, so that a refusal or an owned
 * count never outlives the stack it belongs to.
 */
const unselected = {
  selectedItemIndex: undefined,
  moveCheck: undefined,
  isLoadingMaxTakeQuantity: false,
  itemCountInInventory: { status: 'idle' },
} as const;

/**
 * `#shrink` makes a new object for a stack it lessens, so a comparison by reference would lose the
 * stack.
 */
const isSameStack = (one: StorageItemEntity | undefined, other: StorageItemEntity) =>
  one !== undefined && dequal(stackIdOf(one), stackIdOf(other));

/**
 * Both questions about room use this shape: the one for the largest quantity passes the size of
 * the whole stack, the final validation the chosen quantity.
 */
const moveOf = (item: StorageItemEntity, quantity: number) => ({
  category: ItemMoveCategory.fromStorageCategory(item.category),
  ignoreSlotLimit: item.ignoreSlotLimit,
  clientObjectId: item.clientObjectId,
  quantity,
});

const counted = (item: StorageItemEntity) => ({ name: item.title, count: sizeOf(item) });

/** The stacks in the storage, the chosen one, and what is done with it. */
export class StorageCubit extends EventsBloc<StorageState, StorageEvent> {
  protected override readonly logSource = 'storage';
  /**
   * Number of the newest load; an answer to an older one is kept out of the state.
   */
  #latestFetch = 0;
  /**
   * The load begun by `loadStorage`, kept so that a gain can wait for it. It does not reject on a
   * failed load, because `#fetch` catches that.
   */
  #opening: Promise<void> | undefined;
  /** When a list that is no longer true may be loaded after all. */
  readonly #chances = merge(fromEvent(window, 'online'), timer(15_000)).pipe(take(1));

  constructor(
    private readonly interactor: StorageInteractor,
    private readonly takes: TakesInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly badges: ShopBadgesNotifier,
    initData: GameInitDataInteractor,
    gains: GainsInteractor,
  ) {
    super({
      ...unselected,
      status: 'initial',
      dustBalance: 0,
      selectedCategory: 'all',
      openStacks: [],
      isDusting: false,
      isActivating: false,
    });
    this.listen('languageChangedStream', initData.languageChangedStream, (language) => {
      if (!this.#isLoaded) return;
      this.logDebug(`StorageCubit: lang changed to ${language}, refreshing storage`);
      void this.#fetch();
    });
    this.loadAfter('gains', gains.stream, async () => {
      // What is on its way may be older than the gain.
      await this.#opening;
      // Asked only after the wait, since the opening load may have failed or the cubit may have
      // been closed meanwhile.
      if (this.#isLoaded) await this.#fetch();
    });
    this.listen('openStacksStream', takes.openStacksStream, (openStacks) => {
      // An earlier entry without an equal in the new list has ended or changed: a stack that goes
      // from held to not held counts too, because both fields are compared. A newly opened take
      // alone starts no load.
      const hasEnded = this.state.openStacks.some((it) => !openStacks.some((on) => dequal(it, on)));
      this.change({ openStacks });
      if (hasEnded && this.#isLoaded) void this.#fetch();
    });
    // Comes only from takes that were repeated; a take started here reports its success in
    // `#move`, so the player is not told twice.
    this.listen('arrivedStream', takes.arrivedStream, (stack) => {
      if (!this.#isLoaded) return;
      this.addEvent({ type: 'movedToInventory' });
      // As after every take: its card tells how many the player owned before.
      const selected = selectedItemOf(this.state);
      if (selected && stackKeyOf(selected) === stack) this.deselectItem();
    });
  }

  /**
   * Category and selection return to their defaults, but items already present stay in the state,
   * so that `#fetch` can fall back on them if the load fails.
   */
  async loadStorage(): Promise<void> {
    this.change({ ...unselected, status: 'loading', selectedCategory: 'all' });
    this.#opening = this.#fetch();
    await this.#opening;
  }

  /**
   * The selected index counts within the filtered list, so it would point at another stack after a
   * change of category and is dropped.
   */
  selectCategory(selectedCategory: StorageCategory): void {
    if (this.#isLoaded) this.change({ ...unselected, selectedCategory });
  }

  selectItem(index: number): void {
    // The index belongs to the filtered list, not to all items; one beyond its end is ignored.
    const item = filteredItemsOf(this.state)[index];
    if (!this.#isLoaded || !item) return;
    this.change({ ...unselected, selectedItemIndex: index });
    this.analytics.logEvent(AnalyticsEventType.storageItemViewed, {
      item: JSON.stringify(counted(item)),
    });
    // Not awaited: the card opens at once and the count follows.
    void this.#askOwnedCount(item);
  }

  deselectItem(): void {
    this.change(unselected);
  }

  async getMaxTakeQuantityForMove(item: StorageItemEntity): Promise<MaxMoveQuantityResult> {
    this.change({ isLoadingMaxTakeQuantity: true });
    try {
      return await this.interactor.getMaxMoveQuantity(moveOf(item, sizeOf(item)));
    } catch (error) {
      // A failed check still lets the player go on with one piece, because `validateAndTake` asks
      // again before anything is moved.
      this.#reportCheck(error, 'Failed to get max move quantity');
      return 1;
    } finally {
      this.change({ isLoadingMaxTakeQuantity: false });
    }
  }

  /** It takes the stack that the player chose, whatever has become of the selection since. */
  async validateAndTake(item: StorageItemEntity, quantity: number): Promise<void> {
    // `isActivating` bars a second take of any stack while one is running; `isBeingTaken` is asked
    // about this stack alone.
    if (!this.#isLoaded || this.state.isActivating || isBeingTaken(this.state, item)) return;
    if (isExpired(item)) return this.warn('itemExpired');
    // The player may choose another stack during the check; its card must not show this stack's
    // result.
    const setCheck = (moveCheck: StorageState['moveCheck']) => {
      if (isSameStack(selectedItemOf(this.state), item)) this.change({ moveCheck });
    };
    // Set before the first await, so that a quick second press is turned away by the guard above.
    this.change({ isActivating: true });
    setCheck('checking');
    // A thrown error becomes the answer 'error', so the lines below run and reset the flags in
    // that case too.
    const answer = await this.interactor.validateMove(moveOf(item, quantity)).catch((error) => {
      this.#reportCheck(error, 'Unexpected error in validateAndTake');
      return 'error' as const;
    });
    // Only a refusal stays, for the card to show; 'proceed' and 'error' clear the check, so that
    // the player can try again.
    setCheck(answer === 'proceed' || answer === 'error' ? undefined : answer);
    // If the cubit was closed or a full reload began during the check, nothing is taken and no
    // event is sent.
    if (this.#isLoaded) {
      if (answer === 'proceed') await this.#move(item, quantity);
      else this.addEvent({ type: answer === 'error' ? 'requestError' : answer });
    }
    // Reached after a failed take as well, since `#move` catches that error itself.
    this.change({ isActivating: false });
  }

  async dustItem(item: StorageItemEntity, quantity: number): Promise<void> {
    if (!this.#isLoaded || isBeingTaken(this.state, item)) return;
    if (isExpired(item)) return this.warn('itemExpired');
    this.change({ isDusting: true });
    // The interactor gets the balance known before and a way to load it again; going through
    // `#load`, that also refreshes the list.
    const outcome = await this.interactor.dustItem(item, quantity, {
      figures: this.state.dustBalance,
      load: async () => (await this.#load()).dustBalance,
    });
    // The outcome is a value, not an exception. Whatever is not 'done' is told to the player as a
    // request error.
    if (outcome.kind === 'done') {
      this.addEvent({ type: 'dusted', dustAdded: outcome.answer.dustAdded });
      // The dust in the event is computed from the item, not from the answer: 3 pieces worth 20
      // each give 60, and a missing `dustValue` counts as 0.
      this.analytics.logEvent(AnalyticsEventType.itemDelete, {
        item_name: item.title,
        item_id: item.gameObjectId ?? item.serviceId ?? '',
        amount: quantity,
        distortion_get: (item.dustValue ?? 0) * quantity,
        source: 'storage',
      });
      this.#shrink(item, quantity);
      void this.#fetch();
    } else {
      this.logHandle(new StorageDustItemNonFatalException(outcome.error), 'Failed to dust item');
      this.addEvent({ type: 'requestError' });
    }
    this.change({ isDusting: false });
  }

  /**
   * Without a successfully loaded list there is nothing the player could have seen. The page calls
   * this on leaving, and `close` calls it once more.
   */
  markAllSeen(): void {
    if (!this.#isLoaded) return;
    this.interactor
      .markAllSeen()
      .catch((error: unknown) => this.logHandle(error, 'Failed to mark storage as seen'));
    this.badges.notify('storage');
  }

  warn(type: MoveRefusal | 'itemExpired'): void {
    this.addEvent({ type });
  }

  override close(): Promise<void> {
    // Must come before the parent's close: on a closed cubit `#isLoaded` is false and nothing
    // would be marked.
    this.markAllSeen();
    return super.close();
  }

  /**
   * False during `loadStorage` even when older items are still held, because the status is then
   * 'loading'.
   */
  get #isLoaded(): boolean {
    return this.state.status === 'success' && !this.isClosed;
  }

  async #move(item: StorageItemEntity, quantity: number): Promise<void> {
    // Read before the wait, so that the analytics describe the storage as it was before the take.
    const { items = [] } = this.state;
    try {
      // Also rejects when the outcome is unknown. The player then sees an error, yet the take is
      // repeated and may still be announced through `arrivedStream`.
      await this.takes.take(item, quantity);
    } catch (error) {
      const exception = new StorageMoveToInventoryNonFatalException(error);
      this.logHandle(exception, 'Failed to move item to inventory');
      return this.addEvent({ type: 'requestError' });
    }
    this.analytics.logEvent(AnalyticsEventType.storageItemReceive, {
      item: JSON.stringify([{ name: item.title, count: quantity }]),
      slots_filled_counts: items.length,
      items_content: JSON.stringify(items.map(counted)),
    });
    this.addEvent({ type: 'movedToInventory' });
    // The selection is dropped before the list shrinks, so `#show` has none to carry over.
    this.change({ ...unselected, selectedCategory: 'all' });
    this.#shrink(item, quantity);
  }

  /** Never fails; a list that is there stays. */
  async #fetch(): Promise<void> {
    try {
      await this.#load();
    } catch (error) {
      this.logHandle(new StorageLoadNonFatalException(error), 'Failed to load storage');
      // Only `loadStorage` sets 'loading', so a failed background refresh leaves the status alone.
      // Older items bring back 'success'; without them the page gets 'error'.
      if (this.state.status === 'loading') {
        this.change({ status: this.state.items ? 'success' : 'error' });
      }
      // Tries once more when the browser comes online or after 15 seconds, whichever is first. A
      // further failure listens anew.
      if (this.state.items) this.listen('nextFetch', this.#chances, () => void this.#fetch());
    }
  }

  async #load(): Promise<StorageResponseEntity> {
    // If load 5 starts before load 4 has answered, 4 no longer matches and leaves the state alone,
    // but its caller still receives the storage it fetched.
    const fetch = ++this.#latestFetch;
    const storage = await this.interactor.getStorageItems();
    const { items, dustBalance } = storage;
    if (fetch === this.#latestFetch) this.#show(items, { status: 'success', dustBalance });
    return storage;
  }

  /** So that the list is right even when the next fetch fails. */
  #shrink(item: StorageItemEntity, by: number): void {
    // Taking 2 from a stack of 5 leaves 3; taking all 5 yields an empty array, which `flatMap`
    // drops from the list. A list not yet loaded stays undefined.
    const items = this.state.items?.flatMap((it) => {
      if (!isSameStack(it, item)) return it;
      return sizeOf(it) > by ? { ...it, quantity: sizeOf(it) - by } : [];
    });
    this.#show(items);
  }

  /** The selection follows its stack through a change of the list. */
  #show(items: StorageState['items'], more?: Partial<StorageState>): void {
    const selected = selectedItemOf(this.state);
    // The old selection is sought in the new list under the current filter, because that is what
    // the index counts in.
    const index = filteredItemsOf({ ...this.state, items }).findIndex((it) =>
      isSameStack(selected, it),
    );
    // A stack that is gone or filtered out gives -1 and clears everything tied to the selection;
    // otherwise only the index is updated, and a refusal or count stays.
    this.change({ ...more, items, ...(index < 0 ? unselected : { selectedItemIndex: index }) });
  }

  async #askOwnedCount({ category, clientObjectId: id }: StorageItemEntity): Promise<void> {
    // Without a numeric id there is nothing to ask for, and the count stays 'idle' as `selectItem`
    // left it.
    if (typeof id !== 'number') return;
    const kind = category === 'transport' ? 'Vehicle' : category === 'skins' ? 'Skin' : 'Item';
    this.change({ itemCountInInventory: { status: 'loading' } });
    // A failed request is logged and then shown as a count of 0, so the card does not stay in its
    // loading state.
    const value = await this.interactor.getOwnedCount(kind, id).catch((error) => {
      this.#reportCheck(error, `Failed to request ${kind.toLowerCase()} count`);
      return 0;
    });
    const selected = selectedItemOf(this.state);
    // The answer may come after another stack was chosen. The category is compared too, since the
    // request depends on it as well as on the id.
    if (selected?.clientObjectId === id && selected.category === category) {
      this.change({ itemCountInInventory: { status: 'loaded', value } });
    }
  }

  #reportCheck(error: unknown, message: string): void {
    this.logHandle(new StorageValidationNonFatalException(error), message);
  }
}
