/*
 * Registers a small set of dependencies for the kit page and component tests: storage, locale,
 * haptics and images, with the development flag fixed to true.
 */
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { registerHaptic } from '#core/haptic/registrations.ts';
import { registerImage } from '#core/image/registrations.ts';
import { registerLocale } from '#core/locale/registrations.ts';
import { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { registerStorage } from '#core/storage/registrations.ts';

/** What components look up, without the rest of the application. */
export function registerKit(it: Registry) {
  it.singleton(named.isDev, () => true);
  registerStorage(it);
  registerLocale(it);
  registerHaptic(it);
  // Answers 0 for each number asked of it, so no remote config has to be registered.
  it.lazySingleton(ImageCacheTuning, () => new ImageCacheTuning({ getInt: () => 0 }));
  registerImage(it);
}
