/*
 * Wires the quest tracker into the game, as a block of the HUD and as an owner of an overlay that
 * can be reset.
 */
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { QuestWidgetService } from './data/quest-widget-service.ts';
import { QuestWidgetInteractor } from './domain/quest-widget-interactor.ts';
import { QuestHudWidget } from './presentation/quest-hud-widget.tsx';
import { QuestWidgetCubit } from './presentation/quest-widget-cubit.ts';

export const quest: GameFeature = {
  register(it) {
    // One instance for all: with a second, the client's calls could change a quest that the HUD
    // does not watch.
    it.singleton(QuestWidgetInteractor);
    it.factory(QuestWidgetService, [PlayerClient]);
    it.factory(QuestWidgetCubit, [QuestWidgetInteractor, QuestWidgetService]);
  },
  hudBlocks: { quest: QuestHudWidget },
  overlayOwners: [{ place: 10, owner: QuestWidgetInteractor }],
};
