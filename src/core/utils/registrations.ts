import { UrlLauncher } from '../../platform/device/url-launcher.ts';
import { AnalyticsInteractor } from '../analytics/analytics-interactor.ts';
import type { Registry } from '../di/locator.ts';
import { LaunchUrlUtil } from './launch-url-util.ts';

export function registerUtils(it: Registry) {
  it.singleton(UrlLauncher, () => new UrlLauncher());
  it.factory(LaunchUrlUtil, (get) => new LaunchUrlUtil(get(AnalyticsInteractor), get(UrlLauncher)));
}
