import { FirebaseApp } from '../../platform/firebase/firebase-app.ts';
import type { Registry } from '../di/locator.ts';
import { PerformanceTracker } from './performance-tracker.ts';

export function registerPerformance(it: Registry) {
  it.singleton(PerformanceTracker, (get) => new PerformanceTracker(get(FirebaseApp).performance));
}
