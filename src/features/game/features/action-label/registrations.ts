import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ActionLabelService } from './data/action-label-service.ts';
import { ActionLabelCubit } from './presentation/action-label-cubit.ts';
import { ActionLabelWidget } from './presentation/action-label-widget.tsx';

/** The launcher shows labels too, so their classes are registered from the start (`registerGame`). */
export const actionLabel: GameFeature = {
  blocs: [ActionLabelCubit],
  overlays: { actionLabel: ActionLabelWidget },
  overlayOwners: [{ place: 3, owner: ActionLabelService }],
};
