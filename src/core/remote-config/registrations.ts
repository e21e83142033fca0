/*
 * Registers the shared remote config wrapper, built from the remoteConfig object of FirebaseApp,
 * and the providers that read their settings through it.
 */
import { BuildConfig } from '#core/build-config/build-config.ts';
import type { Registry } from '#core/di/locator.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { EndpointUrlProvider } from './endpoint-url-provider.ts';
import { FileUrlProvider } from './file-url-provider.ts';
import { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';
import { ImageCacheTuning } from './image-cache-tuning.ts';
import { StarterSkinIdsProvider } from './starter-skin-ids-provider.ts';

export function registerRemoteConfig(it: Registry) {
  it.singleton(
    FirebaseRemoteConfigCustom,
    (get) => new FirebaseRemoteConfigCustom(get(FirebaseApp).remoteConfig),
  );
  it.singleton(EndpointUrlProvider, [FirebaseRemoteConfigCustom]);
  it.singleton(StarterSkinIdsProvider, [FirebaseRemoteConfigCustom]);
  // The listed dependencies stand in the order of the constructor's parameters; swapping the
  // parameters means swapping them here too.
  it.lazySingleton(FileUrlProvider, [FirebaseRemoteConfigCustom, BuildConfig]);
  it.lazySingleton(ImageCacheTuning, [FirebaseRemoteConfigCustom]);
}
