/*
 * Wires the HUD into the game: it registers the services, interactors and cubits with the locator,
 * and lists the route, blocs, status and overlay owner that the host picks up. Dependencies run
 * from the data services through the interactors to the cubits. The status entry derives
 * isClassicHud from HudCubit's hudType, so code outside the HUD can read the layout without
 * knowing that cubit.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BuildConfig } from '#core/build-config/build-config.ts';
import { Named } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { DisplayFrameTimingInteractor } from '#core/performance/display-frame-timing-interactor.ts';
import { PingService } from '#core/server/ping-service.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { BuildInfoCubit } from '#features/build-info-overlay/build-info-cubit.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerService } from '#game/core/player/player-service.ts';
import { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';
import { Battery } from '#platform/device/battery.ts';
import { HudDeviceInfoService } from './data/hud-device-info-service.ts';
import { HudServerInfoService } from './data/hud-server-info-service.ts';
import { HudService } from './data/hud-service.ts';
import { HudInteractor } from './domain/hud-interactor.ts';
import { QuestBadgeInteractor } from './domain/quest-badge-interactor.ts';
import { HudCubit } from './presentation/hud-cubit.ts';
import { HudDeviceInfoCubit } from './presentation/hud-device-info-cubit.ts';
import { HudServerInfoCubit } from './presentation/hud-server-info-cubit.ts';
import MainHudPage from './presentation/main-hud-page.tsx';
import { HudRealsCubit } from './presentation/modern/hud-reals-cubit.ts';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';
import { QuestBadgeCubit } from './presentation/quest-badge-cubit.ts';

export const hud: GameFeature = {
  register(it) {
    // The same HudInteractor is also named as an overlay owner below, so it has to be one shared
    // instance: a second one would hold its own state.
    it.singleton(HudInteractor, [DisplayFrameTimingInteractor]);
    it.factory(HudService, [PlayerClient]);
    // The list gives the constructor's arguments by position, so its order must match the
    // constructor of HudCubit.
    it.factory(HudCubit, [HudInteractor, HudService, AnalyticsInteractor, named.platformType]);
    it.factory(PlayerStatusesCubit, [PlayerService]);
    // Shared, because both HudServerInfoCubit and the build line further down read from this
    // service.
    it.lazySingleton(HudServerInfoService);
    it.factory(HudServerInfoCubit, [
      HudServerInfoService,
      GameInitDataInteractor,
      BuildConfig,
      ServerTimeInteractor,
    ]);
    // Built by a function instead of a dependency list, since Battery is created on the spot and
    // not taken from the locator.
    it.lazySingleton(
      HudDeviceInfoService,
      (get) =>
        new HudDeviceInfoService(new Battery(), get(PingService), get(ServerSelectRepository)),
    );
    it.factory(HudDeviceInfoCubit, [HudDeviceInfoService]);
    it.factory(HudRealsCubit, [PlayerCurrencyInteractor]);
    // Registered for its effect alone: the function returns nothing, and the Named key merely
    // gives the locator something to file it under. Creating it links the server info to the build
    // line.
    it.singleton(new Named('ClientVersionInBuildLine'), (get) => {
      const line = get(BuildInfoCubit);
      // Each server info that arrives passes its client version on to the build line. The
      // subscription is not kept, so nothing here ends it before the stream itself does.
      get(HudServerInfoService).serverInfoStream.subscribe(({ clientVersion }) =>
        line.showClientVersion(clientVersion),
      );
    });
    // One interactor serves each QuestBadgeCubit the factory makes, so they all mirror the same
    // unread flag.
    it.singleton(QuestBadgeInteractor);
    it.factory(QuestBadgeCubit, [QuestBadgeInteractor]);
  },
  routes: [screenRoute('hud', MainHudPage)],
  gameBlocs: [{ place: 11, bloc: QuestBadgeCubit }],
  blocs: [PlayerStatusesCubit, HudCubit],
  status: [statusOf(HudCubit, ({ hudType }) => ({ isClassicHud: hudType === 'classic' }))],
  overlayOwners: [{ place: 1, owner: HudInteractor }],
};
