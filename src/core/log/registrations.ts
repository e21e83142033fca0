/*
 * Wires up logging in the container. The filter starts with a fixed list of sources to hold back
 * and is shared by the logger and the service that applies remote configuration, so new rules take
 * effect on a logger that is already running.
 */
import type { Registry } from '#core/di/locator.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { ClassSourceTalkerFilter } from './class-source-talker-filter.ts';
import { CrashlyticsTalkerObserver } from './crashlytics-talker-observer.ts';
import { LogFilterRemoteConfigService } from './log-filter-remote-config-service.ts';
import type { LogSource } from './log-source.ts';
import { Talker } from './talker.ts';

/** The talkative areas; kept out until remote configuration has spoken. */
const blockedSources: readonly LogSource[] = [
  'downloads',
  'analytics',
  'fileIntegrity',
  'appsflyer',
  'offer',
  'chat',
  'hud',
  'haptic',
  'settingsMenu',
  'countryCode',
  'actionsMenu',
  'ping',
  'serverInfo',
];

export function registerLog(it: Registry) {
  it.singleton(ClassSourceTalkerFilter, () => new ClassSourceTalkerFilter(blockedSources));
  it.singleton(
    Talker,
    (get) =>
      new Talker(
        get(ClassSourceTalkerFilter),
        new CrashlyticsTalkerObserver(get(FirebaseApp).crashlytics),
      ),
  );
  // Has to get the same filter instance as the Talker above: rules applied to a second one would
  // change nothing in the log.
  it.singleton(LogFilterRemoteConfigService, [ClassSourceTalkerFilter, FirebaseRemoteConfigCustom]);
}
