import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import { AppUpdateRepository } from './app-update-repository.ts';

export function registerAppUpdate(it: Registry) {
  it.lazySingleton(AppUpdateRepository, [
    named.masterAnonymousDio,
    named.apiBaseUrl,
    LaunchUrlUtil,
    named.flavor,
    named.platformName,
  ]);
}
