/*
 * Registers the metrics collector as a lazy singleton, with its dependencies in the order in which
 * its constructor takes them.
 */
import type { Registry } from '#core/di/locator.ts';
import { PerformanceTracker } from '#core/performance/performance-tracker.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { OmpFfiMetricsCollector } from './omp-ffi-metrics-collector.ts';

export function registerMetrics(it: Registry) {
  it.lazySingleton(OmpFfiMetricsCollector, [PerformanceTracker, AppLifecycle]);
}
