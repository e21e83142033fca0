/** What the stations of the chain note on a request; it travels with every pass of it. */
export const requestExtras = {
  /** Names the remote-configuration entry that may replace the request's address. */
  configurableEndpointKey: 'configurableEndpointKey',
  client: 'client',
  /** The signed-in session that the request belongs to. */
  session: 'session',
  /** See `freshAnswer`. */
  needsFreshAnswer: 'needs_fresh_answer',
  retryAttempt: 'retry_attempt',
  retryStartAtMs: 'retry_start_at_ms',
  disableRetry: 'ro_disable_retry',
  /** An attempt before this one had no clear answer, and may have been carried out. */
  mayBeDone: 'may_be_done',
  isResend: 'is_resend',
  cacheAge: 'cache_age',
  sentAt: 'sent_at',
} as const;

/** For a request on whose answer money or goods hang: no stored one stands in for a missing one. */
export const freshAnswer = { [requestExtras.needsFreshAnswer]: true };

/** For a request whose repetition would spend twice, or be refused because of the first one. */
export const sentOnce = { [requestExtras.disableRetry]: true };
