/*
 * Registers the image loader and the provider factory built on it as lazy singletons, both with
 * the remote-config cache tuning.
 */
import type { Registry } from '#core/di/locator.ts';
import { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { AppImageProviderFactory } from './app-image-provider-factory.ts';
import { ImageLoadInteractor } from './image-load-interactor.ts';

export function registerImage(it: Registry) {
  it.lazySingleton(ImageLoadInteractor, [ImageCacheTuning]);
  it.lazySingleton(AppImageProviderFactory, [ImageLoadInteractor, ImageCacheTuning]);
}
