import type { Registry } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { HudService } from './data/hud-service.ts';
import { PlayerService } from './data/player-service.ts';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';

export function registerHud(it: Registry) {
  it.lazySingleton(HudService, [ClientInteraction]);
  it.singleton(PlayerService);
  it.factory(PlayerStatusesCubit, [PlayerService]);
}
