import * as v from 'valibot';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { Dio } from '#core/http/dio.ts';
import { integer } from '#core/json/schemas.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { ProductDataRequestNonFatalException } from '#game/core/purchase/domain/purchase-interactor.ts';

class OfferLoadNonFatalException extends NonFatalException {}

const text = v.nullish(v.string(), '');

/** The little that the client uses of a pack, in the order in which it gets it. */
const serverPack = v.object({
  items: v.nullish(
    v.array(
      v.object({
        sku: text,
        multiplier: v.nullish(integer, 1),
        quantity: text,
        price: text,
        price_old: text,
      }),
    ),
    [],
  ),
});

/** Fetches the packs that the client sells through screens of its own. */
export class OfferInteractor extends Loggable {
  protected override readonly logSource = 'offer';

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly initData: GameInitDataInteractor,
    private readonly client: PlayerClient,
  ) {
    super();
  }

  /** Never fails. Of a pack that can't be loaded the client hears nothing. */
  async requestProductData(offerId: number, isFemale: boolean): Promise<void> {
    // The server's country, not the store's.
    const { countryCode: country, language: lang } = this.initData.data;
    try {
      const { data } = await this.dio.request({
        baseUrl: this.baseUrl,
        path: `api/v1/packs/${offerId}`,
        query: { country, lang, gender: isFemale ? 'female' : 'male' },
      });
      await this.#reply(offerId, JSON.stringify(v.parse(serverPack, data)));
    } catch (original) {
      this.logHandle(
        new OfferLoadNonFatalException({ original }),
        '[OfferInteractor] error loading offer data',
      );
    }
  }

  async #reply(offerId: number, pack: string): Promise<void> {
    this.logDebug(`[purchaseFlow] sendProductDataReceived: offerId=${offerId}`);
    try {
      await this.client.callMethod('purchaseFlow:onProductDataReceived', [offerId, pack]);
    } catch (error) {
      this.logHandle(
        new ProductDataRequestNonFatalException(error),
        '[purchaseFlow] error sendProductDataReceived',
      );
    }
  }
}
