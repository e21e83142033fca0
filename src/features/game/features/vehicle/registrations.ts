/*
 * Shares one SpeedometerService between the client's calls and every cubit, and offers the
 * dashboard as the HUD block `speedometer`. Readings that arrive while no cubit exists are kept.
 */
import { CommandService } from '#game/core/command/command-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { SpeedometerService } from './data/speedometer-service.ts';
import { SpeedometerCubit } from './presentation/speedometer-cubit.ts';
import { SpeedometerWidget } from './presentation/speedometer-widget.tsx';

export const vehicle: GameFeature = {
  register(it) {
    it.singleton(SpeedometerService);
    it.factory(SpeedometerCubit, [SpeedometerService, CommandService]);
  },
  hudBlocks: { speedometer: SpeedometerWidget },
};
