/*
 * Wraps its children and turns the one-time events of `VelnoDawnCubit` into messages. A failed or
 * pending purchase goes to the label of `ActionLabelCubit`, while gems become a toast held here
 * and cross-faded after the children. The amounts come with the events, so the cubit's state is
 * not read.
 */
import type { ReactNode } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { CrossFade } from '#shared/widgets/loading/cross-fade.tsx';
import { SuccessNotification } from '#shared/widgets/notifications/success-notification.tsx';
import { useNotice } from '#shared/widgets/notifications/use-notice.ts';
import styles from './velno-dawn-action-label-listener.module.css';
import { VelnoDawnCubit } from './velno-dawn-cubit.ts';

/** Tells, over whatever is open, of credited gems and of a purchase that has failed or is pending. */
export function VelnoDawnActionLabelListener({ children }: { children: ReactNode }) {
  const texts = useLocalizations();
  const read = useReadBloc();
  // An object, so that the same text again is a new toast.
  const [toast, setToast] = useNotice<{ text: string }>();
  useBlocEvents(VelnoDawnCubit, (event) => {
    if (event.kind === 'purchaseFailed') {
      read(ActionLabelCubit).showFromLauncher(5, 'warning', texts.shopPurchaseErrorGeneric);
    } else if (event.kind === 'purchasePending') {
      read(ActionLabelCubit).showFromLauncher(5, 'info', texts.shopPurchaseGooglePlayDelayNotice);
    } else if (event.kind === 'activated') {
      setToast({ text: texts.velnoDawnActivationSuccess(event.rewardAmount) });
    } else {
      // Relies on 'rewardReceived' being the only kind left. A new kind needs a branch of its own
      // above, as this one reads `rewardAmount`.
      setToast({ text: texts.velnoDawnRewardReceived(event.rewardAmount) });
    }
  });
  return (
    <>
      {children}
      <AppResponsiveWrapper>
        <CrossFade value={toast} duration={300} className={styles.toast}>
          {(shown) => shown && <SuccessNotification>{shown.text}</SuccessNotification>}
        </CrossFade>
      </AppResponsiveWrapper>
    </>
  );
}
