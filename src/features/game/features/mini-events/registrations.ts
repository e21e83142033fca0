/*
 * Wires the mini-events into the game: it registers their objects and names the widgets, status
 * flags and overlay owners that the host picks up. Interactors and services are registered as
 * singletons, cubits as factories on top of them. Only the match cubits are listed under blocs,
 * since each HUD panel provides its own cubit. The overlay owners are the same three interactors
 * that stand behind the match cubits.
 */
import { CommandService } from '#game/core/command/command-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { FamilyWarService } from './data/family-war-service.ts';
import { GuaranaDeliveryService } from './data/guarana-delivery-service.ts';
import { MaterialsDeliveryService } from './data/materials-delivery-service.ts';
import { DarkDuelInteractor } from './domain/dark-duel-interactor.ts';
import { EventNotificationsInteractor } from './domain/event-notifications-interactor.ts';
import { HellRaceInteractor } from './domain/hell-race-interactor.ts';
import { DarkDuelOverlay } from './presentation/dark-duel-overlay.tsx';
import { EventNotificationOverlay } from './presentation/event-notification-overlay.tsx';
import { HellRaceOverlay } from './presentation/hell-race-overlay.tsx';
import {
  FamilyWarWidget,
  GuaranaDeliveryWidget,
  MaterialsDeliveryWidget,
} from './presentation/hud-panels.tsx';
import {
  DarkDuelCubit,
  EventNotificationsCubit,
  HellRaceCubit,
} from './presentation/match-cubits.ts';
import {
  FamilyWarCubit,
  GuaranaDeliveryCubit,
  MaterialsDeliveryCubit,
} from './presentation/panel-cubits.ts';

/** Matches that the client runs: the duel and the race, the family war and the two deliveries. */
export const miniEvents: GameFeature = {
  register(it) {
    // There must be one banner interactor: the announcer writes to it and the overlay reads from
    // it, each by way of a cubit, and the two meet only if they share it.
    it.singleton(EventNotificationsInteractor);
    it.singleton(DarkDuelInteractor);
    it.singleton(HellRaceInteractor);
    // The list names what the constructor takes, in the order of its parameters.
    it.factory(EventNotificationsCubit, [EventNotificationsInteractor]);
    it.factory(DarkDuelCubit, [DarkDuelInteractor]);
    it.factory(HellRaceCubit, [HellRaceInteractor]);

    // These services hold the latest values that the panel cubits start from, so a cubit built
    // later still finds them.
    it.lazySingleton(FamilyWarService);
    it.lazySingleton(GuaranaDeliveryService);
    it.lazySingleton(MaterialsDeliveryService);
    // The service comes first and the commands second, as in the constructor. The materials cubit
    // below sends no commands and so takes the service alone.
    it.factory(FamilyWarCubit, [FamilyWarService, CommandService]);
    it.factory(GuaranaDeliveryCubit, [GuaranaDeliveryService, CommandService]);
    it.factory(MaterialsDeliveryCubit, [MaterialsDeliveryService]);
  },
  blocs: [EventNotificationsCubit, DarkDuelCubit, HellRaceCubit],
  status: [
    statusOf(DarkDuelCubit, ({ stats }) => ({ isDuelShown: stats !== undefined })),
    statusOf(HellRaceCubit, ({ data }) => ({ isRaceShown: data !== undefined })),
  ],
  overlays: {
    darkDuel: DarkDuelOverlay,
    hellRace: HellRaceOverlay,
    eventNotification: EventNotificationOverlay,
  },
  hudBlocks: {
    familyWar: FamilyWarWidget,
    guaranaDelivery: GuaranaDeliveryWidget,
    materialsDelivery: MaterialsDeliveryWidget,
  },
  overlayOwners: [
    { place: 12, owner: HellRaceInteractor },
    { place: 13, owner: DarkDuelInteractor },
    { place: 14, owner: EventNotificationsInteractor },
  ],
};
