/*
 * Chooses the words for an error in two degrees of detail. `fullMessage` finds the most precise
 * text, trying the table of fixed texts first and then the classes whose text depends on their
 * fields. `uiMessage` takes that result and swaps it for `tryLater` where it would be raw or would
 * repeat the heading.
 */
import type { PlainText } from '#core/locale/use-localizations.ts';
import type { AppLocalizations } from '#i18n/app-localizations.ts';
import type { ApiErrorCode } from './api-error-code.ts';
import * as error from './app-error.ts';

/**
 * The listed classes all extend `AppError` directly, so their order does not matter now; a
 * subclass of a listed one would have to stand before it.
 */
const fixedTexts: readonly (readonly [new (...args: never[]) => error.AppError, PlainText])[] = [
  [error.AuthError, 'errorMessageAuth'],
  [error.StorageFullError, 'downloadInsufficientStorageError'],
  [error.FacebookNoAccessTokenError, 'facebookLoginNoAccessToken'],
  [error.FacebookPluginNotAvailableError, 'facebookLoginNotAvailable'],
  [error.FacebookOperationInProgressError, 'facebookLoginOperationInProgress'],
  [error.FacebookLoginError, 'facebookLoginError'],
  [error.GoogleSignInGenericError, 'googleSignInGenericError'],
  [error.GoogleFirebaseNetworkError, 'googleSignInNetworkError'],
  [error.GoogleUserMismatchError, 'googleUserMismatchError'],
  [error.GoogleUiUnavailableError, 'googleUiUnavailableError'],
  [error.GoogleClientConfigError, 'googleClientConfigError'],
  [error.GoogleNoCredentialError, 'googleNoCredentialDescription'],
  [error.GooglePlayServicesError, 'googlePlayServicesDescription'],
];

/** For these codes the server's own message is not shown. */
const codeTexts: Partial<Record<ApiErrorCode, PlainText>> = {
  ALREADY_EXIST: 'errorMessageAlreadyExist',
  BANNED: 'errorMessageBanned',
  EMAIL_REQUIRED: 'errorMessageEmailRequired',
  AUTH_ERROR: 'errorMessageAuth',
  SKU_NOT_FOUND: 'shopPurchaseErrorSkuNotFound',
  INSUFFICIENT_FUNDS: 'shopPurchaseErrorInsufficientFunds',
};

/** What the player reads of an error, below "An error occurred": neither that again nor raw words. */
export function uiMessage(shown: error.AppError, texts: AppLocalizations): string {
  const isRaw = shown instanceof error.MessageError || shown instanceof error.ResponseParsingError;
  const text = fullMessage(shown, texts);
  // The comparison is between translated texts, so in any language where a specific text equals
  // `errorOccurred` the player gets `tryLater` instead.
  return isRaw || text === texts.errorOccurred ? texts.tryLater : text;
}

/** What analytics is told of it. */
export function fullMessage(shown: error.AppError, texts: AppLocalizations): string {
  const fixed = fixedTexts.find(([type]) => shown instanceof type);
  if (fixed) return texts[fixed[1]];
  if (shown instanceof error.MessageError) {
    return shown.message || texts.networkErrorMessageHttpUnknown;
  }
  if (shown instanceof error.ResponseParsingError) {
    // An empty field name stays an empty string, so no empty brackets are appended.
    const detail = shown.fieldName && ` (${shown.fieldName})`;
    return texts.networkErrorMessageDataFormat + detail;
  }
  if (shown instanceof error.NetworkError) {
    // Timeouts and unknown network failures share the connection text.
    return shown.type === 'ssl'
      ? texts.networkErrorMessageCertificate
      : texts.networkErrorMessageConnection;
  }
  // Other statuses fall through to the general text at the end.
  if (shown instanceof error.HttpError && shown.httpCode === 502) {
    return texts.shopPurchaseErrorNetwork;
  }
  if (shown instanceof error.ApiError) return apiErrorMessage(shown, texts);
  return texts.networkErrorMessageHttpUnknown;
}

function apiErrorMessage({ type, message }: error.ApiError, texts: AppLocalizations): string {
  const code = type.kind === 'Code' ? type.code : undefined;
  // `SEASON_MISMATCH` and `VERSION_OUTDATED` have no entry, so for them the server's message comes
  // first.
  const text = code && codeTexts[code];
  if (text) return texts[text];
  if (message) return message;
  // Applies only without a server message: an outdated version then still gets its own
  // instruction.
  return code === 'VERSION_OUTDATED'
    ? texts.updateRequiredDesc
    : texts.networkErrorMessageHttpUnknown;
}
