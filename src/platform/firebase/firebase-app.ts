/*
 * Starts the device's telemetry and gathers its four services in one object. The private
 * constructor makes `initialize` the only way to get one, so the native side has answered before a
 * caller holds any service.
 */
import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';
import { FirebaseAnalytics } from './firebase-analytics.ts';
import { FirebaseCrashlytics } from './firebase-crashlytics.ts';
import { FirebasePerformance } from './firebase-performance.ts';
import { FirebaseRemoteConfig } from './firebase-remote-config.ts';

const constants = v.object({ remoteConfig: v.record(v.string(), v.string()) });

/** The device's telemetry services; nothing of them may be used before `initialize`. */
export class FirebaseApp {
  private constructor(readonly remoteConfig: FirebaseRemoteConfig) {}

  readonly analytics = new FirebaseAnalytics();
  readonly crashlytics = new FirebaseCrashlytics();
  readonly performance = new FirebasePerformance();

  static async initialize(): Promise<FirebaseApp> {
    const answer = await new MethodChannel('firebase/core').invoke('initializeApp');
    // The active values come with the answer, so remote config can be read synchronously at once.
    // An answer of another shape rejects the whole initialization.
    return new FirebaseApp(new FirebaseRemoteConfig(v.parse(constants, answer).remoteConfig));
  }
}
