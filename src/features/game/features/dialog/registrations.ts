/*
 * Wires the dialog feature into the game: its services, modal route, cubit, status, listener and
 * overlay owner. The interactor is reached both as overlay owner and through the cubit, so resets
 * and answers work on the same dialog.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { DialogService } from './data/dialog-service.ts';
import { DialogAnalyticsInteractor } from './domain/dialog-analytics-interactor.ts';
import { DialogInteractor } from './domain/dialog-interactor.ts';
import { DialogCanceller } from './presentation/dialog-canceller.ts';
import { DialogCubit } from './presentation/dialog-cubit.ts';

export const dialog: GameFeature = {
  register(it) {
    it.singleton(DialogService, [PlayerClient]);
    it.singleton(DialogAnalyticsInteractor, [AnalyticsInteractor]);
    // The list follows the order of the constructor's parameters. It has to be a singleton, since
    // the current dialog and the in-flight flag live in the instance.
    it.singleton(DialogInteractor, [
      DialogService,
      DialogAnalyticsInteractor,
      GameLaunchInteractor,
    ]);
    it.factory(DialogCubit, [DialogInteractor]);
  },
  routes: [
    appModalRoute(
      'OmpDialogRoute',
      lazy(() => import('./presentation/omp-dialog-page.tsx')),
    ),
  ],
  blocs: [DialogCubit],
  status: [statusOf(DialogCubit, (dialog) => ({ dialog }))],
  listeners: [DialogCanceller],
  overlayOwners: [{ place: 4, owner: DialogInteractor }],
  onPagePopped(routeName, read) {
    // A page closing over the game cancels the dialog, except for this one route. A system dialog
    // stays, as cancel skips it.
    if (routeName !== 'GameRewardsReceivedRoute') read(DialogCubit).cancel();
  },
};
