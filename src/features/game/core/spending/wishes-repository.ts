import { v4 as uuid } from 'uuid';
import * as v from 'valibot';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { isRefusal } from '#core/http/outcome.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const storageKey = 'spending_wishes';
const keptMs = 24 * 3600 * 1000;

const wish = v.object({
  account: v.string(),
  /** What a repetition of the same wish has in common with it. */
  what: v.array(v.unknown()),
  body: v.looseObject({ idempotencyKey: v.string() }),
  since: v.number(),
});
const wishes = v.pipe(v.string(), v.parseJson(), v.array(wish));

type Wish = v.InferOutput<typeof wish>;
export type WishBody = Wish['body'];

/**
 * What a player wants to buy or to take, by a request with an idempotency key. It keeps its key and
 * its first body until the back end has carried it out or refused it, also over a restart: however
 * often it is sent, it is paid once.
 */
export class WishesRepository extends Loggable {
  protected override readonly logSource = 'payment';
  #wishes: readonly Wish[];

  constructor(
    private readonly prefs: SharedPrefsService,
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
    const stored = v.safeParse(wishes, prefs.get(storageKey, String));
    this.#wishes = stored.success ? stored.output : [];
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
  ): Promise<T> {
    const text = JSON.stringify(what);
    let wish = this.standing.find((it) => JSON.stringify(it.what) === text);
    if (!wish) {
      const body = { ...firstBody, idempotencyKey: uuid() };
      wish = { account: this.#account, what: [...what], body, since: Date.now() };
      await this.#keep([...this.#wishes, wish]);
    }
    try {
      const answer = await send(wish.body);
      await this.#forget(wish);
      return answer;
    } catch (error) {
      if (isRefusal(error)) await this.#forget(wish);
      throw error;
    }
  }

  get #account(): string {
    return this.accountStore.getAccountUuid() ?? '';
  }

  #forget(wish: Wish): Promise<void> {
    return this.#keep(this.#wishes.filter((it) => it !== wish));
  }

  async #keep(wishes: readonly Wish[]): Promise<void> {
    this.#wishes = wishes.filter((it) => Date.now() - it.since < keptMs);
    try {
      await this.prefs.save(storageKey, JSON.stringify(this.#wishes));
    } catch (error) {
      // On a full disk it holds at least until the process ends.
      this.logHandle(error, 'Failed to keep a wish');
    }
  }
}
