/*
 * Gives failed Facebook and Google sign-ins error types that a handler can tell apart with
 * `instanceof`. They share a base that adds the underlying cause to the message; it is not
 * exported, so other modules have to test for the classes below it.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

class SignInNonFatalException extends NonFatalException {
  constructor(message: string, cause?: unknown) {
    super(message);
    this.cause = cause;
  }

  override toString(): string {
    return this.message;
  }
}

/**
 * Parent of the other Facebook errors: a check for it also matches a sign-in that the player
 * closed, so the narrower check must come first.
 */
export class FacebookSignInNonFatalException extends SignInNonFatalException {}
export class FacebookSignInOperationInProgressNonFatalException extends FacebookSignInNonFatalException {}
export class FacebookSignInPluginNotAvailableNonFatalException extends FacebookSignInNonFatalException {}
export class FacebookSignInNoAccessTokenNonFatalException extends FacebookSignInNonFatalException {}
/** The player closed the sign-in. */
export class FacebookSignInAbortedNonFatalException extends FacebookSignInNonFatalException {}

/**
 * The Google errors have no parent that stands for Google alone: a handler has to name each one it
 * treats differently.
 */
export class GoogleSignInCustomNonFatalException extends SignInNonFatalException {}
export class GoogleSignInFirebaseNetworkNonFatalException extends SignInNonFatalException {}
export class GoogleSignInUserMismatchNonFatalException extends SignInNonFatalException {}
export class GoogleSignInUiUnavailableNonFatalException extends SignInNonFatalException {}
export class GoogleSignInClientConfigNonFatalException extends SignInNonFatalException {}
export class GoogleSignInNoCredentialNonFatalException extends SignInNonFatalException {}
/** The player closed the sign-in. */
export class GoogleSignInAbortedNonFatalException extends SignInNonFatalException {}

export class GooglePlayServicesUnavailableException extends SignInNonFatalException {
  constructor(cause?: unknown) {
    super('Google Play Services is unavailable or needs update', cause);
  }
}
