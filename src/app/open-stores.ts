import { getIt } from '#core/di/get-it.ts';
import { HttpCacheService } from '#core/http/http-cache-service.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';

/**
 * Has the disk open side by side what the steps to the first picture need one after the other. Each
 * step still waits for its own store, and hears of its failure.
 */
export async function openStores(): Promise<void> {
  getIt.get(SecureStorage).openAhead();
  void getIt.get(HttpCacheService).buildHttpCache();
  getIt.get(ImageLoadInteractor).open();
}
