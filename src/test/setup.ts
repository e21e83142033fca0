import { afterEach, beforeEach } from 'vitest';
import { getIt } from '../core/di/get-it.ts';
import { ClassSourceTalkerFilter } from '../core/log/class-source-talker-filter.ts';
import { Talker } from '../core/log/talker.ts';

/** Every class logs, so every test has a logger; its history tells what was logged. */
beforeEach(async () => {
  const silent = { onLog() {}, onException() {}, onError() {} };
  await getIt.build((it) => {
    it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), silent));
  });
});

afterEach(() => {
  delete window.platformHost;
  return getIt.reset();
});

// Tells React that state changes in tests are wrapped in `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
