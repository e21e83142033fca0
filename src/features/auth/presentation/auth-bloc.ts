import { AnalyticsEventType as Event } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import type { AppMetadataInteractor } from '#core/analytics/app-metadata-interactor.ts';
import type { AuthResponse } from '#core/auth/auth-datasource.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { DataSyncInteractor } from '#core/auth/data-sync-interactor.ts';
import {
  FacebookSignInAbortedNonFatalException,
  GoogleSignInAbortedNonFatalException,
} from '#core/auth/sign-in-exceptions.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
import type { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import type { AppError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import type { CredentialProvider } from '../domain/credential-provider.ts';

class GoogleLoginNonFatalException extends NonFatalException {}
class FacebookLoginNonFatalException extends NonFatalException {}
class GuestLoginNonFatalException extends NonFatalException {}

const ways = {
  google: {
    tap: Event.buttonTapAuthGoogle,
    start: Event.authGoogleStart,
    success: Event.authGoogleSuccess,
    Failure: GoogleLoginNonFatalException,
    failure: 'Google login error',
  },
  facebook: {
    tap: Event.buttonTapAuthFacebook,
    start: Event.authFacebookStart,
    success: Event.authFacebookSuccess,
    Failure: FacebookLoginNonFatalException,
    failure: 'error',
  },
  guest: {
    tap: Event.buttonTapAuthGuest,
    Failure: GuestLoginNonFatalException,
    failure: 'Guest login error',
  },
};

export type SignInWay = keyof typeof ways;

const consentTaps = { agreeTerms: Event.buttonTapTerms, agreePrivacy: Event.buttonTapPrivacy };

export type Consent = keyof typeof consentTaps;

export interface AuthState extends Record<Consent, boolean> {
  requestState: RequestState;
  showGuestLoginButton: boolean;
  /** A sign-in was refused for want of a consent. */
  validateError: boolean;
  error: AppError | undefined;
}

/** The sign-in screen. It is the repository's flag that leads on from it, not this state. */
export class AuthBloc extends BaseBloc<AuthState> {
  protected override readonly logSource = 'auth';

  constructor(
    private readonly auth: AuthRepository,
    private readonly google: CredentialProvider,
    private readonly facebook: CredentialProvider,
    private readonly deviceId: DeviceIdInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly dataSync: DataSyncInteractor,
    private readonly userData: AnalyticsUserDataRepository,
    private readonly metadata: AppMetadataInteractor,
    private readonly tiktok: TikTokInteractor,
    isDev: boolean,
  ) {
    super({
      requestState: 'initial',
      agreeTerms: true,
      agreePrivacy: true,
      showGuestLoginButton: isDev,
      validateError: false,
      error: undefined,
    });
  }

  setConsent(consent: Consent, isGiven: boolean): void {
    this.#log(consentTaps[consent]);
    this.change({ [consent]: isGiven, validateError: false });
  }

  /** The notice goes; the next refusal shows it again. */
  resetValidateError(): void {
    this.change({ validateError: false });
  }

  clearError(): void {
    this.change({ requestState: 'initial', error: undefined });
  }

  async signIn(way: SignInWay): Promise<void> {
    const { requestState, agreeTerms, agreePrivacy, showGuestLoginButton } = this.state;
    if (requestState === 'loading' || (way === 'guest' && !showGuestLoginButton)) return;
    this.#log(ways[way].tap);
    if (!agreeTerms || !agreePrivacy) return this.change({ validateError: true });
    this.change({ requestState: 'loading', error: undefined });
    try {
      await this.userData.saveAuthType(way).catch(this.#ignore);
      this.#log(Event.authStart);
      await this.#authenticate(way);
      await this.metadata.syncAppMetadata();
      this.dataSync.syncAll();
      this.#log(Event.authSuccess);
      this.change({ requestState: 'success' });
    } catch (error) {
      this.#fail(way, error);
    }
  }

  async #authenticate(way: SignInWay): Promise<void> {
    if (way === 'guest') {
      return this.#exchange(() => this.auth.authenticateByDeviceId(this.deviceId.getDeviceId()));
    }
    this.#log(ways[way].start);
    // Otherwise the provider would take the last account without asking.
    await this[way].signOut();
    const credential = await this[way].signIn();
    this.#log(ways[way].success);
    await this.#exchange(() => this.auth.authenticate(way, credential.token));
    this.analytics.initiateOnDeviceConversion(credential.email);
  }

  async #exchange(request: () => Promise<AuthResponse>): Promise<void> {
    this.#log(Event.authApiStart);
    const { created } = await request();
    void this.tiktok.trackRegistration(created);
    this.#log(Event.authApiSuccess, { created });
  }

  #fail(way: SignInWay, error: unknown): void {
    if (
      error instanceof GoogleSignInAbortedNonFatalException ||
      error instanceof FacebookSignInAbortedNonFatalException
    ) {
      this.#log(Event.userAbandonedAuth);
      this.change({ requestState: 'initial' });
    } else {
      const { Failure, failure } = ways[way];
      this.logHandle(new Failure({ original: error }), `[AuthBloc] ${failure}`);
      this.#log(Event.authFailed, { error: String(error) });
      this.change({ requestState: 'error', error: toAppError(error) });
    }
    this.userData.clearAuthType().catch(this.#ignore);
  }

  /** What only analytics needs keeps nobody out. */
  readonly #ignore = (error: unknown) =>
    this.logWarning('[AuthBloc] sign-in type not stored', error);

  #log(type: Event, parameters?: object): void {
    this.analytics.logEvent(type, {
      source: 'ScreenAuth',
      terms_accepted: this.state.agreeTerms,
      privacy_accepted: this.state.agreePrivacy,
      ...parameters,
    });
  }
}
