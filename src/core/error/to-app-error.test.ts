/*
 * Checks the whole path of a failure: a thrown value goes through `toAppError`, and the result is
 * compared both in its printed form and as the text a player reads. Small helpers build transport
 * failures and answered requests without any network. The last test covers the longer text meant
 * for analytics.
 */
import { expect, test } from 'vitest';
import {
  FacebookSignInAbortedNonFatalException,
  FacebookSignInNoAccessTokenNonFatalException,
  GooglePlayServicesUnavailableException,
} from '#core/auth/sign-in-exceptions.ts';
import type { HttpRequest } from '#core/http/dio.ts';
import { DioException, type DioExceptionKind } from '#core/http/dio-exception.ts';
import { lookupAppLocalizations } from '#i18n/app-localizations.ts';
import { toAppError } from './to-app-error.ts';
import { fullMessage, uiMessage } from './ui-message.ts';

/**
 * Expected messages are taken from the same English texts that the code under test receives, so
 * rewording a translation does not break the table.
 */
const texts = lookupAppLocalizations({ language: 'en' });
const request: HttpRequest = {
  method: 'GET',
  baseUrl: '',
  path: 'https://api.test/',
  query: {},
  headers: new Headers(),
  responseType: 'json',
  extra: {},
};

const transport = (kind: DioExceptionKind) => new DioException(kind, request, '');
/**
 * A request that the server answered with an error. `data` stands for the decoded body; `bytes`
 * can stay empty because the mapping reads only `data` and `status`.
 */
const answered = (status: number, data: unknown) => {
  const headers = new Headers();
  const response = { request, status, statusMessage: '', headers, bytes: new Uint8Array(), data };
  return new DioException('badResponse', request, '', { response });
};
/**
 * Leaving out `message` still creates the key with the value undefined, which the mapping treats
 * as absent.
 */
const body = (code: unknown, message?: unknown) => ({ error: { code, message } });

// Each row holds the thrown value, the printed error and the player's text. The 401 row with a
// `banned` code shows that the body wins over the status, and the 500 row with empty strings shows
// the fallback to the status.
test.each([
  [transport('receiveTimeout'), 'NetworkError(type: timeout)', texts.networkErrorMessageConnection],
  [transport('badCertificate'), 'NetworkError(type: ssl)', texts.networkErrorMessageCertificate],
  [transport('cancel'), 'MessageError(message: Request cancelled)', texts.tryLater],
  [answered(403, 'no JSON'), 'AuthError()', texts.errorMessageAuth],
  [answered(502, ''), 'HttpError(httpCode: 502, message: )', texts.shopPurchaseErrorNetwork],
  [answered(500, body('', '')), 'HttpError(httpCode: 500, message: )', texts.tryLater],
  [
    answered(401, body('banned', 'x')),
    'ApiError(type: ApiErrorTypeCode(BANNED), message: x)',
    texts.errorMessageBanned,
  ],
  [
    answered(400, body('NEW', 'why')),
    'ApiError(type: ApiErrorTypeUnknownCode(NEW), message: why)',
    'why',
  ],
  [
    answered(400, body('banned ')),
    'ApiError(type: ApiErrorTypeUnknownCode(banned ), message: )',
    texts.tryLater,
  ],
  [
    answered(400, body(undefined, 'why')),
    'ApiError(type: ApiErrorTypeNoCode(), message: why)',
    'why',
  ],
  [
    answered(426, body('VERSION_OUTDATED')),
    'ApiError(type: ApiErrorTypeCode(VERSION_OUTDATED), message: )',
    texts.updateRequiredDesc,
  ],
  [
    answered(400, body(5)),
    'ResponseParsingError(fieldName: "code" is a number, not a text)',
    texts.tryLater,
  ],
  [
    new FacebookSignInNoAccessTokenNonFatalException(''),
    'FacebookNoAccessTokenError()',
    texts.facebookLoginNoAccessToken,
  ],
  [
    new FacebookSignInAbortedNonFatalException(''),
    'FacebookLoginError()',
    texts.facebookLoginError,
  ],
  [
    new GooglePlayServicesUnavailableException(),
    'GooglePlayServicesError()',
    texts.googlePlayServicesDescription,
  ],
  [new Error('disk full'), 'MessageError(message: Error: disk full)', texts.tryLater],
  ['', 'MessageError(message: )', texts.tryLater],
])('%s becomes %s', (thrown, error, message) => {
  // One conversion feeds both checks, so the printed form and the message describe the same
  // object.
  const appError = toAppError(thrown);
  expect(String(appError)).toBe(error);
  expect(uiMessage(appError, texts)).toBe(message);
});

// `uiMessage` replaces the same error with `tryLater`, as the table shows; `fullMessage` must keep
// the original words.
test('analytics is told the words that no player reads', () => {
  expect(fullMessage(toAppError(new Error('disk full')), texts)).toBe('Error: disk full');
});
