import type { Registry } from '#core/di/locator.ts';
import { ClassSourceTalkerFilter } from '#core/log/class-source-talker-filter.ts';
import { Talker } from '#core/log/talker.ts';

/** Every class logs, so every test has a logger; its history tells what was logged. */
export function registerSilentLog(it: Registry) {
  const silent = { onLog() {}, onException() {}, onError() {} };
  it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), silent));
}
