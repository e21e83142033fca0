/*
 * Shows the cubit's current sign-in feedback as a label, or nothing when there is none. The
 * feedback picks a row of the table, which sets the text, the tone and how long the label stays.
 * Taps, expiry and the retry button go back to the cubit, whose next state redraws the overlay.
 */
import { AghanimAuthorizationCubit } from '#core/aghanim-auth/aghanim-authorization-cubit.ts';
import { useSelectedState } from '#core/bloc/use-selected-state.ts';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppActionLabel } from '#shared/widgets/action-labels/app-action-label.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { ActionLabelButton } from '#shared/widgets/buttons/action-label-button.tsx';
import styles from './aghanim-authorization-feedback-overlay.module.css';

/**
 * Each row holds the key of the text, the tone and the lifetime. Both kinds of failure share a
 * text, but the retryable one stays twice as long, 8000 against 4000, and has the button.
 */
const labels = {
  processing: ['aghanimAuthProcessing', 'info', undefined],
  confirmed: ['aghanimAuthConfirmed', 'success', 4000],
  loginRequired: ['aghanimAuthLoginRequired', 'info', 8000],
  serverRequired: ['aghanimAuthServerRequired', 'error', 8000],
  expired: ['aghanimAuthExpired', 'error', 8000],
  rejected: ['aghanimAuthRejected', 'error', 4000],
  failedRetryable: ['aghanimAuthFailed', 'error', 8000],
  failed: ['aghanimAuthFailed', 'error', 4000],
} as const;

/** Tells over every screen how a sign-in on the web hub stands. */
export function AghanimAuthorizationFeedbackOverlay() {
  const texts = useLocalizations();
  const cubit = getIt.get(AghanimAuthorizationCubit);
  // The sequence is the label's key, so a new number mounts a fresh label even for the same
  // feedback.
  const { feedback, sequence } = useSelectedState(cubit, (state) => state);
  if (!feedback) return null;
  const [message, tone, lifetime] = labels[feedback];
  // Undefined while processing, so neither a tap nor expiry dismisses that label.
  const dismiss = lifetime && (() => cubit.dismiss());
  return (
    <AppResponsiveWrapper>
      <div className={styles.place}>
        <AppActionLabel
          key={sequence}
          tone={tone}
          lifetime={lifetime}
          onExpired={dismiss}
          onTap={dismiss}
          actions={
            feedback === 'failedRetryable' && (
              <ActionLabelButton onPressed={() => cubit.retry()}>
                {texts.aghanimAuthRetry}
              </ActionLabelButton>
            )
          }
        >
          <p>{texts[message]}</p>
        </AppActionLabel>
      </div>
    </AppResponsiveWrapper>
  );
}
