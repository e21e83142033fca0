/** The events that the application logs, by the names that the reports know. */
export const AnalyticsEventType = {
  firstAttemptGameRunning: 'FirstAttemptGameRunning',
  gameRunning: 'GameRunning',
  gameStopped: 'GameStopped',
  urlRedirect: 'UrlRedirect',
  urlRedirectFailed: 'UrlRedirectFailed',
} as const;

export type AnalyticsEventType = (typeof AnalyticsEventType)[keyof typeof AnalyticsEventType];
