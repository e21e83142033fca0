import type { Registry } from '#core/di/locator.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { SharedPrefsService } from './shared-prefs-service.ts';

export function registerStorage(it: Registry) {
  it.lazySingleton(SharedPrefsService, () => new SharedPrefsService(localStorage));
  it.lazySingleton(SecureStorage);
}
