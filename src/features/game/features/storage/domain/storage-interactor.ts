/*
 * Joins the back end's storage with the client's knowledge of free room and owned goods. Reads and
 * spendings go to the repository; questions about room go to the slots interactor or, through
 * StorageService, to the client. The client's answers arrive on streams, and the constructor's
 * subscriptions feed them to request managers, which match them by key to the waiting callers.
 * Silence from the client becomes a fallback value rather than a failure.
 */
import { filter, firstValueFrom, type Subscription, TimeoutError, timeout } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import { StorageValidationNonFatalException } from '#game/core/catalogue/shop-exceptions.ts';
import type { PlayerBalanceEntity } from '#game/core/currency/player-balance-entity.ts';
import type { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { KeylessSpending } from '#game/core/spending/keyless-spending.ts';
import type { StorageExchangeResponse, StorageRepository } from '../data/storage-repository.ts';
import type { OwnedKind, StorageService } from '../data/storage-service.ts';
import type { ItemMove, ItemMoveValidationResult, MaxMoveQuantityResult } from './item-move.ts';
import type { StorageItemEntity, StorageResponseEntity } from './storage-item.ts';

const clientQuestion = { tag: 'StorageInteractor', timeLimit: 2000 };
/**
 * The answer repeats only the item and the quantity, so together they are the key: item 7,
 * quantity 3 gives '7x3'.
 */
const moveKey = (itemId: number, quantity: number) => `${itemId}x${quantity}`;
const described = ({ gameObjectId, serviceId }: StorageItemEntity, quantity: number) =>
  `gameObjectId=${gameObjectId}, serviceId=${serviceId}, quantity=${quantity}`;

/** The client's id of a good that takes room in the inventory. */
const inventoryIdOf = ({ category, clientObjectId }: ItemMove) =>
  category === 'accessory' || category === 'other' ? (clientObjectId ?? undefined) : undefined;

/** As the screen knows it, and how it learns it anew. */
interface DustBalance {
  figures: number | undefined;
  load: () => Promise<number>;
}

/** The player's stash on the back end, and the client's word on what fits into the game. */
export class StorageInteractor extends Loggable {
  protected override readonly logSource = 'storage';
  readonly #moveChecks = new StreamRequestManager<string, boolean | undefined>();
  readonly #maxTakes = new StreamRequestManager<number, number>();
  readonly #itemCounts = new StreamRequestManager<number, number>();
  /**
   * Single and bulk dusting share this one object, so each attempt is made with the same memory of
   * the last.
   */
  readonly #dusting = new KeylessSpending<number>();
  readonly #answers: Subscription;

  constructor(
    private readonly repository: StorageRepository,
    private readonly service: StorageService,
    private readonly slots: PlayerSlotsInteractor,
    private readonly purchases: PurchaseInteractor,
    private readonly initData: GameInitDataInteractor,
  ) {
    super();
    // The first subscription serves as parent for the other two, so one unsubscribe ends all
    // three.
    this.#answers = service.moveValidityStream.subscribe(({ itemId, quantity, isValid }) =>
      this.#moveChecks.completeRequest(moveKey(itemId, quantity), isValid),
    );
    this.#answers.add(
      service.maxTakeStream.subscribe(({ itemId, maxQuantity }) =>
        this.#maxTakes.completeRequest(itemId, maxQuantity),
      ),
    );
    // Only item counts wait in a request manager; getOwnedCount picks the answers for vehicles and
    // skins off the stream itself.
    this.#answers.add(
      service.countStream.subscribe(({ kind, id, quantity }) => {
        if (kind === 'Item') this.#itemCounts.completeRequest(id, quantity);
      }),
    );
  }

  getStorageItems(): Promise<StorageResponseEntity> {
    return this.repository.getStorageItems(this.initData.data.language);
  }

  markAllSeen(): Promise<void> {
    return this.repository.markAllSeen();
  }

  getBalances(): Promise<PlayerBalanceEntity> {
    this.logDebug('[StorageInteractor] getBalances');
    return this.repository.getBalances();
  }

  /**
   * A failed exchange throws before the client is told of a new balance. The notice is not
   * awaited, so the caller gets the answer without delay.
   */
  async exchangeVcToVg(amount: number): Promise<StorageExchangeResponse> {
    this.logDebug(`[StorageInteractor] exchangeVcToVg: amount=${amount}`);
    const answer = await this.repository.exchangeVcToVg(amount);
    // It has reported its failure, and the exchange stands.
    this.purchases.sendBalanceChanged().catch(() => {});
    return answer;
  }

  async validateMove(move: ItemMove): Promise<ItemMoveValidationResult> {
    const { category, ignoreSlotLimit, quantity } = move;
    // Transport needs a free slot, not inventory room. With ignoreSlotLimit set it falls through,
    // gets no inventory id and proceeds.
    if (category === 'transport' && !ignoreSlotLimit) {
      const slots = await this.slots.getSlotCounts('auto');
      if (!slots) return 'error';
      return slots.freeCount < 1 ? 'noTransportSlots' : 'proceed';
    }
    const id = inventoryIdOf(move);
    // Compared with undefined on purpose, as an id of 0 is still asked about. An accessory or
    // other good without a client id proceeds unchecked.
    if (id === undefined) return 'proceed';
    this.logDebug(
      `[StorageInteractor] validateMove: id=${id}, quantity=${quantity}, category=${category}`,
    );
    const isValid = await this.#moveChecks.request(
      moveKey(id, quantity),
      () => this.service.validateItemMove(id, quantity),
      { ...clientQuestion, fallback: undefined },
    );
    // undefined means no answer and has to be told from false, which is the client's refusal.
    if (isValid === undefined) return 'error';
    return isValid ? 'proceed' : 'noInventorySlots';
  }

  /** How much of `move.quantity` has room in the game. */
  async getMaxMoveQuantity(move: ItemMove): Promise<MaxMoveQuantityResult> {
    const { category, ignoreSlotLimit, quantity } = move;
    if (category === 'transport' && !ignoreSlotLimit) {
      // With 2 free slots and a quantity of 5 the result is 2. If the slots are unknown the whole
      // quantity is allowed, where validateMove would return 'error'.
      const free = (await this.slots.getSlotCounts('auto'))?.freeCount;
      return free === 0 ? 'noTransportSlots' : Math.min(free ?? quantity, quantity);
    }
    const id = inventoryIdOf(move);
    if (id === undefined) return quantity;
    this.logDebug(
      `[StorageInteractor] getMaxMoveQuantity: id=${id}, storageQuantity=${quantity}, category=${category}`,
    );
    // Without an answer one unit is assumed to fit. A room of 3 for a quantity of 5 gives 3, and a
    // room of 0 gives the number 0, not a named reason.
    const room = await this.#maxTakes.request(id, () => this.service.requestMaxTakeQuantity(id), {
      ...clientQuestion,
      fallback: 1,
    });
    return Math.min(room, quantity);
  }

  /**
   * The balance's figures and load go into the attempt beside send, so the request is made by
   * #dusting and not here.
   */
  dustItem(item: StorageItemEntity, quantity: number, balance: DustBalance) {
    this.logDebug(`[StorageInteractor] dustItem: ${described(item, quantity)}`);
    const send = () => this.repository.dustItem(item, quantity);
    return this.#dusting.attempt({ ...balance, send });
  }

  /** The ids are asked for only when something goes out. */
  dustItems(storageItemIds: () => readonly string[], balance: DustBalance) {
    // The ids are read inside send, so each sending takes the list as it is at that moment.
    const send = () => {
      const ids = storageItemIds();
      this.logDebug(`[StorageInteractor] dustItems: count=${ids.length}`);
      return this.repository.dustItems(ids);
    };
    return this.#dusting.attempt({ ...balance, send });
  }

  /** For who knows by the dust that came what became of the last dusting. */
  settleDusting(): void {
    this.#dusting.forget();
  }

  /** How many the player owns in the game; 0 when the client doesn't say. */
  async getOwnedCount(kind: OwnedKind, id: number): Promise<number> {
    const asked = `[StorageInteractor] get${kind}Count`;
    this.logDebug(`${asked}: id=${id}`);
    const ask = () => this.service.requestCount(kind, id);
    if (kind === 'Item') {
      // Items share the 2000 ms limit of the other client questions; vehicles and skins below get
      // 4000 ms.
      const options = { ...clientQuestion, tag: 'StorageCubit.itemCount', fallback: 0 };
      return this.#itemCounts.request(id, ask, options);
    }
    try {
      const answers = this.service.countStream.pipe(
        filter((answer) => answer.kind === kind && answer.id === id),
        timeout(4000),
      );
      // The order matters: firstValueFrom subscribes before ask runs, so even an answer given
      // during the call is caught. The time limit therefore includes the call. If either side
      // fails, the wait ends in the catch below.
      const [{ quantity }] = await Promise.all([firstValueFrom(answers), ask()]);
      this.logDebug(`${asked}: id=${id}, quantity=${quantity}`);
      return quantity;
    } catch (error) {
      // Both cases are logged and end in 0, so the caller can't tell a silent client from a player
      // who owns none.
      const problem = error instanceof TimeoutError ? 'timeout' : 'error';
      this.logHandle(
        new StorageValidationNonFatalException(error),
        `${asked} ${problem} for gameObjectId=${id}`,
      );
      return 0;
    }
  }

  /**
   * The subscriptions go first, so no late answer reaches a manager that is already disposed.
   */
  dispose(): void {
    this.#answers.unsubscribe();
    this.#moveChecks.dispose();
    this.#maxTakes.dispose();
    this.#itemCounts.dispose();
  }
}
