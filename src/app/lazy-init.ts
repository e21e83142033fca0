/*
 * Runs start-up work that may come late: the system bars, the remote configuration and what
 * depends on it, the install id, the backgrounds and the image cache. The tasks are independent,
 * and a failing one leaves a warning in the log without stopping the others.
 */
import { AnalyticsRoutingService } from '#core/analytics/analytics-routing-service.ts';
import { InstallIdService } from '#core/device-id/install-id-service.ts';
import { getIt } from '#core/di/get-it.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { LogFilterRemoteConfigService } from '#core/log/log-filter-remote-config-service.ts';
import { Talker } from '#core/log/talker.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { systemUi } from '#platform/device/system-ui.ts';

/** Starts what the first frame doesn't need; nobody waits for it. */
export function lazyInit(): void {
  void systemUi.setImmersiveSticky();
  inBackground('Error refreshing remote config', async () => {
    // The two services read the fetched values, so the refresh comes first. When it fails, neither
    // is updated.
    await getIt.get(FirebaseRemoteConfigCustom).refresh();
    getIt.get(LogFilterRemoteConfigService).updateFromRemoteConfig();
    getIt.get(AnalyticsRoutingService).updateFromRemoteConfig();
  });
  inBackground('Error making the install id', () => getIt.get(InstallIdService).getInstallId());
  inBackground('Error syncing backgrounds config', () =>
    getIt.get(ServerConfigRepository).forceSyncBackgrounds(),
  );
  // Waits for a frame and then for a timer, so the cleaning doesn't hold up that frame.
  requestAnimationFrame(() =>
    inBackground('Error cleaning the image cache', () =>
      getIt.get(ImageLoadInteractor).onAppStart(),
    ),
  );
}

function inBackground(failure: string, task: () => Promise<unknown>): void {
  // The timer lets lazyInit return before the task begins. Inside the try, a lookup in the locator
  // that throws is logged like a rejected promise.
  setTimeout(async () => {
    try {
      await task();
    } catch (error) {
      getIt.get(Talker).warning(failure, error, error instanceof Error ? error.stack : undefined);
    }
  });
}
