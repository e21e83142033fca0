/*
 * Registers the effect's interactor as a singleton, so that the client's calls and the cubit meet
 * on the same effect, and offers the icon with its card to the host as a HUD block.
 */
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { PlayerEffectInteractor } from './domain/player-effect-interactor.ts';
import { PlayerEffectCubit } from './presentation/player-effect-cubit.ts';
import { PlayerEffectHud } from './presentation/player-effect-hud.tsx';

export const playerEffect: GameFeature = {
  register(it) {
    it.singleton(PlayerEffectInteractor, [GameLaunchInteractor]);
    it.factory(PlayerEffectCubit, [PlayerEffectInteractor]);
  },
  blocs: [PlayerEffectCubit],
  hudBlocks: { playerEffect: PlayerEffectHud },
};
