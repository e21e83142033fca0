/*
 * Asks the back end for the catalogue, the account and the novelty flag, and reports seen items,
 * through one private helper that adds the shop's path and unwraps the body. The small answers
 * that are used are checked here against their schemas, while the catalogue travels as text and is
 * parsed in a worker, which keeps a large one off the page's thread. Errors reach the caller
 * unchanged, except a 503 for the catalogue, which becomes an exception of its own.
 */
import * as v from 'valibot';
import { parseMapInBackground } from '#core/http/background-json-parser.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import {
  newBadgeSchema,
  type ShopAccountInfoEntity,
  type ShopEntity,
  shopAccountInfoSchema,
} from '#game/core/catalogue/shop.ts';
import { ShopUnavailableException } from '#game/core/catalogue/shop-exceptions.ts';

interface StoreQuery {
  platform: string;
  gender?: string | null;
  lang?: string | null;
  country?: string | null;
}

/** The shop's calls to the back end. */
export class ShopNewRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async loadShop(
    { platform, gender, lang, country }: StoreQuery,
    options?: Pick<RequestOptions, 'signal' | 'extra'>,
  ) {
    const query = { platform, gender, lang, country };
    try {
      const text = await this.#request('store', { ...options, query, responseType: 'text' });
      // Only that the answer is a string is checked here; the schema is served by the worker's
      // module.
      return await parseMapInBackground<ShopEntity>(
        v.parse(v.string(), text),
        () => new Worker(new URL('./shop.worker.ts', import.meta.url), { type: 'module' }),
      );
    } catch (error) {
      const isClosed = error instanceof DioException && error.response?.status === 503;
      throw isClosed ? new ShopUnavailableException() : error;
    }
  }

  async loadAccountInfo(signal?: AbortSignal): Promise<ShopAccountInfoEntity> {
    return v.parse(shopAccountInfoSchema, await this.#request('account/me', { signal }));
  }

  async getNewBadge(): Promise<boolean> {
    return v.parse(newBadgeSchema, await this.#request('badges/new')).hasNewBadge;
  }

  async markItemsSeen(storeItemIds: readonly string[]): Promise<void> {
    await this.#request('badges/seen', { method: 'POST', data: { storeItemIds } });
  }

  async #request(name: string, options?: RequestOptions): Promise<unknown> {
    const path = `api/v1/shop/${name}`;
    // The options are spread last, so a base URL or path among them would win over the ones set
    // here.
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
