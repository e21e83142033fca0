import * as v from 'valibot';
import {
  FacebookSignInAbortedNonFatalException,
  FacebookSignInNoAccessTokenNonFatalException,
  FacebookSignInNonFatalException,
  FacebookSignInOperationInProgressNonFatalException,
  FacebookSignInPluginNotAvailableNonFatalException,
} from '#core/auth/sign-in-exceptions.ts';
import { Loggable } from '#core/log/loggable.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import { MissingPluginException } from '#platform/channels/platform-exception.ts';
import type { Credential, CredentialProvider } from '../domain/credential-provider.ts';

const loginResult = v.object({
  status: v.picklist(['success', 'cancelled', 'failed', 'operationInProgress']),
  accessToken: v.nullish(v.string()),
  message: v.nullish(v.string()),
});
const userData = v.object({ email: v.fallback(v.string(), '') });

function failureOf(error: unknown): Error {
  return error instanceof MissingPluginException
    ? new FacebookSignInPluginNotAvailableNonFatalException(
        'Facebook sign in plugin is not available',
        error,
      )
    : new FacebookSignInNonFatalException(`Failed to sign in with Facebook: ${error}`, error);
}

export class FacebookAuthRepository extends Loggable implements CredentialProvider {
  protected override readonly logSource = 'auth';
  readonly #channel = new MethodChannel('facebook_auth');

  async signIn(): Promise<Credential> {
    const { status, accessToken, message } = await this.#channel
      .invoke('login', { permissions: ['email', 'public_profile'] })
      .then((answer) => v.parse(loginResult, answer))
      .catch((error: unknown) => Promise.reject(failureOf(error)));
    switch (status) {
      case 'cancelled':
        throw new FacebookSignInAbortedNonFatalException('Facebook sign in aborted');
      case 'failed':
        throw new FacebookSignInNonFatalException(`Facebook login failed: ${message}`);
      case 'operationInProgress':
        throw new FacebookSignInOperationInProgressNonFatalException(
          'Facebook sign already in progress',
        );
    }
    if (!accessToken) {
      throw new FacebookSignInNoAccessTokenNonFatalException(
        'Facebook sign in failed: no id token received',
      );
    }
    return { token: accessToken, email: await this.#email() };
  }

  async signOut(): Promise<void> {
    try {
      await this.#channel.invoke('logOut');
    } catch (error) {
      // It comes before every sign-in, and is the first to learn that the plug-in is missing.
      if (error instanceof MissingPluginException) throw failureOf(error);
      this.logWarning('[FacebookAuthRepositoryImpl] Failed sign out', error);
    }
  }

  async #email(): Promise<string | undefined> {
    try {
      const answer = await this.#channel.invoke('getUserData', { fields: 'email' });
      return v.parse(userData, answer).email || undefined;
    } catch (error) {
      this.logWarning('[FacebookAuthRepositoryImpl] Failed to fetch email', error);
      return undefined;
    }
  }
}
