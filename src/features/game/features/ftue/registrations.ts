/*
 * Describes the tutorial as a game feature: its registrations, the skip route, the overlay around
 * the game and two status flags taken from the cubit. `isTutorialStepActive` follows the step
 * alone, so it is already true while `placeStep` still waits for the anchor and nothing is drawn.
 */
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { CasesRepository } from '#game/features/cases/data/cases-repository.ts';
import { FtueService } from './data/ftue-service.ts';
import { CaseTutorialInteractor } from './domain/case-tutorial-interactor.ts';
import { FtueInteractor } from './domain/ftue-interactor.ts';
import { FtueCubit } from './presentation/ftue-cubit.ts';
import { FtueOverlay } from './presentation/ftue-overlay.tsx';
import { skipTutorialConfirmRoute } from './presentation/skip-tutorial-confirm-route.ts';

/** The launcher starts the tutorial, so its state is registered from the start (`registerGame`). */
export const ftue: GameFeature = {
  register(it) {
    it.singleton(CaseTutorialInteractor, [FtueInteractor, FtueService, CasesRepository]);
    // The list holds the constructor's dependencies in the order of its parameters.
    it.factory(FtueCubit, [FtueInteractor]);
  },
  gameRoutes: [skipTutorialConfirmRoute],
  surrounds: FtueOverlay,
  blocs: [FtueCubit],
  status: [
    statusOf(FtueCubit, ({ currentStep, canSkipTutorial }) => ({
      isTutorialStepActive: !!currentStep,
      canSkipTutorial,
    })),
  ],
  overlayOwners: [{ place: 8, owner: FtueInteractor }],
};
