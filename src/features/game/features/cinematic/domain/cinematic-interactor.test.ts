/*
 * Drives the cinematic interactor through the started app with short scripts and checks what the
 * client hears and where the session ends up. The client's calls go in by name as in the game,
 * player events are given to the interactor directly, and time and the app's lifecycle are
 * simulated. Each test begins with request 7 already playing.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { startApp } from '#test/start-app.ts';
import { CinematicInteractor } from './cinematic-interactor.ts';

/** Request 7 is the intro, to be held at its end. */
async function playing() {
  // Starting as 'resumed' lets the watchdog run from the first play call.
  const lifecycle = { state: 'resumed', changes: new Subject<string>() };
  const app = await startApp({ standIns: [[AppLifecycle, lifecycle]] });
  // Time is faked only after the app has started. The performance clock is included because the
  // intro's length is measured with it.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] });
  const cinematic = getIt.get(CinematicInteractor);
  await app.call('cinematic:play', 7, 1, true);
  const steps: Record<string, (...numbers: number[]) => unknown> = {
    play: (id, type) => app.call('cinematic:play', id, type, false),
    stop: (id) => app.call('cinematic:stop', id),
    release: (id) => app.call('cinematic:release', id),
    reset: () => app.call('launcher:setOverlayToDefault'),
    // Player events always concern request 7, so after that request has ended they test how late
    // events are dropped.
    start: (seconds = 0) => cinematic.onPlaybackStarted(7n, seconds * 1000),
    end: () => cinematic.onPlaybackCompleted(7n),
    fail: () => cinematic.onPlaybackFailed(7n, new Error('no codec')),
    wait: (seconds = 0) => vi.advanceTimersByTime(seconds * 1000),
    pause: () => lifecycle.changes.next('paused'),
    resume: () => lifecycle.changes.next('resumed'),
  };
  async function run(script: string) {
    // "end, wait 4.9" becomes the steps ["end"] and ["wait", "4.9"], and the numbers are converted
    // just before the call.
    for (const [name = '', ...numbers] of script.split(', ').map((step) => step.split(' '))) {
      await steps[name]?.(...numbers.map(Number));
    }
  }
  const results = () =>
    app.sent.flatMap((text) => /^cinematic:onResult (.*)/.exec(text)?.[1] ?? []).join(' ');
  return { app, cinematic, run, results };
}

// The triples are request, type and result code: [8,2,1] is a refusal because 7 is still held, and
// [9,9,2] an unknown type, reported even while another request is active.
test.each([
  ['end, wait 4.9', '[7,1,0]', 'Holding'],
  ['end, wait 5', '[7,1,0]', 'Idle'],
  ['end, release 7', '[7,1,0]', 'Idle'],
  ['end, play 8 2, stop 7', '[7,1,0] [8,2,1]', 'Idle'],
  ['end, reset', '[7,1,0]', 'Idle'],
  ['play 7 5, play 9 9, release 7, stop 8', '[9,9,2]', 'Playing'],
  ['stop 7, end', '[7,1,5]', 'Idle'],
  ['reset, fail', '[7,1,6]', 'Idle'],
  ['fail, end', '[7,1,3]', 'Idle'],
  ['wait 10', '[7,1,3]', 'Idle'],
  ['wait 9, start 60, wait 69', '', 'Playing'],
  ['start 60, wait 69, pause, wait 120, resume, wait 69', '', 'Playing'],
  ['start 60, pause, resume, wait 70', '[7,1,3]', 'Idle'],
  ['start 60, pause, stop 7, resume, play 8 2, wait 10', '[7,1,5] [8,2,3]', 'Idle'],
])('%s: the client hears "%s" and the session is %s', async (script, heard, kind) => {
  const { cinematic, run, results } = await playing();
  await run(script);
  expect([results(), cinematic.session.kind]).toEqual([heard, `Cinematic${kind}`]);
});

test('the intro is counted from its start, and only if it has started', async () => {
  const { app, run } = await playing();
  // The first failure comes before any start and so logs nothing. The second run lasts 2.9
  // seconds, which is cut to 2.
  await run('fail, play 7 1, start 60, wait 2.9, reset');
  expect(app.events.filter(([type]) => JSON.stringify(type).includes('Cinematic'))).toEqual([
    [expect.anything(), undefined],
    [expect.anything(), { total_duration_secs: 2, result: 'interrupted' }],
  ]);
});

test('an id comes back with all of its 64 bits', async () => {
  const { results } = await playing();
  // The call is given as text because a JavaScript number would already have rounded this id.
  // Request 7 is active, so the answer is the code for busy.
  await MethodInvoker.instance.callMethod(
    '{"method":"cinematic:play","args":[9223372036854775807,2,false]}',
  );
  expect(results()).toBe('[9223372036854775807,2,1]');
});
