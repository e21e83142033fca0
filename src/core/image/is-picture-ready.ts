import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from './app-image-provider-factory.ts';

/** Whether a full-screen picture can be shown at once, after so many milliseconds at the most. */
export function isPictureReady(src: string, longestWait: number): Promise<boolean> {
  return new Promise((resolve) => {
    setTimeout(() => resolve(false), longestWait);
    void getIt
      .get(AppImageProviderFactory)
      .precache(src, undefined, { onError: () => resolve(false) })
      .then(() => resolve(true));
  });
}
