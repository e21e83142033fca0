/*
 * Registers the performance services: the tracker is built on the performance object of
 * FirebaseApp, and the screen tracking service, registered lazily, names that tracker as its
 * dependency.
 */
import type { Registry } from '#core/di/locator.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { DisplayFrameTimingInteractor } from './display-frame-timing-interactor.ts';
import { JankScreenTrackingService } from './jank-screen-tracking-service.ts';
import { PerformanceTracker } from './performance-tracker.ts';

export function registerPerformance(it: Registry) {
  it.singleton(DisplayFrameTimingInteractor);
  it.lazySingleton(JankScreenTrackingService, [PerformanceTracker]);
  it.singleton(PerformanceTracker, (get) => new PerformanceTracker(get(FirebaseApp).performance));
}
