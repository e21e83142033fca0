/** The events that the application logs, by the names that the reports know. */
export const AnalyticsEventType = {
  screenNavigation: 'ScreenNavigation',
  cacheValidationFailed: 'CacheValidationFailed',
  cacheValidationRecovered: 'CacheValidationRecovered',
  cacheValidationRetry: 'CacheValidationRetry',
  deposit: 'Deposit',
  firstAttemptGameRunning: 'FirstAttemptGameRunning',
  firstDeposit: 'FirstDeposit',
  gameCacheSwitch: 'GameCacheSwitch',
  gameRunning: 'GameRunning',
  gameStopped: 'GameStopped',
  lead120d1: 'Lead120d1',
  microphonePermissionCheckStart: 'MicrophonePermissionCheckStart',
  microphonePermissionDenied: 'MicrophonePermissionDenied',
  microphonePermissionGranted: 'MicrophonePermissionGranted',
  microphonePermissionPermanentlyDenied: 'MicrophonePermissionPermanentlyDenied',
  microphonePermissionRestricted: 'MicrophonePermissionRestricted',
  urlRedirect: 'UrlRedirect',
  urlRedirectFailed: 'UrlRedirectFailed',
} as const;

/**
 * A union of the object's values, not of its keys: 'Deposit' fits, 'deposit' does not. It follows
 * the object, so a new entry there is enough. This relies on the object's "as const", without
 * which the values would widen to string and any text would be accepted.
 */
export type AnalyticsEventType = (typeof AnalyticsEventType)[keyof typeof AnalyticsEventType];
