/*
 * Runs CardGesture through a table of finger movements under fake timers and checks which action,
 * if any, comes out. Each row presses at 0, makes its moves, waits and lifts.
 */
import { expect, test, vi } from 'vitest';
import { CardGesture } from './card-gesture.ts';

const at = (clientX: number, clientY = 0, pointerId = 1) => ({ pointerId, clientX, clientY });

test.each([
  { name: 'a quick lift', moves: [at(18)], ms: 149, action: 'tap' },
  { name: 'a slow lift', moves: [], ms: 999 },
  { name: 'staying', moves: [], ms: 1000, action: 'hold' },
  { name: 'a full swipe', moves: [at(70)], ms: 2000, action: 'swipe' },
  { name: 'a swipe taken back', moves: [at(70), at(69)], ms: 0 },
  { name: 'going backwards first', moves: [at(-20), at(100)], ms: 2000 },
  { name: 'going down first', moves: [at(15, 15), at(100)], ms: 0 },
  {
    name: 'a swipe from right to left',
    moves: [at(-70)],
    ms: 0,
    isRightToLeft: true,
    action: 'swipe',
  },
  { name: 'the move of another finger', moves: [at(100, 0, 2)], ms: 0, action: 'tap' },
])('$name gives $action', ({ moves, ms, isRightToLeft = false, action }) => {
  vi.useFakeTimers();
  const actions: string[] = [];
  const gesture = new CardGesture(
    () => {},
    (action) => actions.push(action),
  );
  // On a width of 200 a full swipe is 0.35 × 200 = 70 pixels, which is why 70 counts and 69 does
  // not.
  gesture.down(at(0), 200, isRightToLeft);
  // The second finger must neither replace the first nor start timers.
  gesture.down(at(0, 0, 2), 200, isRightToLeft);
  for (const move of moves) gesture.move(move);
  vi.advanceTimersByTime(ms);
  gesture.up(at(0));
  // A timer that survived the lift would fire here and add a second action.
  vi.runAllTimers();
  expect(actions).toEqual(action ? [action] : []);
});
