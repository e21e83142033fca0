/*
 * Registers one shared service but a cubit per request, so that each host keeps its own state over
 * the same labels.
 */
import type { Registry } from '#core/di/locator.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { ActionLabelCubit } from './action-label-cubit.ts';
import { ActionLabelService } from './action-label-service.ts';

export function registerActionLabel(it: Registry) {
  it.singleton(ActionLabelService, [PlayerClient]);
  it.factory(ActionLabelCubit, [ActionLabelService]);
}
