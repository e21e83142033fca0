/*
 * Sorts any thrown value into one of the `AppError` classes. The checks run from the most specific
 * to the most general: ready errors, sign-in exceptions, transport failures, a full disk, and last
 * the value's own text. A transport failure is split by its kind, and only an answered request
 * goes on to `responseError`, which reads the body before the status.
 */
import {
  FacebookSignInNoAccessTokenNonFatalException,
  FacebookSignInNonFatalException,
  FacebookSignInOperationInProgressNonFatalException,
  FacebookSignInPluginNotAvailableNonFatalException,
  GooglePlayServicesUnavailableException,
  GoogleSignInClientConfigNonFatalException,
  GoogleSignInCustomNonFatalException,
  GoogleSignInFirebaseNetworkNonFatalException,
  GoogleSignInNoCredentialNonFatalException,
  GoogleSignInUiUnavailableNonFatalException,
  GoogleSignInUserMismatchNonFatalException,
} from '#core/auth/sign-in-exceptions.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { isJsonObject } from '#core/json/json-object.ts';
import { isDiskFull } from '#platform/files/device-files.ts';
import * as error from './app-error.ts';

/** The first class that fits decides: a special kind stands before its base. */
const signInErrors = [
  [FacebookSignInOperationInProgressNonFatalException, error.FacebookOperationInProgressError],
  [FacebookSignInPluginNotAvailableNonFatalException, error.FacebookPluginNotAvailableError],
  [FacebookSignInNoAccessTokenNonFatalException, error.FacebookNoAccessTokenError],
  [FacebookSignInNonFatalException, error.FacebookLoginError],
  [GooglePlayServicesUnavailableException, error.GooglePlayServicesError],
  [GoogleSignInCustomNonFatalException, error.GoogleSignInGenericError],
  [GoogleSignInFirebaseNetworkNonFatalException, error.GoogleFirebaseNetworkError],
  [GoogleSignInUserMismatchNonFatalException, error.GoogleUserMismatchError],
  [GoogleSignInUiUnavailableNonFatalException, error.GoogleUiUnavailableError],
  [GoogleSignInClientConfigNonFatalException, error.GoogleClientConfigError],
  [GoogleSignInNoCredentialNonFatalException, error.GoogleNoCredentialError],
] as const;

/** Turns whatever was thrown into what a screen can show. */
export function toAppError(thrown: unknown): error.AppError {
  // Returns the same object, so converting an error twice changes nothing.
  if (thrown instanceof error.AppError) return thrown;
  const signInError = signInErrors.find(([exception]) => thrown instanceof exception);
  // The class alone carries the meaning; details of the original exception are not copied.
  if (signInError) return new signInError[1]();
  if (thrown instanceof DioException) return transportError(thrown);
  if (isDiskFull(thrown)) return new error.StorageFullError();
  // Accepts non-errors too: `new Error('disk full')` gives `Error: disk full`, and an empty string
  // gives an empty message.
  return new error.MessageError(String(thrown));
}

/**
 * The switch has no default, so under strict type checking a new kind without a case is a compile
 * error.
 */
function transportError(failure: DioException): error.AppError {
  switch (failure.kind) {
    case 'connectionTimeout':
    case 'sendTimeout':
    case 'receiveTimeout':
      return new error.NetworkError('timeout');
    case 'badCertificate':
      return new error.NetworkError('ssl');
    case 'connectionError':
      return new error.NetworkError('connection');
    case 'unknown':
      return new error.NetworkError('unknown');
    case 'cancel':
      return new error.MessageError('Request cancelled');
    case 'badResponse':
      return responseError(failure);
  }
}

/** What the error body says wins over the status. */
function responseError({ response }: DioException): error.AppError {
  // A body that is not a JSON object, such as the text `no JSON`, leaves this undefined, and the
  // status decides.
  const body = isJsonObject(response?.data) ? response.data.error : undefined;
  if (isJsonObject(body)) {
    const { code, message } = body;
    // Null counts as absent, like undefined. `code` is checked first: the number 5 there yields
    // `"code" is a number, not a text`, whatever the message holds.
    for (const [name, value] of Object.entries({ code, message })) {
      if (value !== undefined && value !== null && typeof value !== 'string') {
        return new error.ResponseParsingError(`"${name}" is a ${typeof value}, not a text`);
      }
    }
    const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
    const apiError = error.ApiError.from(text(code), text(message));
    // Undefined means that code and message were both missing or empty, so the status below still
    // has to speak.
    if (apiError) return apiError;
  }
  if (!response) return new error.ResponseContentError();
  // Reached only when the body gave no error, so a 401 with the code `banned` becomes an
  // `ApiError` instead.
  if (response.status === 401 || response.status === 403) return new error.AuthError();
  return new error.HttpError(response.status);
}
