/*
 * Checks that a failing owner neither stops the pass nor goes unnoticed: the next one is reset,
 * and the failure is in the log history.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { GameOverlayResetInteractor } from './game-overlay-reset-interactor.ts';

test('an owner that fails does not keep the others from their reset', () => {
  // A class, not a literal, since the report takes `Banner` from the constructor's name.
  class Banner {
    resetOverlay() {
      throw new Error('no banner');
    }
  }
  let isReset = false;
  const chat = {
    resetOverlay() {
      isReset = true;
    },
  };
  new GameOverlayResetInteractor([new Banner(), chat]).reset();
  expect(isReset).toBe(true);
  expect(String(getIt.get(Talker).history.at(-1)?.exception)).toBe(
    'OverlayResetNonFatalException(participant: Banner, original: Error: no banner)',
  );
});
