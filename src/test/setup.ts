import { beforeEach, vi } from 'vitest';
import { repaints } from '#core/bloc/repaints.ts';
import { getIt } from '#core/di/get-it.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { registerSilentLog } from './silent-log.ts';

/** All tests of a worker share one page, so each leaves it as it was. */
beforeEach(async ({ onTestFinished }) => {
  // What a test shows still looks things up until it is gone. What finishes first runs last.
  onTestFinished(async () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    delete window.platformHost;
    // Late work of the test still logs.
    await getIt.reset(registerSilentLog);
    localStorage.clear();
    document.body.replaceChildren();
    document.documentElement.lang = 'en';
    for (const { name } of await deviceFiles.entries('')) {
      // What is still open stays.
      await deviceFiles.remove(name).catch(() => {});
    }
  });
  repaints.waitsForFrame = false;
  await getIt.reset(registerSilentLog);
});

// Tells React that state changes in tests are wrapped in `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
