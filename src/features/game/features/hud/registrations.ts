import type { Registry } from '../../../../core/di/locator.ts';
import { ClientInteraction } from '../../core/client-interaction/client-interaction.ts';
import { HudService } from './data/hud-service.ts';
import { PlayerService } from './data/player-service.ts';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';

export function registerHud(it: Registry) {
  it.lazySingleton(HudService, (get) => new HudService(get(ClientInteraction)));
  it.singleton(PlayerService, () => new PlayerService(), { dispose: (player) => player.dispose() });
  it.factory(PlayerStatusesCubit, (get) => new PlayerStatusesCubit(get(PlayerService)));
}
