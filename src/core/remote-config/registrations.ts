import { FirebaseApp } from '../../platform/firebase/firebase-app.ts';
import { BuildConfig } from '../build-config/build-config.ts';
import type { Registry } from '../di/locator.ts';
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
  it.singleton(
    EndpointUrlProvider,
    (get) => new EndpointUrlProvider(get(FirebaseRemoteConfigCustom)),
  );
  it.singleton(
    StarterSkinIdsProvider,
    (get) => new StarterSkinIdsProvider(get(FirebaseRemoteConfigCustom)),
  );
  it.lazySingleton(
    FileUrlProvider,
    (get) => new FileUrlProvider(get(FirebaseRemoteConfigCustom), get(BuildConfig)),
  );
  it.lazySingleton(
    ImageCacheTuning,
    (get) => new ImageCacheTuning(get(FirebaseRemoteConfigCustom)),
  );
}
