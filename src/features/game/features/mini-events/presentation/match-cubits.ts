import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { DarkDuelInteractor, DarkDuelState } from '../domain/dark-duel-interactor.ts';
import type {
  EventNotificationEntry,
  EventNotificationsInteractor,
} from '../domain/event-notifications-interactor.ts';
import type { HellRaceInteractor, HellRaceState } from '../domain/hell-race-interactor.ts';
import type { MatchAnnouncement } from '../domain/match-announcement.ts';

export class DarkDuelCubit extends EventsBloc<DarkDuelState, MatchAnnouncement> {
  constructor(duel: DarkDuelInteractor) {
    super({ killFeed: [] });
    this.mirror(duel.stateStream, 'dark_duel_stats');
    this.cancelOnDispose(
      duel.announcements.subscribe((it) => this.addEvent(it)),
      'dark_duel_announcements',
    );
  }
}

export class HellRaceCubit extends EventsBloc<HellRaceState, MatchAnnouncement> {
  constructor(race: HellRaceInteractor) {
    super({ clock: { kind: 'idle' } });
    this.mirror(race.stateStream, 'hell_race');
    this.cancelOnDispose(
      race.announcements.subscribe((it) => this.addEvent(it)),
      'hell_race_announcements',
    );
  }
}

export class EventNotificationsCubit extends BaseBloc<EventNotificationEntry | undefined> {
  constructor(readonly banners: EventNotificationsInteractor) {
    super(undefined);
    this.mirror(banners.currentStream, 'event_notification');
  }
}
