/*
 * Keeps the event's goods and closing time, and adds names and other content that must be looked
 * up asynchronously. Every message that changes the goods joins one promise chain, so a slow
 * lookup holds back later ones instead of being overtaken. Subscribers see just the goods that
 * have a name; while some lack one, a timer stream signals when to call askForNames, with growing
 * pauses. Purchases bypass the chain and use the base class's claim handling.
 */
import { BehaviorSubject, EMPTY, map, switchMap, timer } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { requestExtras } from '#core/http/request-extras.ts';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { GameReward, GameRewardDetails } from '#game/core/rewards/game-reward.ts';
import { hasName } from '#game/core/rewards/game-reward-look.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type { HalloweenActivityService } from '../data/halloween-activity-service.ts';
import { ClaimInteractor, excerpt } from './claim-interactor.ts';
import { HalloweenShopProduct } from './halloween-shop-product.ts';

/** By their codes on the wire. */
const results = [
  'success',
  'limitReached',
  'notEnoughCurrency',
  'shopClosed',
  'shopDisabled',
  'inventoryFull',
  'unavailable',
] as const;

export interface HalloweenShopSnapshot {
  readonly products: readonly HalloweenShopProduct[];
  readonly closesAt: Date;
}

const isNamed = ({ details }: HalloweenShopProduct) => hasName(details);

/** Nothing is sold without its name, and there is no shop while none of its goods has one. */
function onSale(snapshot: HalloweenShopSnapshot): HalloweenShopSnapshot | undefined {
  // An empty catalogue passes as an empty shop, and a partly named one passes shortened: with two
  // nameless items and one named, one is shown.
  const products = snapshot.products.filter(isNamed);
  const isNameless = products.length === 0 && snapshot.products.length > 0;
  return isNameless ? undefined : { ...snapshot, products };
}

/**
 * The pause doubles with each repeat up to the cap: 3, 6, 12, 24, 48 seconds, then 60 where 96
 * would follow.
 */
const firstPause = 3000;
const longestPause = 60_000;

/**
 * The amount is part of the key, so the same reward in two amounts is looked up separately.
 */
const keyOf = ({ type, id, amount }: GameReward) => `${type} ${id} ${amount}`;

/** The event's shop. The client owns the catalogue, the limits and the purchase itself. */
export class HalloweenShopInteractor extends ClaimInteractor<
  (typeof results)[number],
  { productId: number; quantity: number }
> {
  protected override readonly logSource = 'halloweenShop';
  readonly #snapshot = new BehaviorSubject<HalloweenShopSnapshot | undefined>(undefined);
  readonly #contents = new Map<string, GameRewardDetails>();
  #contentLanguage: string | undefined;
  #updates = Promise.resolve();
  /** How often names were asked for again since the shop was opened. */
  #repeats = 0;

  readonly snapshotStream = this.#snapshot.pipe(map((snapshot) => snapshot && onSale(snapshot)));

  /** Tells when it is time to ask again for names that are missing. */
  readonly missingNamesStream = this.#snapshot.pipe(
    switchMap((snapshot) =>
      snapshot?.products.every(isNamed) === false
        ? timer(Math.min(firstPause * 2 ** this.#repeats, longestPause))
        : EMPTY,
    ),
  );

  constructor(
    private readonly service: HalloweenActivityService,
    private readonly rewards: GameRewardsInteractor,
    private readonly initData: GameInitDataInteractor,
  ) {
    super('HalloweenShopInteractor', results, 'purchase');
  }

  async open(): Promise<void> {
    this.onTabOpened();
    this.#repeats = 0;
    await this.service.call('onOpen');
  }

  onShop(closeSeconds: number, raw: readonly unknown[]): void {
    // Taken before queueing, since the countdown runs from the message's arrival and not from the
    // end of earlier lookups.
    const arrival = new Date();
    this.#enqueue(async () => {
      // One malformed product rejects the whole message and leaves the former goods, while a
      // well-formed one with an unknown reward is merely left out.
      if (!raw.every(HalloweenShopProduct.isWellFormed)) {
        this.warn(`sendShop: malformed products, ignored: ${excerpt(raw)}`);
        return;
      }
      const parsed = raw.flatMap((product) => HalloweenShopProduct.tryFromRaw(product) ?? []);
      if (parsed.length < raw.length) {
        this.warn(`sendShop: products with unknown rewards skipped: ${excerpt(raw)}`);
      }
      const previous = this.#snapshot.value?.closesAt;
      const closesAt = CountdownTime.fromRemaining(closeSeconds, previous, { now: () => arrival });
      const products = await this.#withContent(parsed);
      this.debug(`sendShop: ${products.length} products, closeSeconds=${closeSeconds}`);
      this.#snapshot.next({ products, closesAt });
    });
  }

  askForNames(): void {
    this.#enqueue(async () => {
      // Read inside the queued step, so that it includes updates that were ahead in the queue.
      const snapshot = this.#snapshot.value;
      if (!snapshot) return;
      const products = await this.#withContent(snapshot.products);
      // Must come before next(): missingNamesStream computes its pause from this count while the
      // value is being emitted.
      this.#repeats++;
      this.#snapshot.next({ ...snapshot, products });
    });
  }

  onProduct(raw: unknown): void {
    this.#enqueue(async () => {
      const snapshot = this.#snapshot.value;
      const parsed = HalloweenShopProduct.tryFromRaw(raw);
      if (!snapshot) {
        this.warn(`sendProduct before sendShop, ignored: ${excerpt(raw)}`);
      } else if (!parsed) {
        this.warn(`sendProduct: malformed product or unknown reward, ignored: ${excerpt(raw)}`);
      } else if (!snapshot.products.some(({ id }) => id === parsed.id)) {
        this.warn(`sendProduct: product ${parsed.id} is not in the shop, ignored`);
      } else {
        // The default merely satisfies the type, as one product in gives one product out.
        const [product = parsed] = await this.#withContent([parsed]);
        this.debug(`sendProduct: ${product.id}, limit=${JSON.stringify(product.limit ?? null)}`);
        const products = snapshot.products.map((old) => (old.id === product.id ? product : old));
        this.#snapshot.next({ ...snapshot, products });
      }
    });
  }

  /** True when the purchase was sent. */
  async purchase(productId: number, quantity: number): Promise<boolean> {
    if (quantity <= 0) {
      this.warn(`purchase: non-positive quantity ${quantity}`);
      return false;
    }
    const order = { productId, quantity };
    // The confirmation goes first, and the purchase follows only if that call gives a truthy
    // result.
    const send = async () =>
      (await this.service.call('purchaseConfirmResponse', { ...order, confirmed: true })) &&
      this.service.call('purchase', order);
    return this.request('purchase', order, send);
  }

  async cancelPurchase(productId: number, quantity: number): Promise<void> {
    // While a purchase is under way its confirmation may already be out, so no refusal is sent
    // after it.
    if (this.isPending) return;
    await this.service.call('purchaseConfirmResponse', { productId, quantity, confirmed: false });
  }

  override dispose(): void {
    this.#snapshot.complete();
    super.dispose();
  }

  /** Each update waits for its contents, yet they apply in the order they came. */
  #enqueue(update: () => Promise<void>): void {
    // The catch belongs to the stored promise: without it one rejected lookup would keep all later
    // updates from running.
    this.#updates = this.#updates.then(update).catch((error: unknown) => this.logHandle(error));
  }

  async #withContent(products: readonly HalloweenShopProduct[]): Promise<HalloweenShopProduct[]> {
    const { language } = this.initData.data;
    // Content belongs to one language, so a change empties the cache before the missing entries
    // are worked out.
    if (language !== this.#contentLanguage) this.#contents.clear();
    this.#contentLanguage = language;
    const missing = products
      .map(({ details }) => details.reward)
      .filter((reward) => !this.#contents.has(keyOf(reward)));
    // What has no content is asked for again: the HTTP client need only repeat the first question.
    const extra = this.#snapshot.value && { [requestExtras.disableRetry]: true };
    for (const details of await this.rewards.resolve(missing, extra)) {
      // A reward that came back without content is not cached, hence counts as missing next time.
      if (details.content) this.#contents.set(keyOf(details.reward), details);
    }
    return products.map((product) => ({
      ...product,
      details: this.#contents.get(keyOf(product.details.reward)) ?? product.details,
    }));
  }
}
