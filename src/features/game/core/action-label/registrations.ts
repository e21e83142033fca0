import type { Registry } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ActionLabelCubit } from './action-label-cubit.ts';
import { ActionLabelService } from './action-label-service.ts';

export function registerActionLabel(it: Registry) {
  it.singleton(ActionLabelService, [ClientInteraction]);
  it.factory(ActionLabelCubit, [ActionLabelService]);
}
