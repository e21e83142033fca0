import type { Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import type { PlayerBalanceEntity } from '#game/core/currency/player-balance-entity.ts';
import type { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import type { StorageExchangeResponse, StorageRepository } from '../data/storage-repository.ts';
import type { StorageService } from '../data/storage-service.ts';
import type { ItemMove, ItemMoveValidationResult } from './item-move.ts';

const clientQuestion = { tag: 'StorageInteractor', timeLimit: 2000 };
const moveKey = (itemId: number, quantity: number) => `${itemId}x${quantity}`;

/** The player's stash on the back end, and the client's word on what fits into the game. */
export class StorageInteractor extends Loggable {
  protected override readonly logSource = 'storage';
  readonly #moveChecks = new StreamRequestManager<string, boolean | undefined>();
  readonly #answers: Subscription;

  constructor(
    private readonly repository: StorageRepository,
    private readonly service: StorageService,
    private readonly slots: PlayerSlotsInteractor,
    private readonly purchases: PurchaseInteractor,
  ) {
    super();
    this.#answers = service.moveValidityStream.subscribe(({ itemId, quantity, isValid }) =>
      this.#moveChecks.completeRequest(moveKey(itemId, quantity), isValid),
    );
  }

  getBalances(): Promise<PlayerBalanceEntity> {
    this.logDebug('[StorageInteractor] getBalances');
    return this.repository.getBalances();
  }

  async exchangeVcToVg(amount: number): Promise<StorageExchangeResponse> {
    this.logDebug(`[StorageInteractor] exchangeVcToVg: amount=${amount}`);
    const answer = await this.repository.exchangeVcToVg(amount);
    // It has reported its failure, and the exchange stands.
    this.purchases.sendBalanceChanged().catch(() => {});
    return answer;
  }

  async validateMove(move: ItemMove): Promise<ItemMoveValidationResult> {
    const { category, ignoreSlotLimit, zezEdeduvAd: id, quantity } = move;
    if (category === 'transport' && !ignoreSlotLimit) {
      const slots = await this.slots.getSlotCounts('auto');
      if (!slots) return 'error';
      return slots.freeCount < 1 ? 'noTransportSlots' : 'proceed';
    }
    if ((category !== 'accessory' && category !== 'other') || typeof id !== 'number') {
      return 'proceed';
    }
    this.logDebug(
      `[StorageInteractor] validateMove: id=${id}, quantity=${quantity}, category=${category}`,
    );
    const isValid = await this.#moveChecks.request(
      moveKey(id, quantity),
      () => this.service.validateItemMove(id, quantity),
      { ...clientQuestion, fallback: undefined },
    );
    if (isValid === undefined) return 'error';
    return isValid ? 'proceed' : 'noInventorySlots';
  }

  dispose(): void {
    this.#answers.unsubscribe();
    this.#moveChecks.dispose();
  }
}
