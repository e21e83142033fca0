const codes = [
  'ALREADY_EXIST',
  'BANNED',
  'EMAIL_REQUIRED',
  'AUTH_ERROR',
  'VERSION_OUTDATED',
  'SKU_NOT_FOUND',
  'INSUFFICIENT_FUNDS',
  'SEASON_MISMATCH',
] as const;

/** A code with which the back end says why it refused. */
export type ApiErrorCode = (typeof codes)[number];

export const ApiErrorCode = {
  /** Nothing when the application does not know the code. */
  fromString: (code: string): ApiErrorCode | undefined =>
    codes.find((known) => known === code.toUpperCase()),
};
