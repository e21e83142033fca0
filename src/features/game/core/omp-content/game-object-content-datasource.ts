import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { integer } from '#core/json/schemas.ts';

/** The kinds of game objects, by the codes that the back end knows. */
export const contentObjectTypes = { vehicle: 1, skin: 2 } as const;

const list = v.pipe(v.string(), v.nonEmpty());
const sortedIds = v.object({
  zezEdeduvAds: v.array(integer),
});

/**
 * What players see of the objects that the game client knows by number. Lists can be long: they
 * are given as text, for a background parser.
 */
export class GameObjectContentDatasource {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  getGameObjects(
    contentObjectType: number,
    lang: string,
    { id, ids }: { id?: number; ids?: readonly number[] },
  ): Promise<string> {
    return this.#getList('api/v1/content/game_objects', {
      content_object_type: contentObjectType,
      zez_ededuv_ad: id,
      zez_ededuv_ads: ids,
      lang,
    });
  }

  /** Rewards by the code of their type. */
  getContentEntries(
    type: number,
    lang: string,
    { ids, amount }: { ids?: readonly string[]; amount?: number },
    extra?: RequestOptions['extra'],
  ): Promise<string> {
    return this.#getList('api/v1/content/entries', { type, ids, amount, lang }, extra);
  }

  /** The same ids by rarity. */
  async sortGameObjectIds(ids: readonly number[], contentObjectType: number): Promise<number[]> {
    const data = await this.#request({
      method: 'POST',
      path: 'api/v1/content/game_objects/sort_ids',
      data: { zezEdeduvAds: ids, contentObjectType },
    });
    return v.parse(sortedIds, data).zezEdeduvAds;
  }

  async #getList(
    path: string,
    query: RequestOptions['query'],
    extra?: RequestOptions['extra'],
  ): Promise<string> {
    return v.parse(list, await this.#request({ path, query, extra, responseType: 'text' }));
  }

  async #request(options: RequestOptions): Promise<unknown> {
    return (await this.dio.request({ baseUrl: this.baseUrl, ...options })).data;
  }
}
