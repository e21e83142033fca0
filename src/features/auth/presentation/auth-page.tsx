/*
 * Draws the sign-in screen and leaves the decisions to AuthBloc. The buttons pass their way to the
 * bloc, the check boxes write the consents there, and the screen redraws from the slices of state
 * it selects. The request state brings up the loading overlay, and validateError brings up the
 * notice about the terms. The bloc is not created here, so it has to be provided above this page,
 * and the outcome of a sign-in is not handled here either.
 */
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppActionLabel } from '#shared/widgets/action-labels/app-action-label.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BackgroundImageWidget } from '#shared/widgets/backgrounds/background-image-widget.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { LoadingOverlay } from '#shared/widgets/loading/loading-overlay.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { AutoSizeGroup, AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { AuthBloc, type SignInWay } from './auth-bloc.ts';
import styles from './auth-page.module.css';
import { LocaleSettingsButton } from './locale-settings-button.tsx';
import { PolicyCheckbox } from './policy-checkbox.tsx';

export function AuthPage() {
  const texts = useLocalizations();
  // The selectors narrow the state to two booleans. Ticking a consent alters neither, and when
  // showGuestLoginButton is false the page offers Facebook and Google alone.
  const isLoading = useBlocState(AuthBloc, (state) => state.requestState === 'loading');
  const hasGuest = useBlocState(AuthBloc, (state) => state.showGuestLoginButton);
  return (
    <AppResponsiveWrapper>
      <main>
        <BackgroundImageWidget
          source={getIt.get(BackgroundImageInteractor).backgroundFor('auth')}
        />
        <OverlaySafeArea className={styles.content} minInset={144}>
          <LocaleSettingsButton />
          <div className={styles.column}>
            <AppImage
              className={styles.logo}
              src="assets/svg/main_logo.svg"
              alt="Tavermo"
              width={244}
              height={312}
            />
            <AutoSizeGroup>
              <SignInButton
                way="facebook"
                icon="assets/svg/facebook_icon.svg"
                text={texts.facebookLogin}
              />
              {hasGuest && (
                <SignInButton
                  way="guest"
                  icon="assets/svg/guest_icon.svg"
                  text={texts.guestLogin}
                />
              )}
              <SignInButton
                way="google"
                icon="assets/svg/google_icon.svg"
                text={texts.googleLogin}
              />
            </AutoSizeGroup>
            <div className={styles.consents}>
              <PolicyCheckbox
                consent="agreeTerms"
                terms="termsOfUse"
                name={texts.licenseAgreement}
              />
              <PolicyCheckbox
                consent="agreePrivacy"
                terms="privacyPolicy"
                name={texts.privacyPolicy}
              />
            </div>
          </div>
        </OverlaySafeArea>
        <ConsentNotice />
        {isLoading && <LoadingOverlay>{texts.loading}</LoadingOverlay>}
      </main>
    </AppResponsiveWrapper>
  );
}

/**
 * Visible for as long as the bloc has validateError set. Nothing is remembered here: a tap and the
 * end of the lifetime both clear the flag through resetValidateError, and the cleared flag is what
 * removes the label. A dismissal that skipped the bloc would leave the notice standing.
 */
function ConsentNotice() {
  const bloc = useBloc(AuthBloc);
  const texts = useLocalizations();
  const isShown = useBlocState(AuthBloc, (state) => state.validateError);
  const dismiss = () => bloc.resetValidateError();
  return (
    isShown && (
      <div className={styles.notice}>
        <AppActionLabel tone="info" lifetime={5000} onExpired={dismiss} onTap={dismiss}>
          <p>{texts.acceptTermsRequired}</p>
        </AppActionLabel>
      </div>
    )
  );
}

/**
 * The way is used three times: as the button's name, as the key of its class in the style module,
 * and as the argument of signIn. A new way therefore needs a class of the same name to get its own
 * look. A press goes to the bloc whatever the consents are, so checking them is the bloc's task.
 */
function SignInButton({ way, icon, text }: { way: SignInWay; icon: string; text: string }) {
  const bloc = useBloc(AuthBloc);
  return (
    <AppButton
      name={way}
      className={classNames(styles.button, styles[way])}
      onPressed={() => void bloc.signIn(way)}
    >
      <AppImage src={icon} width={56} height={56} />
      <AutoSizeText className={styles.label}>{text}</AutoSizeText>
    </AppButton>
  );
}
