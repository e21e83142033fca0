/*
 * Errors as plain values that a screen can keep, compare by class and print. `AppError` does not
 * extend the built-in `Error`, so these objects carry no stack. Most kinds hold their meaning in
 * the class alone and have no fields. `ApiError` differs: its `from` decides which kind of server
 * code it holds and whether there is an error at all.
 */
import { ApiErrorCode } from './api-error-code.ts';

/** An error as a screen keeps and shows it; every member is in this file. */
export abstract class AppError {
  /**
   * Lists the instance's own fields in the order they were set, so a class without fields prints
   * as `AuthError()`. The name comes from the class at run time: renaming a class changes the
   * text.
   */
  toString(): string {
    const fields = Object.entries(this).map(([name, value]) => `${name}: ${value}`);
    return `${this.constructor.name}(${fields.join(', ')})`;
  }
}

export class MessageError extends AppError {
  constructor(readonly message: string) {
    super();
  }
}

export class ResponseContentError extends AppError {}

export class ResponseParsingError extends AppError {
  constructor(readonly fieldName: string) {
    super();
  }
}

export type NetworkErrorType = 'ssl' | 'connection' | 'timeout' | 'unknown';

export class NetworkError extends AppError {
  constructor(readonly type: NetworkErrorType) {
    super();
  }
}

export class HttpError extends AppError {
  /**
   * Always empty, but an own field, so `toString` prints it after `httpCode`.
   */
  readonly message = '';

  constructor(readonly httpCode: number) {
    super();
  }
}

export class AuthError extends AppError {}

export class StorageFullError extends AppError {}

/** The server's code of an `ApiError`; an unknown one is held exactly as the server sent it. */
export type ApiErrorType =
  | { kind: 'Code'; code: ApiErrorCode }
  | { kind: 'UnknownCode'; code: string }
  | { kind: 'NoCode'; code: '' };

export class ApiError extends AppError {
  constructor(
    readonly type: ApiErrorType,
    readonly message: string,
  ) {
    super();
  }

  /** Nothing when the error body says nothing. */
  static from(code: string | undefined, message: string | undefined): ApiError | undefined {
    // An empty code counts as a missing one. With an empty message too the result is undefined,
    // which lets the caller fall back to the HTTP status.
    if (!code) return message ? new ApiError({ kind: 'NoCode', code: '' }, message) : undefined;
    const known = ApiErrorCode.fromString(code);
    // Case is ignored but blanks are not: `banned` becomes the known BANNED, while `banned ` stays
    // an unknown code.
    return new ApiError(
      known ? { kind: 'Code', code: known } : { kind: 'UnknownCode', code },
      message ?? '',
    );
  }

  /**
   * The inherited version would print the `type` object as `[object Object]`.
   */
  override toString(): string {
    const { kind, code } = this.type;
    return `ApiError(type: ApiErrorType${kind}(${code}), message: ${this.message})`;
  }
}

export class FacebookLoginError extends AppError {}
export class FacebookOperationInProgressError extends AppError {}
export class FacebookPluginNotAvailableError extends AppError {}
export class FacebookNoAccessTokenError extends AppError {}
export class GoogleSignInGenericError extends AppError {}
export class GoogleFirebaseNetworkError extends AppError {}
export class GoogleUserMismatchError extends AppError {}
export class GoogleUiUnavailableError extends AppError {}
export class GoogleClientConfigError extends AppError {}
export class GoogleNoCredentialError extends AppError {}
export class GooglePlayServicesError extends AppError {}
