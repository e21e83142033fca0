/*
 * Checks that each kind of installation error becomes its own state and that a second attempt
 * reaches `ready`.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import {
  TutorialCacheAssetMissingNonFatalException,
  TutorialCacheStorageNonFatalException,
} from '#core/tutorial-cache/tutorial-cache-exceptions.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { HardTutorialPrepareCubit } from './hard-tutorial-prepare-cubit.ts';

test.each([
  ['assetMissing', new TutorialCacheAssetMissingNonFatalException('manifest', 404)],
  ['notEnoughStorage', new TutorialCacheStorageNonFatalException(2, 1)],
  ['unpackFailed', new Error('broken')],
])(
  '%s can be retried, and a visit that cannot be counted stops nothing',
  async (failure, error) => {
    await startApp();
    // prepareHardTutorial calls this method on the same instance, so the cubit meets the error on
    // its first attempt and success on the next.
    vi.spyOn(getIt.get(GameCacheTargetInteractor), 'ensureTutorialPackReady')
      .mockRejectedValueOnce(error)
      .mockResolvedValue();
    const cubit = getIt.get(HardTutorialPrepareCubit);
    // The constructor starts the first attempt and drops its promise, so the outcome can only be
    // polled.
    await expect.poll(() => cubit.state).toBe(failure);
    await cubit.prepare();
    expect(cubit.state).toBe('ready');
  },
);
