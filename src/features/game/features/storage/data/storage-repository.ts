import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { requestExtras } from '#core/http/request-extras.ts';
import {
  type PlayerBalanceEntity,
  playerBalanceSchema,
} from '#game/core/currency/player-balance-entity.ts';
import { wholeNumber } from '#shared/models/product-values.ts';

const exchangeResponse = v.object({
  exchangedVc: wholeNumber,
  receivedVg: wholeNumber,
  vcBalance: wholeNumber,
  vgBalance: wholeNumber,
});

export type StorageExchangeResponse = v.InferOutput<typeof exchangeResponse>;

/** The storage's calls to the back end. */
export class StorageRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async getBalances(): Promise<PlayerBalanceEntity> {
    const answer = await this.#request('balances');
    return v.parse(v.object({ balances: playerBalanceSchema }), answer).balances;
  }

  async exchangeVcToVg(velnoCoinsAmount: number): Promise<StorageExchangeResponse> {
    const answer = await this.#spend('balances/exchange/vc-to-vg', { velnoCoinsAmount });
    return v.parse(exchangeResponse, answer);
  }

  /** Without an idempotency key, a repetition would spend twice. */
  #spend(name: string, data: object): Promise<unknown> {
    const extra = { [requestExtras.disableRetry]: true };
    return this.#request(name, { method: 'POST', data, extra });
  }

  async #request(name: string, options?: RequestOptions): Promise<unknown> {
    const path = `api/v1/storage/${name}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
