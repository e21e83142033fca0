/*
 * Gives the host the pass's badge cubit, its HUD button and the status flag `hasPassReward`, which
 * is the cubit's boolean state and starts as false.
 */
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { VelnoPassBadgeCubit } from './presentation/velno-pass-badge-cubit.ts';
import { VelnoPassHudWidget } from './presentation/velno-pass-hud-widget.tsx';

export const velnoPass: GameFeature = {
  register: (it) => it.factory(VelnoPassBadgeCubit),
  gameBlocs: [{ place: 8, bloc: VelnoPassBadgeCubit }],
  hudBlocks: { passButton: VelnoPassHudWidget },
  status: [statusOf(VelnoPassBadgeCubit, (hasPassReward) => ({ hasPassReward }))],
};
