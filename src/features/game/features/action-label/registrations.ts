/*
 * Registers the action label with the game host: the cubit that holds its state, the widget drawn
 * as its overlay, and ActionLabelService as an overlay owner at place 3.
 */
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { ActionLabelService } from '#game/core/action-label/action-label-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ActionLabelWidget } from './presentation/action-label-widget.tsx';

export const actionLabel: GameFeature = {
  blocs: [ActionLabelCubit],
  overlays: { actionLabel: ActionLabelWidget },
  overlayOwners: [{ place: 3, owner: ActionLabelService }],
};
