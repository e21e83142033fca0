import { beforeEach } from 'vitest';
import { repaints } from '#core/bloc/repaints.ts';
import { getIt } from '#core/di/get-it.ts';
import { ClassSourceTalkerFilter } from '#core/log/class-source-talker-filter.ts';
import { Talker } from '#core/log/talker.ts';

/** Every class logs, so every test has a logger; its history tells what was logged. */
beforeEach(async ({ onTestFinished }) => {
  // What a test shows still looks things up until it is gone. What finishes first runs last.
  onTestFinished(() => {
    delete window.platformHost;
    return getIt.reset();
  });
  repaints.waitsForFrame = false;
  const silent = { onLog() {}, onException() {}, onError() {} };
  await getIt.build((it) => {
    it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), silent));
  });
});

// Tells React that state changes in tests are wrapped in `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
