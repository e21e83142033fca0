/*
 * Registers one shared launcher and a factory for the link opener, which is given analytics and
 * that launcher.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { UrlLauncher } from '#platform/device/url-launcher.ts';
import { LaunchUrlUtil } from './launch-url-util.ts';

export function registerLaunchUrl(it: Registry) {
  it.singleton(UrlLauncher);
  it.factory(LaunchUrlUtil, [AnalyticsInteractor, UrlLauncher]);
}
