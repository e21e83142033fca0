/*
 * Runs the cubit and the real manager over hand-made vibrators, so that the patterns sent and the
 * errors logged can be compared exactly.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import type { Vibrator } from '#platform/device/vibrator.ts';
import { HapticCubit } from './haptic-cubit.ts';
import { HapticManager } from './haptic-manager.ts';
import { hapticModeOfTypeId } from './haptic-mode.ts';

const cubitOf = (vibrator: Vibrator) => new HapticCubit(new HapticManager(vibrator));

test('a device vibrates as it is asked to; one without a vibrator is left alone', () => {
  const vibrations: (readonly number[])[] = [];
  const vibrate = (pattern: readonly number[]) => vibrations.push(pattern);
  cubitOf({ exists: true, vibrate }).vibrate('success');
  // The same recorder is used here, so a pattern sent by mistake would show up as a second entry.
  cubitOf({ exists: false, vibrate }).vibrate('success');
  expect(vibrations).toEqual([[15, 70, 30]]);
});

test('a vibrator that fails is reported and disturbs nobody', () => {
  const vibrate = () => {
    throw new Error('busy');
  };
  // The test would fail here if the error got past the manager.
  cubitOf({ exists: true, vibrate }).vibrate('heavy');
  // Exactly one record is expected, with the original error quoted as the cause.
  expect(getIt.get(Talker).history.map(({ exception }) => String(exception))).toEqual([
    'HapticPlatformNonFatalException: Platform error: Failed to execute haptic feedback ' +
      '(cause: Error: busy)',
  ]);
});

test('the client names a vibration by number; one that nobody knows is light', () => {
  // Place 8 is 'light' itself; 42 and -1 lie outside the list of nine and fall back to it.
  expect([0, 3, 8, 42, -1].map(hapticModeOfTypeId)).toEqual([
    'success',
    'selection',
    'light',
    'light',
    'light',
  ]);
});
