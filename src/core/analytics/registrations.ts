/*
 * Tells the locator how to build the analytics interactor, a singleton over the analytics of
 * `FirebaseApp`, and the error parser, a factory that is given that interactor.
 */
import type { Registry } from '#core/di/locator.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { AnalyticsErrorParserInteractor } from './analytics-error-parser-interactor.ts';
import { AnalyticsInteractor } from './analytics-interactor.ts';

export function registerAnalytics(it: Registry) {
  it.singleton(AnalyticsInteractor, (get) => new AnalyticsInteractor(get(FirebaseApp).analytics));
  it.factory(AnalyticsErrorParserInteractor, [AnalyticsInteractor]);
}
