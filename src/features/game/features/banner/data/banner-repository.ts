/*
 * Fetches banners and the list of available codes over HTTP, records impressions, and passes
 * banner events to the client. Language and gender are read from the init data at each fetch, so a
 * fetch after a change uses the new values. The HTTP methods pass their failures on to the caller,
 * while tell logs its own and swallows them. Answers are checked against the schemas before
 * anything leaves this class.
 */
import * as v from 'valibot';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import {
  type BannerEntity,
  type BannerListItemEntity,
  bannerListItemSchema,
  bannerSchema,
} from '../domain/banner.ts';

class BannerEventNonFatalException extends NonFatalException {}

type BannerEvent =
  'onQueueStarted' | 'onQueueFinished' | 'onClickBanner' | 'onClickButton' | 'onClose';

/** The back end's banners, in the player's language and for their gender, and what the client hears of them. */
export class BannerRepository extends Loggable {
  protected override readonly logSource = 'banner';

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly initData: GameInitDataInteractor,
    private readonly client: PlayerClient,
  ) {
    super();
  }

  /** Nothing when it is not offered to this player. */
  async getBanner(code: string): Promise<BannerEntity | undefined> {
    // Read anew for each request and not kept, which is why fetching again is enough after a
    // change of language.
    const { language: lang, gender } = this.initData.data;
    this.logDebug(`getBanner: code=${code}, lang=${lang}, gender=${gender}`);
    const answer = await this.#request('', { query: { code, lang, gender } });
    // The answer is a list of which the first entry counts; an empty one gives undefined. One
    // malformed entry makes parse throw.
    return v.parse(v.array(bannerSchema), answer)[0];
  }

  async getAvailableBanners(): Promise<BannerListItemEntity[]> {
    const { language: lang, gender } = this.initData.data;
    // Asked for as text so that the warnings below can quote the raw body. The price is a
    // JSON.parse of our own, which throws on a body that isn't JSON.
    const body = String(
      await this.#request('ids', { query: { lang, gender }, responseType: 'text' }),
    );
    const list: unknown = JSON.parse(body);
    const excerpt = body.slice(0, 200);
    if (!Array.isArray(list)) {
      this.logWarning(`getAvailableBanners: response is not a list, no banners: ${excerpt}`);
      return [];
    }
    // Entries are checked one by one, unlike in getBanner, so a malformed one costs only itself:
    // of five entries with one bad, four are returned and the warning counts 1.
    const banners = list
      .map((entry) => v.safeParse(bannerListItemSchema, entry))
      .flatMap((read) => (read.success ? [read.output] : []));
    const dropped = list.length - banners.length;
    if (dropped > 0) {
      this.logWarning(`getAvailableBanners: ${dropped} malformed banners skipped: ${excerpt}`);
    }
    this.logDebug(
      `getAvailableBanners: ${banners.length} available, lang=${lang}, gender=${gender}`,
    );
    return banners;
  }

  async recordImpression(code: string): Promise<void> {
    this.logDebug(`recordImpression: code=${code}`);
    // Encoding leaves these as they are, and they would lead to another path.
    if (['', '.', '..'].includes(code)) throw new RangeError(`Not a banner's code: "${code}"`);
    // A code is a single path segment: a/b becomes a%2Fb/impression. Unencoded, its slash would
    // split the path.
    const path = `${encodeURIComponent(code)}/impression`;
    await this.#request(path, { method: 'POST', responseType: 'text' });
  }

  /** Never fails. */
  async tell(eventType: BannerEvent, ...args: string[]): Promise<void> {
    this.logDebug(`[banner] ${eventType}: args=[${args.join(', ')}]`);
    try {
      // The await keeps a rejected call inside the try; returning the bare promise would let the
      // failure past the catch.
      await this.client.callMethod(`banner:${eventType}`, args);
    } catch (original) {
      this.logHandle(
        new BannerEventNonFatalException({ eventType, original }),
        `[banner] error ${eventType}`,
      );
    }
  }

  /**
   * Puts the given rest behind the common path; an empty one leaves the trailing slash. The body
   * comes back as unknown, for the caller to check.
   */
  async #request(below: string, options: RequestOptions): Promise<unknown> {
    const path = `api/v1/banners/${below}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
