import { v4 as uuid } from 'uuid';
import * as v from 'valibot';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { ApiError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { isConflict, isRefusal, type Outcome } from '#core/http/outcome.ts';
import { Loggable } from '#core/log/loggable.ts';
import { readMoved } from '#core/storage/read-moved.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { SecureStorage } from '#platform/storage/secure-storage.ts';

const storageKey = 'spending_wishes';
const keptMs = 24 * 3600 * 1000;
const workMs = 5 * 60 * 1000;
/** After a conflict, for a copy of the request that the browser has sent by itself. */
const copyWorkMs = 3000;

/** With these a conflict counts at once. */
const clearCodes = ['INSUFFICIENT_FUNDS', 'SKU_NOT_FOUND'];

const wish = v.object({
  account: v.string(),
  /** What a repetition of the same wish has in common with it. */
  what: v.array(v.unknown()),
  body: v.looseObject({ idempotencyKey: v.string() }),
  since: v.number(),
});
const wishes = v.pipe(v.string(), v.parseJson(), v.array(wish));

export type Wish = v.InferOutput<typeof wish>;
export type WishBody = Wish['body'];

/** Whether the back end may still be working on the wish's first sending. */
export const isInWork = ({ since }: Wish) => Date.now() - since < workMs;

/**
 * What a player wants to buy or to take, by a request with an idempotency key. It keeps its key and
 * its first body until the back end has carried it out or refused it, also over a restart: however
 * often it is sent, it is paid once.
 */
export class WishesRepository extends Loggable {
  protected override readonly logSource = 'payment';
  #wishes: readonly Wish[] = [];
  readonly #repeated = new WeakSet<Wish>();
  #storing: Promise<unknown> = Promise.resolve();

  private constructor(
    private readonly storage: Pick<SecureStorage, 'read' | 'write'>,
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
  }

  static async restore(
    storage: Pick<SecureStorage, 'read' | 'write'>,
    prefs: SharedPrefsService,
    accountStore: AccountStoreRepository,
  ): Promise<WishesRepository> {
    const repository = new WishesRepository(storage, accountStore);
    try {
      const stored = v.safeParse(wishes, await readMoved(storage, prefs, storageKey));
      if (stored.success) repository.#wishes = stored.output;
    } catch (error) {
      repository.logHandle(error, 'Failed to read the wishes');
    }
    return repository;
  }

  /** What the signed-in player wants and nobody has answered. */
  get standing(): readonly Wish[] {
    const account = this.#account;
    return this.#wishes.filter((it) => it.account === account && Date.now() - it.since < keptMs);
  }

  /**
   * Sends what the player wants. `what` tells one wish from another: the server, the item, the
   * quantity, what was typed; nothing that the sale itself changes. `send` ends only when the answer
   * was read, and rejects otherwise.
   */
  async send<T>(
    what: readonly unknown[],
    firstBody: object,
    send: (body: WishBody) => Promise<T>,
  ): Promise<Outcome<T>> {
    const text = JSON.stringify(what);
    const standing = this.standing.find((it) => JSON.stringify(it.what) === text);
    if (standing) return this.repeat(standing, send);
    const body = { ...firstBody, idempotencyKey: uuid() };
    const wish = { account: this.#account, what: [...what], body, since: Date.now() };
    await this.#keep([...this.#wishes, wish]);
    return this.#attempt(wish, send);
  }

  /** Sends a wish again, unless it has been answered meanwhile. */
  repeat<T>(wish: Wish, send: (body: WishBody) => Promise<T>): Promise<Outcome<T>> {
    this.#repeated.add(wish);
    return this.#attempt(wish, send);
  }

  async #attempt<T>(
    wish: Wish,
    send: (body: WishBody) => Promise<T>,
    isAfterConflict = false,
  ): Promise<Outcome<T>> {
    // Another player may have signed in since.
    if (!this.standing.includes(wish)) {
      return { kind: 'unknown', error: new Error('Nobody wants this any more') };
    }
    try {
      const answer = await send(wish.body);
      await this.#forget(wish);
      return { kind: 'done', answer };
    } catch (error) {
      const isFirst = !this.#repeated.has(wish) || !isInWork(wish);
      if (!isRefusal(error, isFirst)) return { kind: 'unknown', error };
      const refusal = toAppError(error);
      const isClear = refusal instanceof ApiError && clearCodes.includes(refusal.type.code);
      if (isConflict(error) && !isClear && !isAfterConflict) {
        await new Promise((resolve) => setTimeout(resolve, copyWorkMs));
        return this.#attempt(wish, send, true);
      }
      await this.#forget(wish);
      return { kind: 'refused', error: refusal };
    }
  }

  get #account(): string {
    return this.accountStore.getAccountUuid() ?? '';
  }

  #forget(wish: Wish): Promise<void> {
    return this.#keep(this.#wishes.filter((it) => it !== wish));
  }

  /** Ends when the device has them too. */
  async #keep(wishes: readonly Wish[]): Promise<void> {
    this.#wishes = wishes.filter((it) => Date.now() - it.since < keptMs);
    const text = JSON.stringify(this.#wishes);
    const stored = this.#storing.then(() => this.storage.write(storageKey, text));
    // On a full disk they hold at least until the process ends.
    this.#storing = stored.catch((error: unknown) =>
      this.logHandle(error, 'Failed to keep a wish'),
    );
    await this.#storing;
  }
}
