/*
 * Sets up the cubit for collected rewards and the modal that shows them, publishes the cubit's
 * `rewards` as part of the game status, and ties the closing of the modal back to the cubit.
 */
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { GameRewardsCubit } from './presentation/game-rewards-cubit.ts';

const route = appModalRoute(
  'GameRewardsReceivedRoute',
  lazy(() => import('./presentation/game-rewards-received-page.tsx')),
);

export const rewards: GameFeature = {
  register(it) {
    it.factory(GameRewardsCubit, [GameRewardsInteractor, SoundInteractor]);
  },
  routes: [route],
  blocs: [GameRewardsCubit],
  status: [statusOf(GameRewardsCubit, ({ rewards }) => ({ rewards }))],
  // The name is compared first, so that the closing of another page doesn't dismiss the rewards.
  onPagePopped(name, read) {
    if (name === route.name) read(GameRewardsCubit).dismiss();
  },
};
