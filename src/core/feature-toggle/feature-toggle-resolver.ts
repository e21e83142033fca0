import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { FeatureToggle } from './feature-toggle.ts';

/** A source of values for toggles; it has none for most. */
type FeatureToggleValueResolver = (id: string) => boolean | undefined;

const noValues: FeatureToggleValueResolver = () => undefined;

/** Answers for every toggle; until `init` each has its default. */
export class FeatureToggleResolver {
  static readonly instance = new FeatureToggleResolver();

  #local = noValues;
  #remote = noValues;

  /** A developer's overrides in the preferences count in development builds only. */
  init(isDev: boolean, remoteConfig: FirebaseRemoteConfigCustom, prefs: SharedPrefsService): void {
    const override: FeatureToggleValueResolver = (id) => prefs.get(`feature_toggle_${id}`, Boolean);
    this.#local = isDev ? override : noValues;
    this.#remote = (id) =>
      this.#local(id) ?? (remoteConfig.containsKey(id) ? remoteConfig.getBool(id) : undefined);
  }

  resolve({ id, strategy, defaultValue }: FeatureToggle): boolean {
    const resolver = strategy === 'remote' ? this.#remote : this.#local;
    return resolver(id) ?? defaultValue;
  }
}
