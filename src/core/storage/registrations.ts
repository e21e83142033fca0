import type { Registry } from '#core/di/locator.ts';
import { Talker } from '#core/log/talker.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { SharedPrefsService, StorageNonFatalException } from './shared-prefs-service.ts';

export function registerStorage(it: Registry) {
  it.lazySingleton(SharedPrefsService, () => new SharedPrefsService(localStorage));
  it.lazySingleton(SecureStorage, (get) => {
    const talker = get(Talker);
    return new SecureStorage((error) =>
      talker.handle(new StorageNonFatalException({ original: error }), error.message),
    );
  });
}
