/*
 * Checks the chain from lifecycle observer through interactor and service to the client, by the
 * exact calls that a faked client receives.
 */
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { ClientJson } from '#game/core/client-interaction/client-json.ts';
import type { AppLifecycleState } from '#platform/device/app-lifecycle.ts';
import { GameSoundLifecycleObserver } from './game-sound-lifecycle-observer.ts';
import { SoundInteractor } from './sound-interactor.ts';
import { SoundService } from './sound-service.ts';

function soundOfClient() {
  const sent: string[] = [];
  // The fake answers a tick later, so that calls made in a row overlap as they would with a real
  // client.
  const service = new SoundService({
    async callMethod(method: string, args: []) {
      await Promise.resolve();
      sent.push(`${method} ${ClientJson.stringify(args)}`);
    },
  } as never);
  return { sent, sound: new SoundInteractor(service) };
}

test('a sound without an id is not played, and places are real numbers', async () => {
  const { sent, sound } = soundOfClient();
  await sound.play({ name: 'CasinoSound.lose', soundId: 7310 });
  await sound.play({ name: 'CasinoSound.none', soundId: 0 }, { isLoop: true });
  // Only `play` checks the id; a stop goes out even with 0.
  await sound.stop({ name: 'CasinoSound.none', soundId: 0 });
  expect(sent).toEqual([
    'game:playScriptSound [7310,0.0,0.0,0.0,false]',
    'game:stopScriptSound [0]',
  ]);
});

test('a burst of pauses becomes the latest state; a new client is told again', async () => {
  const { sent, sound } = soundOfClient();
  // All three set the state before the first queued call runs. That call therefore finds the last
  // value, and the other two find it already sent.
  void sound.setAudioPaused(true);
  void sound.setAudioPaused(false);
  await sound.setAudioPaused(true);
  expect(sent).toEqual(['game:setAudioPaused [true]']);
  await sound.syncAudioPausedAfterClientReady();
  expect(sent).toHaveLength(2);
});

test('the client is silent while the application is away', async () => {
  const { sent, sound } = soundOfClient();
  const changes = new Subject<AppLifecycleState>();
  // Already in the background: the first `start` pauses at once, the second must not subscribe
  // again.
  const observer = new GameSoundLifecycleObserver(sound, { changes, state: 'paused' });
  observer.start();
  observer.start();
  for (const state of ['detached', 'inactive'] as const) changes.next(state);
  // Sends nothing new, as the client is already paused; awaiting it lets the observer's own call
  // finish.
  await sound.setAudioPaused(true);
  changes.next('resumed');
  changes.next('resumed');
  await sound.setAudioPaused(false);
  expect(sent).toEqual(['game:setAudioPaused [true]', 'game:setAudioPaused [false]']);
  observer.dispose();
  expect(changes.observed).toBe(false);
});
