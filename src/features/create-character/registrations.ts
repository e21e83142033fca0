/*
 * Registers the two classes behind character creation, with their constructor arguments in order.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { StarterSkinIdsProvider } from '#core/remote-config/starter-skin-ids-provider.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { GameObjectContentDatasource } from '#game/core/omp-content/game-object-content-datasource.ts';
import { CreateCharacterCubit } from './create-character-cubit.ts';
import { StarterSkinsInteractor } from './starter-skins-interactor.ts';

export function registerCreateCharacter(it: Registry) {
  // One shared instance is essential: load() fills it and the cubit reads its skins later. A fresh
  // one would be empty, and the cubit's constructor would throw.
  it.lazySingleton(StarterSkinsInteractor, [
    GameObjectContentDatasource,
    StarterSkinIdsProvider,
    GameInitDataInteractor,
  ]);
  // Each request gives a new cubit with empty names and no lock left from an earlier creation.
  it.factory(CreateCharacterCubit, [
    CharacterRepository,
    ServerSelectRepository,
    GameInitDataInteractor,
    AnalyticsInteractor,
    AnalyticsUserDataRepository,
    StarterSkinsInteractor,
  ]);
}
