/*
 * Wires up the settings menu: how its service, repository and cubits are built, the route that
 * opens it, and the cubit that lives with the game. Each list of dependencies follows the order of
 * the constructor's parameters.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { TermsInteractor } from '#core/server-config/terms-interactor.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { LoadingGameService } from '#game/core/bootstrap/loading-game-service.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { SettingsMenuRepository } from './data/settings-menu-repository.ts';
import { SettingsMenuService } from './data/settings-menu-service.ts';
import { SettingsAccountCubit } from './presentation/settings-account-cubit.ts';
import { SettingsMenuCubit } from './presentation/settings-menu-cubit.ts';
import { settingsRoute } from './settings-routes.ts';

export const settingsMenu: GameFeature = {
  register(it) {
    // Has to be one shared instance. The wrapper pushes the client's calls into its subjects while
    // the cubit listens to them, and with separate instances those calls would reach nobody. The
    // repository and the cubits hold no such link, so factories do for them.
    it.singleton(SettingsMenuService, [PlayerClient]);
    it.factory(SettingsMenuRepository, [SettingsMenuService, SharedPrefsService]);
    it.factory(SettingsMenuCubit, [
      SettingsMenuService,
      SettingsMenuRepository,
      LoadingGameService,
    ]);
    it.factory(SettingsAccountCubit, [AccountStoreRepository, TermsInteractor, CommandService]);
  },
  gameRoutes: [settingsRoute],
  gameBlocs: [{ place: 2, bloc: SettingsMenuCubit }],
};
