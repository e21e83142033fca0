import type { Registry } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { CommandCubit } from './command-cubit.ts';
import { CommandService } from './command-service.ts';

export function registerCommand(it: Registry) {
  it.singleton(CommandService, [ClientInteraction]);
  it.factory(CommandCubit, [CommandService]);
}
