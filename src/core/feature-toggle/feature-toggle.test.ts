/*
 * Checks how build, remote value and developer override combine into a toggle's answer. Each row
 * fills the preferences and the remote configuration, initialises the shared resolver with them
 * and asks the real toggle.
 */
import { expect, test } from 'vitest';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { FirebaseRemoteConfig } from '#platform/firebase/firebase-remote-config.ts';
import { FeatureToggleResolver } from './feature-toggle-resolver.ts';
import { featureToggles } from './feature-toggles.ts';

// In development an override beats the remote value; in release it is ignored. userxHeatmapDev has
// the local strategy, so a remote 'true' never turns it on.
test.each([
  // toggle, build, remote value, override, answer
  ['modernHud', 'release', undefined, undefined, true],
  ['modernHud', 'release', 'false', undefined, false],
  ['modernHud', 'release', 'false', true, false],
  ['modernHud', 'development', 'false', true, true],
  ['modernHud', 'development', 'false', undefined, false],
  ['userxHeatmapDev', 'release', 'true', true, false],
  ['userxHeatmapDev', 'development', 'true', undefined, false],
  ['userxHeatmapDev', 'development', undefined, true, true],
] as const)(
  '%s in a %s build, remote %s, override %s: %s',
  async (name, build, remote, own, on) => {
    const toggle = featureToggles[name];
    const prefs = new SharedPrefsService(localStorage);
    if (own !== undefined) await prefs.save(`feature_toggle_${toggle.id}`, own);
    const values = remote === undefined ? {} : { [toggle.id]: remote };
    const remoteConfig = new FirebaseRemoteConfigCustom(new FirebaseRemoteConfig(values));
    // Replaces both sources of the shared instance, so no row answers with the values of the one
    // before.
    FeatureToggleResolver.instance.init(build === 'development', remoteConfig, prefs);
    expect(toggle.isEnabled).toBe(on);
  },
);
