/*
 * Asks the player to confirm and then starts the purchase. The button hands the snapshot on show
 * to the cubit's `activate`; from there the dialog follows the cubit, loading while `isActivating`
 * holds and closing on an event instead of on the end of the call. The counts in the text follow
 * the cubit's state, so they change if a sync brings a new snapshot.
 */
import { useEffect } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { marked } from '#shared/widgets/text/styled-pattern.ts';
import type { VelnoDawnSnapshotEntity } from '../domain/velno-dawn-snapshot.ts';
import { MarkedText } from './marked-text.tsx';
import { VelnoDawnCubit } from './velno-dawn-cubit.ts';
import styles from './velno-dawn-modals.module.css';

interface Props {
  /**
   * The offer as it was when the dialog was opened, used only while the cubit has no snapshot.
   */
  snapshot: VelnoDawnSnapshotEntity;
  pop: Pop;
}

export default function VelnoDawnPurchaseModalPage({ snapshot: opened, pop }: Props) {
  const texts = useLocalizations();
  const dawn = useBloc(VelnoDawnCubit);
  const isActivating = useBlocState(VelnoDawnCubit, (state) => state.isActivating);
  // Who left the payment may have bought one.
  const snapshot = useBlocState(VelnoDawnCubit, (state) => state.snapshot) ?? opened;
  useEffect(() => dawn.logEvent(AnalyticsEventType.subscriptionApprovePaymentOpen), [dawn]);
  useBlocEvents(VelnoDawnCubit, ({ kind }) => {
    // A failed purchase leaves the dialog open for another try. On success it closes before the
    // sync is over, since 'activated' is sent first.
    if (kind === 'activated' || kind === 'purchasePending') pop();
  });
  // The summary gets the number bought as the difference: with a maximum of 5 and 3 left, it says
  // 2 and 3.
  const { purchasesLeft, purchasesMax, purchaseBonusAmount } = snapshot;
  return (
    <AppDialogScaffold
      title={texts.velnoDawnConfirmationTitle}
      height={578}
      dim="overGame"
      onClose={() => pop()}
      actions={
        <DialogActionButton
          dialogStyle="gold"
          isLoading={isActivating}
          onPressed={isActivating ? undefined : () => void dawn.activate(snapshot)}
        >
          {texts.velnoDawnActivate}
        </DialogActionButton>
      }
    >
      <AppDialogScrollArea>
        <div className={styles.terms}>
          <MarkedText>
            {texts.velnoDawnConfirmationSummary(
              marked('Velno Dawn'),
              marked(purchasesMax - purchasesLeft),
              marked(purchasesLeft),
            )}
          </MarkedText>
          <MarkedText isHeavy>{texts.velnoDawnConfirmationRules}</MarkedText>
          <MarkedText>
            {texts.velnoDawnConfirmationBonus(marked(`+${purchaseBonusAmount} Velno Gems`))}
          </MarkedText>
        </div>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
