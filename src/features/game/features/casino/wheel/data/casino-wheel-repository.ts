/*
 * Turns raw data about the wheel into its entities. Prizes that are game objects are looked up
 * through the content source and parsed in a worker, while the info text is checked against a
 * schema on the spot. The two paths treat failure differently: a prize falls back to a common one,
 * but unreadable info is thrown to the caller.
 */
import * as v from 'valibot';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { parseListInBackground } from '#core/http/background-json-parser.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import {
  contentObjectTypes,
  type GameObjectContentDatasource,
} from '#game/core/omp-content/game-object-content-datasource.ts';
import { rarityTypeOf } from '#shared/models/rarity-type.ts';
import {
  isCurrency,
  type WheelInfoEntity,
  type WheelItemEntity,
} from '../domain/wheel-entities.ts';
import type { GameObjectDto } from './game-object-dto.ts';

class CasinoWheelEnrichNonFatalException extends NonFatalException {}
class CasinoWheelInfoParseNonFatalException extends NonFatalException {}

/**
 * The item code stands after the spread, so it wins over any entry of that name in the shared
 * table.
 */
const contentTypes = { ...contentObjectTypes, item: 3 };

const text = v.nullish(v.string(), '');
/**
 * Missing or null fields become empty strings and missing rewards an empty list. A wrong type,
 * such as a number for the chance, still fails.
 */
const info = v.object({ rewards: v.nullish(v.array(v.object({ name: text, chance: text })), []) });

export class CasinoWheelRepository extends Loggable {
  protected override readonly logSource = 'casinoWheel';

  constructor(
    private readonly content: GameObjectContentDatasource,
    private readonly initData: GameInitDataInteractor,
  ) {
    super();
  }

  /** Gives a prize its rarity and pictures. Never fails: without them it is a common one. */
  async enrich(item: WheelItemEntity): Promise<WheelItemEntity> {
    const { rewardType, rewardId } = item;
    // Currencies need no lookup and keep the rarity they came with.
    if (isCurrency(rewardType)) return item;
    try {
      const objects = await parseListInBackground<GameObjectDto>(
        await this.content.getGameObjects(contentTypes[rewardType], this.initData.data.language, {
          id: rewardId,
        }),
        () => new Worker(new URL('./game-objects.worker.ts', import.meta.url), { type: 'module' }),
      );
      // With rewardId 7, a reply holding 5 and 7 gives 7, and a reply holding only 5 gives 5. An
      // empty reply gives undefined and leads to the warning below.
      const object =
        objects.find(({ clientObjectId }) => clientObjectId === rewardId) ?? objects[0];
      if (object) {
        const rarity = rarityTypeOf(object.rarity);
        this.logDebug(`[CasinoWheelRepository] enrich rewardId=${rewardId}: rarity=${rarity}`);
        return {
          ...item,
          rarity: rarity === 'unknown' ? 'common' : rarity,
          iconUrl: object.icon?.url ?? undefined,
          imageUrl: object.productImage?.url ?? undefined,
        };
      }
      this.logWarning(
        `[CasinoWheelRepository] enrich: game object not found for rewardId=${rewardId}, fallback common`,
      );
    } catch (original) {
      this.logHandle(
        new CasinoWheelEnrichNonFatalException({ rewardId, original }),
        `[CasinoWheelRepository] enrich failed for rewardId=${rewardId}`,
      );
    }
    // Reached both when nothing was found and when the lookup failed, so the caller can count the
    // prize as done either way.
    return { ...item, rarity: 'common' };
  }

  parseInfo(json: string): WheelInfoEntity {
    try {
      // Broken JSON and a wrong shape both end in the same exception, which carries the raw text.
      return v.parse(info, JSON.parse(json));
    } catch (original) {
      throw new CasinoWheelInfoParseNonFatalException({ json, original });
    }
  }
}
