/*
 * Registers the flag stack in a locator, from the two data sources up to the interactor. The
 * caller must also register what is taken from elsewhere: the preferences, the account store, the
 * anonymous client, the base URL and the four values that describe the device.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { FeatureFlagsApiDataSource } from './feature-flags-api-data-source.ts';
import { FeatureFlagsEvaluatorManager } from './feature-flags-evaluator-manager.ts';
import { FeatureFlagsInteractor } from './feature-flags-interactor.ts';
import { FeatureFlagsLocalDataSource } from './feature-flags-local-data-source.ts';
import { FeatureFlagsRepository } from './feature-flags-repository.ts';

export function registerFeatureFlags(it: Registry) {
  it.lazySingleton(FeatureFlagsApiDataSource, [named.masterAnonymousDio, named.apiBaseUrl]);
  it.lazySingleton(FeatureFlagsLocalDataSource, [SharedPrefsService]);
  // The keys stand in the order of the constructor's parameters: api, then local.
  it.lazySingleton(FeatureFlagsRepository, [
    FeatureFlagsApiDataSource,
    FeatureFlagsLocalDataSource,
  ]);
  it.lazySingleton(FeatureFlagsEvaluatorManager);
  // Needs a factory, since its last argument is an object put together from several keys.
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
  );
}
