/*
 * Loads the configured starter skins and keeps them for the cubit, which reads them without
 * waiting. load() fetches the content as text, has it parsed in a worker, and then filters and
 * orders the result.
 */
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { parseListInBackground } from '#core/http/background-json-parser.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { StarterSkinIdsProvider } from '#core/remote-config/starter-skin-ids-provider.ts';
import {
  contentObjectTypes,
  type GameObjectContentDatasource,
} from '#game/core/omp-content/game-object-content-datasource.ts';
import type { StarterSkinEntity } from './starter-skin-entity.ts';

class StarterSkinsUnavailableNonFatalException extends NonFatalException {}

/** The skins that a new character can have; they are loaded before its creation opens. */
export class StarterSkinsInteractor extends Loggable {
  /**
   * Empty until a load succeeds; a failed load leaves the earlier list in place.
   */
  #skins: readonly StarterSkinEntity[] = [];

  constructor(
    private readonly content: GameObjectContentDatasource,
    private readonly idsProvider: StarterSkinIdsProvider,
    private readonly initData: GameInitDataInteractor,
  ) {
    super();
  }

  get skins(): readonly StarterSkinEntity[] {
    return this.#skins;
  }

  /** In the configured order. Fails when none is usable. */
  async load(): Promise<readonly StarterSkinEntity[]> {
    // Read once, so the request and the ordering below use the same ids.
    const { ids } = this.idsProvider;
    const text = await this.content.getGameObjects(
      contentObjectTypes.skin,
      this.initData.data.language,
      { ids },
    );
    const all = await parseListInBackground<StarterSkinEntity | undefined>(
      text,
      () => new Worker(new URL('./starter-skins.worker.ts', import.meta.url), { type: 'module' }),
    );
    // Keyed by number, so of two entries with the same one the later stays. Both unusable and
    // repeated entries make the map smaller: five entries with one unusable and one repeated are
    // logged as 2 of 5 dropped.
    const usable = new Map(all.filter((skin) => !!skin).map((skin) => [skin.clientObjectId, skin]));
    if (usable.size < all.length) {
      this.logWarning(
        `[StarterSkinsInteractor] dropped ${all.length - usable.size} of ${all.length} starter skins as unusable`,
      );
    }
    // The ids set the order, and one without a usable skin adds nothing: ids 217, 218, 225 with
    // skins 218 and 217 give 217, 218.
    const skins = ids.flatMap((id) => usable.get(id) ?? []);
    if (skins.length === 0) {
      const requestedIds = `[${ids.join(', ')}]`;
      this.logWarning(`[StarterSkinsInteractor] no usable starter skins for ids ${requestedIds}`);
      throw new StarterSkinsUnavailableNonFatalException({ requestedIds });
    }
    this.#skins = skins;
    return skins;
  }
}
