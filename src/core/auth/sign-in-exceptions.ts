import { NonFatalException } from '#core/log/non-fatal.ts';

export class FacebookSignInNonFatalException extends NonFatalException {}
export class FacebookSignInOperationInProgressNonFatalException extends FacebookSignInNonFatalException {}
export class FacebookSignInPluginNotAvailableNonFatalException extends FacebookSignInNonFatalException {}
export class FacebookSignInNoAccessTokenNonFatalException extends FacebookSignInNonFatalException {}
/** The player closed the sign-in. */
export class FacebookSignInAbortedNonFatalException extends FacebookSignInNonFatalException {}

export class GoogleSignInCustomNonFatalException extends NonFatalException {}
export class GoogleSignInFirebaseNetworkNonFatalException extends NonFatalException {}
export class GoogleSignInUserMismatchNonFatalException extends NonFatalException {}
export class GoogleSignInUiUnavailableNonFatalException extends NonFatalException {}
export class GoogleSignInClientConfigNonFatalException extends NonFatalException {}
export class GoogleSignInNoCredentialNonFatalException extends NonFatalException {}
/** The player closed the sign-in. */
export class GoogleSignInAbortedNonFatalException extends NonFatalException {}

export class GooglePlayServicesUnavailableException extends Error {
  override readonly name = 'GooglePlayServicesUnavailableException';

  constructor() {
    super('Google Play Services is unavailable or needs update');
  }
}
