/*
 * Carries the storage's reads and spendings to the back end under one path prefix and checks each
 * answer that is used against a schema, so a malformed one rejects instead of reaching the caller.
 * The item list is parsed in a worker, the smaller answers in place. Calls that dust or exchange
 * share one helper that marks them sentOnce.
 */
import * as v from 'valibot';
import { parseMapInBackground } from '#core/http/background-json-parser.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
import { integer } from '#core/json/schemas.ts';
import { newBadgeSchema } from '#game/core/catalogue/shop.ts';
import {
  type PlayerBalanceEntity,
  playerBalanceSchema,
} from '#game/core/currency/player-balance-entity.ts';
import type { WishBody } from '#game/core/spending/wishes-repository.ts';
import {
  type StorageItemEntity,
  type StorageResponseEntity,
  stackIdOf,
} from '../domain/storage-item.ts';

const dustResponse = v.object({ dustAdded: integer, dustBalance: integer });

/** The client applies one grant for each operation. */
const moveResponse = v.object({ operationIds: v.array(v.string()), transferred: integer });

const exchangeResponse = v.object({
  exchangedVc: integer,
  receivedVg: integer,
  vcBalance: integer,
  vgBalance: integer,
});

export type StorageDustResponse = v.InferOutput<typeof dustResponse>;
export type StorageExchangeResponse = v.InferOutput<typeof exchangeResponse>;

/** The storage's calls to the back end. */
export class StorageRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  /**
   * The answer is asked for as text, so that the JSON is parsed in the worker and not on the way
   * in.
   */
  async getStorageItems(lang: string): Promise<StorageResponseEntity> {
    const text = await this.#request('stacked', {
      query: { lang },
      responseType: 'text',
      extra: freshAnswer,
    });
    return parseMapInBackground(
      v.parse(v.string(), text),
      () => new Worker(new URL('./storage.worker.ts', import.meta.url), { type: 'module' }),
    );
  }

  async getNewBadge(): Promise<boolean> {
    return v.parse(newBadgeSchema, await this.#request('badges/new')).hasNewBadge;
  }

  async markAllSeen(): Promise<void> {
    await this.#request('seen/all', { method: 'POST' });
  }

  /**
   * dustValue must follow the spread: stackIdOf leaves a missing value undefined, while here it
   * goes out as 0.
   */
  async dustItem(item: StorageItemEntity, quantity: number): Promise<StorageDustResponse> {
    const data = { ...stackIdOf(item), dustValue: item.dustValue ?? 0, quantity };
    return v.parse(dustResponse, await this.#spend('stacked/dust', data));
  }

  async dustItems(storageItemIds: readonly string[]): Promise<StorageDustResponse> {
    return v.parse(dustResponse, await this.#spend('items/dust', { storageItemIds }));
  }

  /**
   * Goes through #request directly, so unlike dusting and exchange it carries no sentOnce mark.
   */
  async moveToInventory(data: WishBody) {
    return v.parse(
      moveResponse,
      await this.#request('stacked/inventory', { method: 'POST', data }),
    );
  }

  async getBalances(): Promise<PlayerBalanceEntity> {
    const answer = await this.#request('balances', { extra: freshAnswer });
    return v.parse(v.object({ balances: playerBalanceSchema }), answer).balances;
  }

  async exchangeVcToVg(velnoCoinsAmount: number): Promise<StorageExchangeResponse> {
    const answer = await this.#spend('balances/exchange/vc-to-vg', { velnoCoinsAmount });
    return v.parse(exchangeResponse, answer);
  }

  /**
   * Both ways of dusting and the exchange pass here, which keeps the mark on all of them.
   */
  #spend(name: string, data: object): Promise<unknown> {
    return this.#request(name, { method: 'POST', data, extra: sentOnce });
  }

  /**
   * The name is appended to the prefix, so 'seen/all' becomes 'api/v1/storage/seen/all'. The
   * options are spread last and would override the path or base URL if they held one. The data
   * comes back unchecked, so a caller that uses it has to parse it.
   */
  async #request(name: string, options?: RequestOptions): Promise<unknown> {
    const path = `api/v1/storage/${name}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
