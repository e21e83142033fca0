/*
 * Registers what the in-game phone menu needs with the container and hands its routes, blocs and
 * status fields to the game. Most cubits are given as a class with a list of dependencies, so a
 * constructor and its list here have to change together. The notification and phone cubits turn up
 * again below: in a bloc list, and in the status, where the state of each becomes one named field,
 * hasUnreadMessages or isPhoneLeaving.
 */
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { BatteryInteractor } from '#core/device-services/battery-interactor.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerLocationInteractor } from '#game/core/player/player-location-interactor.ts';
import { PlayerProgressInteractor } from '#game/core/player/player-progress-interactor.ts';
import { FtueInteractor } from '#game/features/ftue/domain/ftue-interactor.ts';
import { GamePingInteractor } from '#game/features/game-ping/domain/game-ping-interactor.ts';
import { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';
import { PlayerMenuService } from './data/player-menu-service.ts';
import { MenuChipsInteractor } from './domain/menu-chips-interactor.ts';
import { MenuNotificationsInteractor } from './domain/menu-notifications-interactor.ts';
import { walletChipsInfoRoute } from './menu-routes.ts';
import { MenuLevelCubit } from './presentation/blocs/menu-level-cubit.ts';
import { MenuNotificationsCubit } from './presentation/blocs/menu-notifications-cubit.ts';
import { MenuPhoneCubit } from './presentation/blocs/menu-phone-cubit.ts';
import { MenuPhoneHeaderCubit } from './presentation/blocs/menu-phone-header-cubit.ts';
import { MenuPhoneScreenCubit } from './presentation/blocs/menu-phone-screen-cubit.ts';
import { MenuSectionsCubit } from './presentation/blocs/menu-sections-cubit.ts';
import { MenuWalletCubit } from './presentation/blocs/menu-wallet-cubit.ts';

export const menu: GameFeature = {
  register(it) {
    // A factory gives each asker its own service, so the chips interactor and a sections cubit do
    // not share an instance, and nothing kept in one is seen by the other.
    it.factory(PlayerMenuService, [PlayerClient]);
    it.singleton(MenuNotificationsInteractor);
    // Built at its first use and then shared, so wallet cubits that come and go work with the same
    // chips.
    it.lazySingleton(MenuChipsInteractor, [PlayerMenuService]);

    it.factory(MenuNotificationsCubit, [MenuNotificationsInteractor]);
    it.factory(MenuPhoneCubit, [AppImageProviderFactory]);
    it.factory(MenuPhoneScreenCubit);
    it.factory(MenuPhoneHeaderCubit, [ServerTimeInteractor, GamePingInteractor, BatteryInteractor]);
    it.factory(MenuLevelCubit, [PlayerProgressInteractor]);
    it.factory(MenuWalletCubit, [
      PlayerCurrencyInteractor,
      MenuChipsInteractor,
      PlayerLocationInteractor,
    ]);
    // Written out as a function because the last argument is a callback and not something the
    // container can look up. The callback asks for the tutorial at the time it is called, so the
    // cubit sees the step of that moment and not the one at its creation; outside the tutorial it
    // gets undefined, whatever ftueStep holds.
    it.factory(
      MenuSectionsCubit,
      (get) =>
        new MenuSectionsCubit(
          get(PlayerMenuService),
          get(CommandService),
          get(AghanimHubLaunchInteractor),
          () =>
            get(FtueInteractor).isTutorialInProgress ? get(FtueInteractor).ftueStep : undefined,
        ),
    );
  },
  routes: [
    screenRoute(
      'phone',
      lazy(() => import('./presentation/menu-phone-page.tsx')),
    ),
  ],
  gameRoutes: [walletChipsInfoRoute],
  gameBlocs: [{ place: 10, bloc: MenuNotificationsCubit }],
  blocs: [MenuPhoneCubit],
  status: [
    statusOf(MenuNotificationsCubit, (hasUnreadMessages) => ({ hasUnreadMessages })),
    statusOf(MenuPhoneCubit, (isPhoneLeaving) => ({ isPhoneLeaving })),
  ],
};
