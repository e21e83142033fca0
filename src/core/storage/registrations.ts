import { SecureStorage } from '../../platform/storage/secure-storage.ts';
import type { Registry } from '../di/locator.ts';
import { SharedPrefsService } from './shared-prefs-service.ts';

export function registerStorage(it: Registry) {
  it.lazySingleton(SharedPrefsService, () => new SharedPrefsService(localStorage));
  it.lazySingleton(SecureStorage, () => new SecureStorage());
}
