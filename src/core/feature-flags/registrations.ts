import { AccountStoreRepository } from '../auth/account-store-repository.ts';
import type { Registry } from '../di/locator.ts';
import { named } from '../di/named.ts';
import { SharedPrefsService } from '../storage/shared-prefs-service.ts';
import { FeatureFlagsApiDataSource } from './feature-flags-api-data-source.ts';
import { FeatureFlagsEvaluatorManager } from './feature-flags-evaluator-manager.ts';
import { FeatureFlagsInteractor } from './feature-flags-interactor.ts';
import { FeatureFlagsLocalDataSource } from './feature-flags-local-data-source.ts';
import { FeatureFlagsRepository } from './feature-flags-repository.ts';

export function registerFeatureFlags(it: Registry) {
  it.lazySingleton(
    FeatureFlagsApiDataSource,
    (get) => new FeatureFlagsApiDataSource(get(named.masterAnonymousDio), get(named.apiBaseUrl)),
  );
  it.lazySingleton(
    FeatureFlagsLocalDataSource,
    (get) => new FeatureFlagsLocalDataSource(get(SharedPrefsService)),
  );
  it.lazySingleton(
    FeatureFlagsRepository,
    (get) =>
      new FeatureFlagsRepository(get(FeatureFlagsApiDataSource), get(FeatureFlagsLocalDataSource)),
  );
  it.lazySingleton(FeatureFlagsEvaluatorManager, () => new FeatureFlagsEvaluatorManager());
  it.lazySingleton(
    FeatureFlagsInteractor,
    (get) =>
      new FeatureFlagsInteractor(
        get(FeatureFlagsRepository),
        get(FeatureFlagsEvaluatorManager),
        get(AccountStoreRepository),
        {
          platformName: get(named.platformName),
          versionName: get(named.versionName),
          udid: get(named.udid),
          localeName: get(named.localeName),
        },
      ),
    { dispose: (interactor) => interactor.dispose() },
  );
}
