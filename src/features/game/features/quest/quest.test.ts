/*
 * Checks the rules of the quest tracker without an app or a client: how the end of the timer is
 * kept, which values are ignored, and where the phases of the countdown change.
 */
import { expect, test, vi } from 'vitest';
import { timerPhaseAt } from './domain/quest-widget-data.ts';
import { QuestWidgetInteractor } from './domain/quest-widget-interactor.ts';
import { QuestWidgetCubit } from './presentation/quest-widget-cubit.ts';

/**
 * Each call builds a new cubit, as for a panel that comes back. The service is not used by these
 * tests, so an empty object will do.
 */
const shownOf = (quest: QuestWidgetInteractor) => new QuestWidgetCubit(quest, {} as never).state;

test('a tracker that comes back counts to the same end, which only a real difference moves', () => {
  vi.useFakeTimers({ now: 0 });
  const quest = new QuestWidgetInteractor();
  quest.setTimer(300, 0, 60);
  vi.advanceTimersByTime(100_000);
  // 199 s left after 100 s points to 299 s, one second off the end already set, which therefore
  // stays.
  quest.setTimer(199, 0, 60);
  expect(shownOf(quest).timer?.endsAt).toEqual(new Date(300_000));
  quest.setTimer(197, 0, 60);
  expect(shownOf(quest).timer?.endsAt).toEqual(new Date(297_000));
});

test('invalid values change nothing, and completion leaves only the quest', () => {
  const quest = new QuestWidgetInteractor();
  quest.setQuest('Title', 'Text', 1);
  quest.updateDistance(5);
  // Type 3 is one past the last index of questKinds.
  quest.setQuest('Other', 'Text', 3);
  quest.setQuest('', 'Text', 0);
  quest.updateDistance(-1);
  quest.setProgress(0, 0);
  quest.setTimer(5, -1, 0);
  const content = { title: 'Title', text: 'Text', kind: 'side' };
  expect(shownOf(quest)).toEqual({ content, distanceMeters: 5 });
  quest.setTimer(5, 0, 0);
  quest.setCompleted();
  // toEqual passes over keys that hold undefined, as distanceMeters and timer do after
  // setCompleted; toStrictEqual would fail.
  expect(shownOf(quest)).toEqual({ content, progress: 'completed' });
});

test.each([
  [121_000, 120, 'hidden'],
  [120_999, 120, 'normal'],
  [900_000, 0, 'normal'],
  [30_999, 120, 'highlighted'],
])('with %i ms left and a window of %i s the countdown is %s', (left, secondsShow, phase) => {
  expect(timerPhaseAt({ endsAt: new Date(), secondsShow, secondsHighlight: 30 }, left)).toBe(phase);
});
