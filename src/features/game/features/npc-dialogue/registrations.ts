/*
 * Registers the dialogue's service, interactor and cubit, each built on the one before it, and
 * hands the overlay to the host as a HUD block. The interactor is a singleton, so each cubit that
 * the factory makes follows the same dialogue source.
 */
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { NpcDialogueService } from './data/npc-dialogue-service.ts';
import { NpcDialogueInteractor } from './domain/npc-dialogue-interactor.ts';
import { NpcDialogueCubit } from './presentation/npc-dialogue-cubit.ts';
import { NpcDialogueOverlay } from './presentation/npc-dialogue-overlay.tsx';

export const npcDialogue: GameFeature = {
  register(it) {
    it.singleton(NpcDialogueService, [PlayerClient]);
    it.singleton(NpcDialogueInteractor, [NpcDialogueService, GameLaunchInteractor]);
    it.factory(NpcDialogueCubit, [NpcDialogueInteractor]);
  },
  blocs: [NpcDialogueCubit],
  hudBlocks: { npcDialogue: NpcDialogueOverlay },
  overlayOwners: [{ place: 5, owner: NpcDialogueInteractor }],
};
