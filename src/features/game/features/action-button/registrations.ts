/*
 * Wires the action button into the game. The interactor is a singleton because the client's calls
 * and the cubit must meet at the same icon stream; the HUD gets both forms of the widget by name.
 */
import { CommandService } from '#game/core/command/command-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { ActionButtonInteractor } from './domain/action-button-interactor.ts';
import { ActionButtonCubit } from './presentation/action-button-cubit.ts';
import {
  ActionButtonWidget,
  ModernActionButtonWidget,
} from './presentation/action-button-widget.tsx';

export const actionButton: GameFeature = {
  register(it) {
    it.singleton(ActionButtonInteractor);
    it.factory(ActionButtonCubit, [ActionButtonInteractor, CommandService]);
  },
  blocs: [ActionButtonCubit],
  hudBlocks: { actionButton: ActionButtonWidget, modernActionButton: ModernActionButtonWidget },
};
