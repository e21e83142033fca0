/*
 * Carries the state of the match interactors to the widgets. The duel and race cubits mirror a
 * state stream and also pass on announcements as one-time events, kept apart from state; the
 * banner cubit has state only.
 */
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
    this.listen('dark_duel_announcements', duel.announcements, (it) => this.addEvent(it));
  }
}

export class HellRaceCubit extends EventsBloc<HellRaceState, MatchAnnouncement> {
  constructor(race: HellRaceInteractor) {
    // There is no data at first, so the race overlay draws nothing until the interactor's state
    // brings some.
    super({ clock: { kind: 'idle' } });
    this.mirror(race.stateStream, 'hell_race');
    this.listen('hell_race_announcements', race.announcements, (it) => this.addEvent(it));
  }
}

export class EventNotificationsCubit extends BaseBloc<EventNotificationEntry | undefined> {
  /**
   * The interactor is a public field because useAnnouncer shows and clears banners through it.
   */
  constructor(readonly banners: EventNotificationsInteractor) {
    super(undefined);
    this.mirror(banners.currentStream, 'event_notification');
  }
}
