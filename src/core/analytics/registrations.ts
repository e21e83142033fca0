import { FirebaseApp } from '../../platform/firebase/firebase-app.ts';
import type { Registry } from '../di/locator.ts';
import { AnalyticsInteractor } from './analytics-interactor.ts';

export function registerAnalytics(it: Registry) {
  it.singleton(AnalyticsInteractor, (get) => new AnalyticsInteractor(get(FirebaseApp).analytics));
}
