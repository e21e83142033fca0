import type { SecureStorage } from '#platform/storage/secure-storage.ts';
import type { SharedPrefsService } from './shared-prefs-service.ts';

/** A secret that earlier versions kept among the plain preferences: it moves over. */
export async function readMoved(
  storage: Pick<SecureStorage, 'read' | 'write'>,
  prefs: SharedPrefsService,
  key: string,
): Promise<string | undefined> {
  const former = prefs.get(key, String);
  if (former !== undefined) {
    if ((await storage.read(key)) === undefined) await storage.write(key, former);
    await prefs.remove(key);
  }
  return storage.read(key);
}
