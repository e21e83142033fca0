import type { GameFeature } from '#game/core/host/game-feature.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerService } from './data/player-service.ts';
import MainHudPage from './presentation/main-hud-page.tsx';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';

export const hud: GameFeature = {
  register(it) {
    it.singleton(PlayerService);
    it.factory(PlayerStatusesCubit, [PlayerService]);
  },
  routes: [screenRoute('hud', MainHudPage)],
  blocs: [PlayerStatusesCubit],
};
