/*
 * Holds the shop's products, balance, selection and pending flag, and guards purchases before they
 * reach the shop interactor. Buying takes two steps: requestPurchase checks that one step can be
 * bought and asks the page to open the quantity dialog, and purchase checks the chosen quantity
 * again before sending it. Results arrive separately through the outcome stream, which reveals
 * rewards or reports that the shop is disabled.
 */
import { combineLatest, map } from 'rxjs';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { HalloweenHubInteractor } from '../../domain/halloween-hub-interactor.ts';
import type {
  HalloweenShopInteractor,
  HalloweenShopSnapshot,
} from '../../domain/halloween-shop-interactor.ts';
import { HalloweenShopProduct } from '../../domain/halloween-shop-product.ts';
import { HalloweenSound } from '../../domain/halloween-sound.ts';

interface HalloweenShopState {
  readonly snapshot?: HalloweenShopSnapshot;
  readonly balance: number;
  readonly selectedProductId?: number;
  readonly isPurchasing: boolean;
}

const limitMessages = {
  event: 'halloweenShopLimitReachedEvent',
  daily: 'halloweenShopLimitReachedDaily',
} as const;

type Refusal =
  (typeof limitMessages)[keyof typeof limitMessages] | 'halloweenShopNotEnoughCurrency';

export type HalloweenShopUiEvent =
  | { kind: 'openQuantity'; product: HalloweenShopProduct }
  | { kind: 'refused'; message: Refusal }
  | { kind: 'disabled' };

export const productById = ({ snapshot }: HalloweenShopState, productId: number | undefined) =>
  snapshot?.products.find(({ id }) => id === productId);

/**
 * Falls back to the first product when nothing is chosen or the chosen one has left the shop.
 * Undefined before the first snapshot and for an empty one.
 */
export const selectedProduct = (state: HalloweenShopState) =>
  productById(state, state.selectedProductId) ?? state.snapshot?.products[0];

export class HalloweenShopCubit extends EventsBloc<HalloweenShopState, HalloweenShopUiEvent> {
  protected override readonly logSource = 'halloweenShop';

  constructor(
    private readonly shop: HalloweenShopInteractor,
    reveal: GameRewardsInteractor,
    hub: HalloweenHubInteractor,
    sound: SoundInteractor,
  ) {
    super({ balance: 0, isPurchasing: false });
    // Waits for a first value from all three streams, so until then there is no snapshot and the
    // balance reads 0.
    const changes = combineLatest({
      snapshot: shop.snapshotStream,
      balance: hub.currencyStream,
      isPurchasing: shop.isPendingStream,
    });
    const states = changes.pipe(
      map((change) => {
        // Reads the state at each emission to carry the current selection along. With products 7
        // and 9 and no choice, 7 is stored; if 5 is then put in front, 7 stays chosen, and if 7
        // disappears, the choice moves to 5.
        const state = { ...this.state, ...change };
        // What is shown as chosen stays so when others come before it.
        return { ...state, selectedProductId: selectedProduct(state)?.id };
      }),
    );
    this.mirror(states, 'snapshot');
    this.listen('purchaseResult', shop.outcomeStream, ({ result, rewards }) => {
      // Only a disabled shop reaches the player from here; other failures are just logged, since
      // the checks in #allows have their own messages.
      if (result === 'shopDisabled') this.addEvent({ kind: 'disabled' });
      else if (result !== 'success') this.logDebug(`Shop purchase refused: ${result}`);
      else if (rewards.length > 0) void reveal.present(rewards);
      else this.logWarning('Shop purchase succeeded without rewards');
    });
    this.listen('missingNames', shop.missingNamesStream, () => shop.askForNames());
    void sound.play(HalloweenSound.eventPageDefault);
    // Opened last, when the listeners for its streams are in place.
    void shop.open();
  }

  select(selectedProductId: number): void {
    this.change({ selectedProductId });
  }

  requestPurchase(): void {
    const product = selectedProduct(this.state);
    // One step is the smallest quantity that purchase accepts, so the dialog does not open when
    // not even that is allowed.
    if (product && this.#allows(product, product.step)) {
      this.addEvent({ kind: 'openQuantity', product });
    }
  }

  /** True when the purchase was sent. */
  async purchase(productId: number, quantity: number): Promise<boolean> {
    const product = productById(this.state, productId);
    // Looked up in the current state, so a product that has left the shop cannot be bought from a
    // dialog still open. The pending flag stops a second purchase during the first.
    if (!product || quantity <= 0 || this.state.isPurchasing) return false;
    // With a step of 5, a quantity of 12 leaves 2 and is turned down. NaN passes the check above
    // but ends here too.
    if (quantity % product.step !== 0) {
      this.logWarning(
        `Shop purchase quantity ${quantity} is not a multiple of step ${product.step}`,
      );
      return false;
    }
    return this.#allows(product, quantity) && this.shop.purchase(productId, quantity);
  }

  cancelPurchase(productId: number, quantity: number): void {
    void this.shop.cancelPurchase(productId, quantity);
  }

  /** Tells the player why not. */
  #allows(product: HalloweenShopProduct, quantity: number): boolean {
    const { limit } = product;
    let message: Refusal | undefined;
    // The limit comes before the balance and only one message is sent: with 3 remaining, a
    // quantity of 5 reports the limit even if the balance is also too small. A product without a
    // limit is checked for cost alone.
    if (limit && quantity > limit.remaining) message = limitMessages[limit.kind];
    else if (HalloweenShopProduct.costOf(product, quantity) > this.state.balance) {
      message = 'halloweenShopNotEnoughCurrency';
    }
    if (message) this.addEvent({ kind: 'refused', message });
    return !message;
  }
}
