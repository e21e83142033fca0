import { BehaviorSubject, map } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { MainCacheDownloadInteractor } from '#core/game-file-download/main-cache-download-interactor.ts';
import { TutorialCacheStorageNonFatalException } from '#core/tutorial-cache/tutorial-cache-exceptions.ts';
import { TutorialCacheInteractor } from '#core/tutorial-cache/tutorial-cache-interactor.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { DownloadGameBloc } from './download-game-bloc.ts';

test('the tutorial starts without the files but not without its pack, whose error the pass leaves standing', async () => {
  const stream = new BehaviorSubject({ kind: 'fetchingHashes' });
  const pass = {
    stream,
    current: stream.value,
    readyStream: stream.pipe(map(() => false)),
    async ensureStarted() {},
  };
  const ensureReady = vi.fn().mockRejectedValue(new TutorialCacheStorageNonFatalException(2, 1));
  await startApp({
    standIns: [
      [MainCacheDownloadInteractor, pass],
      [TutorialCacheInteractor, { ensureReady }],
    ],
  });
  const launch = vi.spyOn(getIt.get(GameLaunchInteractor), 'launch').mockResolvedValue();
  getIt.get(GameCacheTargetInteractor).onTutorialStatusConfirmed('inProgress');
  const bloc = getIt.get(DownloadGameBloc);
  bloc.start(false);
  await expect.poll(() => bloc.state.kind).toBe('failed');
  stream.next({ kind: 'finalizing' });
  expect(bloc.state).toMatchObject({ errorType: 'tutorialPackStorage' });
  expect(launch).not.toHaveBeenCalled();

  ensureReady.mockResolvedValue(undefined);
  bloc.retry();
  await expect.poll(() => launch.mock.calls).toEqual([[{ kind: 'hardTutorial' }]]);
  expect(bloc.state.kind).toBe('startingClient');
});
