import { FeatureToggleResolver } from './feature-toggle-resolver.ts';

/** A named switch; remote configuration can turn it by a key of the same name. */
export class FeatureToggle {
  constructor(
    readonly id: string,
    readonly defaultValue: boolean,
    /** For developers; players don't see it. */
    readonly description: string,
    readonly strategy: 'local' | 'remote' = 'remote',
  ) {}

  /** Asks the sources anew at every call. */
  get isEnabled(): boolean {
    return FeatureToggleResolver.instance.resolve(this);
  }
}
