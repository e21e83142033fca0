import * as v from 'valibot';
import {
  GooglePlayServicesUnavailableException,
  GoogleSignInAbortedNonFatalException,
  GoogleSignInClientConfigNonFatalException,
  GoogleSignInCustomNonFatalException,
  GoogleSignInFirebaseNetworkNonFatalException,
  GoogleSignInNoCredentialNonFatalException,
  GoogleSignInUiUnavailableNonFatalException,
  GoogleSignInUserMismatchNonFatalException,
} from '#core/auth/sign-in-exceptions.ts';
import type { GooglePlayServicesRepository } from '#core/device-services/google-play-services-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import { PlatformException } from '#platform/channels/platform-exception.ts';
import type { Credential, CredentialProvider } from '../domain/credential-provider.ts';

const account = v.object({ idToken: v.string() });
const userCredential = v.object({ user: v.nullish(v.object({ email: v.nullish(v.string()) })) });

const networkPhrases =
  /failed to connect|connection abort|unreachable host|interrupted connection|timeout/i;

function chooserFailure(error: unknown): Error {
  if (error instanceof GooglePlayServicesUnavailableException) return error;
  const { code = '', message = '' } = error instanceof PlatformException ? error : {};
  const failed = (reason: string) => `Google sign in failed: ${reason}`;
  switch (code) {
    case 'canceled':
    case 'interrupted':
      return new GoogleSignInAbortedNonFatalException('Google sign in aborted');
    case 'providerConfigurationError':
      return new GooglePlayServicesUnavailableException(error);
    case 'clientConfigurationError':
      return new GoogleSignInClientConfigNonFatalException(failed('client misconfigured'), error);
    case 'uiUnavailable':
      return new GoogleSignInUiUnavailableNonFatalException(failed('UI unavailable'), error);
    case 'userMismatch':
      return new GoogleSignInUserMismatchNonFatalException(failed('user mismatch'), error);
  }
  return code === 'unknownError' && /no credential/i.test(message)
    ? new GoogleSignInNoCredentialNonFatalException(
        'No Google credentials available on this device',
        error,
      )
    : new GoogleSignInCustomNonFatalException(`Failed to sign in with Google: ${error}`, error);
}

function firebaseFailure(error: unknown): Error {
  const { code = '', message = '' } = error instanceof PlatformException ? error : {};
  return code === 'network-request-failed' || (code === 'unknown' && networkPhrases.test(message))
    ? new GoogleSignInFirebaseNetworkNonFatalException(
        `Firebase auth network error: ${code} - ${message}`,
        error,
      )
    : new GoogleSignInCustomNonFatalException(`Firebase sign in failed: ${error}`, error);
}

/** An answer of another shape is not quoted: it may hold the token. */
async function ask<T>(
  answer: Promise<unknown>,
  schema: v.GenericSchema<unknown, T>,
  failureOf: (error: unknown) => Error,
): Promise<T> {
  const read = v.safeParse(schema, await answer.catch((error) => Promise.reject(failureOf(error))));
  if (!read.success) throw failureOf('the answer is malformed');
  return read.output;
}

export class GoogleIdAuthRepository extends Loggable implements CredentialProvider {
  protected override readonly logSource = 'auth';
  readonly #google = new MethodChannel('google_sign_in');
  readonly #firebase = new MethodChannel('firebase/auth');
  /** Once, and nobody but a sign-in waits for it; that one hears by itself of what went wrong. */
  readonly #initialized = this.#google.invoke('initialize').catch(() => {});

  constructor(private readonly playServices: GooglePlayServicesRepository) {
    super();
  }

  async signIn(): Promise<Credential> {
    await this.playServices.ensureAvailable().catch((error) => {
      throw chooserFailure(error);
    });
    await this.#initialized;
    const { idToken } = await ask(this.#google.invoke('authenticate'), account, chooserFailure);
    const { user } = await ask(
      this.#firebase.invoke('signInWithCredential', { providerId: 'google.com', idToken }),
      userCredential,
      firebaseFailure,
    );
    return { token: idToken, email: user?.email ?? undefined };
  }

  async signOut(): Promise<void> {
    await this.#initialized;
    await Promise.all(
      [this.#firebase, this.#google].map((channel) =>
        channel
          .invoke('signOut')
          .catch((error) => this.logWarning('[GoogleIdAuthRepositoryImpl] Failed sign out', error)),
      ),
    );
  }
}
