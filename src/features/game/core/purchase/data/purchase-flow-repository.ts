/*
 * Carries purchases between the back end and the game client. The two HTTP methods check each
 * answer against a schema and reject when a required field is missing or of the wrong type. The
 * `send` methods tell the client how a purchase ended. No state is kept between the calls, so
 * their order is up to the caller.
 */
import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { WishBody } from '#game/core/spending/wishes-repository.ts';
import type { PurchaseExtra, PurchaseProvider } from '../domain/purchase-result.ts';

/**
 * The keys are `unknown` so that whatever the back end sends can be looked up without a check
 * first.
 */
const providersByCode = new Map<unknown, PurchaseProvider>([
  ['aghanim', 'aghanim'],
  ['google_play', 'google'],
  ['app_store', 'apple'],
]);

/**
 * A code that is missing, null or not in the map gives `unknown` instead of failing the whole
 * answer; `google_play` gives `google`.
 */
const providerResponse = v.object({
  provider: v.pipe(
    v.optional(v.unknown(), null),
    v.transform((code) => providersByCode.get(code) ?? 'unknown'),
  ),
  sku: v.nullish(v.string()),
  url: v.nullish(v.string()),
});
/**
 * An entry may be absent or null, and both pass the check, so the reader has to expect either.
 */
const entry = v.nullish(providerResponse);
const providersResponse = v.object({ default: entry, web: entry, google: entry, apple: entry });

/**
 * An unfamiliar `grantDestination` becomes undefined, so it can't make an answered purchase look
 * failed. Without `status` or `operationId` the answer is still rejected.
 */
const purchaseResponse = v.object({
  status: v.string(),
  operationId: v.string(),
  grantDestination: v.fallback(v.optional(v.picklist(['inventory', 'storage'])), undefined),
});

export type PurchaseProviderResponse = v.InferOutput<typeof providerResponse>;
export type PurchaseProvidersResponse = v.InferOutput<typeof providersResponse>;

interface PurchaseRequest {
  storeItemId: string;
  quantity: number;
  server: number;
  extra?: PurchaseExtra;
}

/**
 * Writes null for what isn't given, because JSON would leave out an undefined key. With a nickname
 * alone, the other three fields of `extra` are null; with no `extra` at all, the field itself is
 * null. A `hasInventorySlots` of false stays false, as defaults replace only undefined.
 */
export function purchaseBody({ extra, ...request }: PurchaseRequest) {
  const { hasInventorySlots = null, nickname = null, familyName = null } = extra ?? {};
  const simNumber = extra?.simNumber ?? null;
  return {
    ...request,
    extra: extra ? { hasInventorySlots, nickname, familyName, simNumber } : null,
  };
}

/**
 * These numbers go to the client as they are. Success is 0, so a code must not be tested for
 * truth.
 */
const resultCodes = { success: 0, failure: 1 };

/** What purchases ask of the back end and tell the client. Every failure reaches the caller. */
export class PurchaseFlowRepository extends Loggable {
  protected override readonly logSource = 'payment';

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly client: PlayerClient,
  ) {
    super();
  }

  async getProvider(storeItemId: string, platform: string, lang: string) {
    // Both values become parts of the path: unescaped, an id such as `a/b` would add a segment,
    // while `a%2Fb` stays one.
    const [item, kind] = [storeItemId, platform].map(encodeURIComponent);
    const path = `api/v1/shop/items/${item}/providers/${kind}`;
    const { data } = await this.dio.request({ baseUrl: this.baseUrl, path, query: { lang } });
    return v.parse(providersResponse, data);
  }

  async purchase(body: WishBody) {
    const { data } = await this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path: 'api/v1/purchase',
      data: body,
    });
    return v.parse(purchaseResponse, data);
  }

  sendPurchaseResultGp(result: keyof typeof resultCodes, sku: string): Promise<void> {
    this.logDebug(`sendPurchaseResult: code=${resultCodes[result]}, sku=${sku}`);
    // The client gets the arguments by place, the code first: a success for `x` is sent as `[0,
    // 'x']`.
    return this.client.callMethod('purchaseFlow:onPurchaseResult', [resultCodes[result], sku]);
  }

  /**
   * Carries no amount: it only signals that the balance is different.
   */
  sendBalanceChanged(): Promise<void> {
    this.logDebug('sendBalanceChanged');
    return this.client.callMethod('purchaseFlow:onBalanceChanged');
  }

  sendPurchaseSuccess(operationId: string): Promise<void> {
    this.logDebug(`sendPurchaseSuccess: operationId=${operationId}`);
    return this.client.callMethod('purchaseFlow:onPurchaseSuccess', [operationId]);
  }
}
