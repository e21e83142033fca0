/*
 * Ties the file check to the game: it registers the cubit with its interactor, adds a lazily
 * loaded modal route for the error dialog, and turns the cubit's state into a flag of the game's
 * status. The flag isFileCheckFailed is true for the status 'failed' and false for any other.
 */
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { FileCheckCubit } from './presentation/file-check-cubit.ts';

export const fileCheck: GameFeature = {
  register(it) {
    it.factory(FileCheckCubit, [FileIntegrityInteractor]);
  },
  routes: [
    appModalRoute(
      'FileIntegrityErrorModalRoute',
      lazy(() => import('./presentation/file-integrity-error-modal-page.tsx')),
    ),
  ],
  blocs: [FileCheckCubit],
  status: [statusOf(FileCheckCubit, ({ status }) => ({ isFileCheckFailed: status === 'failed' }))],
};
