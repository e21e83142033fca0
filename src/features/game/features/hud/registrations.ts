import type { Registry } from '../../../../core/di/locator.ts';
import { PlayerService } from './data/player-service.ts';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';

export function registerHud(it: Registry) {
  it.singleton(PlayerService, () => new PlayerService(), { dispose: (player) => player.dispose() });
  it.factory(PlayerStatusesCubit, (get) => new PlayerStatusesCubit(get(PlayerService)));
}
