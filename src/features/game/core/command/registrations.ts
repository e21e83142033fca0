/*
 * Registers the command service as one shared instance over the player client, and its cubit
 * through a factory that takes that service.
 */
import type { Registry } from '#core/di/locator.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { CommandCubit } from './command-cubit.ts';
import { CommandService } from './command-service.ts';

export function registerCommand(it: Registry) {
  it.singleton(CommandService, [PlayerClient]);
  it.factory(CommandCubit, [CommandService]);
}
