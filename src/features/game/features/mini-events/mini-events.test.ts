/*
 * Drives the services and interactors with a fake clock and reads the outcome mostly through the
 * cubits that the screens use. Time moves only when a test advances it, so lifetimes can be
 * checked to the millisecond.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { FamilyWarService } from './data/family-war-service.ts';
import { DarkDuelInteractor } from './domain/dark-duel-interactor.ts';
import { EventNotificationsInteractor } from './domain/event-notifications-interactor.ts';
import { HellRaceInteractor } from './domain/hell-race-interactor.ts';
import {
  DarkDuelCubit,
  EventNotificationsCubit,
  HellRaceCubit,
} from './presentation/match-cubits.ts';

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }));
test('the family war is sorted without its invalid entries, also when lists are short', () => {
  const war = new FamilyWarService();
  // The empty name goes despite its 9, and C for its score of -1. D lies past the end of both
  // other lists and gets white and 0.
  war.update(true, ['A', '', 'B', 'C', 'D'], [1, 2, 3], [5, 9, 7, -1], 60);
  expect(war.latest.value.families).toEqual([
    { name: 'B', color: 3, score: 7 },
    { name: 'A', color: 1, score: 5 },
    { name: 'D', color: 0xffffffff, score: 0 },
  ]);
});

test('a banner lives its own time, and a clearing spares the one that it names', () => {
  const banners = new EventNotificationsInteractor();
  const shown = new EventNotificationsCubit(banners);
  banners.show({ seconds: 1 });
  // The countdown has 500 ms left when Victory replaces it, and its timer must not end Victory.
  vi.advanceTimersByTime(1000);
  banners.show({ title: 'Victory' });
  // Refused, so it neither replaces Victory nor takes a number: the entry below is still 2.
  banners.show({ seconds: 0 });
  banners.clear({ title: 'Victory' });
  vi.advanceTimersByTime(5999);
  expect(shown.state).toEqual({ content: { title: 'Victory' }, number: 2 });
  vi.advanceTimersByTime(1);
  expect(shown.state).toBeUndefined();
  banners.show({ title: 'Fight' });
  banners.clear({ title: 'Victory' });
  expect(shown.state).toBeUndefined();
});

test('the kill feed holds the last three kills, each for five seconds', () => {
  const duel = new DarkDuelInteractor();
  const shown = new DarkDuelCubit(duel);
  const victims = () => shown.state.killFeed.map(({ victimName }) => victimName).join('');
  // Kills come at 0, 1, 3 and 4 seconds, the empty name being refused. The fourth pushes out a,
  // and b ends at 6 seconds, one second after the loop.
  for (const victim of ['a', 'b', '', 'c', 'd']) {
    duel.addKill('Ana', victim, false);
    vi.advanceTimersByTime(1000);
  }
  expect(victims()).toBe('dcb');
  vi.advanceTimersByTime(1000);
  expect(victims()).toBe('dc');
  duel.updateMatchInfo(0, 1, 2, 6, 90);
  duel.resetOverlay();
  expect([shown.state, vi.getTimerCount()]).toEqual([{ killFeed: [] }, 0]);
});

test.each<[Parameters<DarkDuelInteractor['updateMatchInfo']>]>([
  [[0, 0, 0, 6, 9]],
  [[0, 0, 7, 6, 9]],
  [[-1, 0, 1, 6, 9]],
])('the duel refuses %j', (args) => {
  const duel = new DarkDuelInteractor();
  duel.updateMatchInfo(...args);
  expect(new DarkDuelCubit(duel).state.stats).toBeUndefined();
  expect(getIt.get(Talker).history.at(-1)?.message).toContain('halloweenDuel:updateMatchInfo');
});

test('a race that is joined late runs on its own clock until the finish', () => {
  const race = new HellRaceInteractor();
  const shown = new HellRaceCubit(race);
  const heard: string[] = [];
  race.announcements.subscribe(({ kind }) => heard.push(kind));
  // Starts the clock 95 seconds back, at 905,000; the stop at 1,002,500 thus gives 97,500.
  race.update(3, 8, 1, 9, 95, 40);
  vi.advanceTimersByTime(2500);
  // Zero lifts the deadline, 30 sets it and is announced, 29 only moves it, and the last is over
  // the limit and ignored.
  for (const finishSeconds of [0, 30, 29, 315_360_001]) race.update(2, 8, 2, 9, 200, finishSeconds);
  race.showFinishBanner(0);
  expect(shown.state.clock.kind).toBe('running');
  race.showFinishBanner(2);
  expect(shown.state.clock).toEqual({ kind: 'stopped', elapsed: 97_500 });
  expect(shown.state.data?.finishDeadline).toEqual(new Date(Date.now() + 29_000));
  expect(heard).toEqual(['eliminationStart', 'finish']);
});
