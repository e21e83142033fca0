/*
 * Shows the gems credited today, the days that remain and the new balance. Its content is the
 * cubit's `pendingDailyReward`. The button doesn't close a route but clears that value through
 * `dismissDailyReward`, which also sends the event behind the toast.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { marked } from '#shared/widgets/text/styled-pattern.ts';
import { MarkedText } from './marked-text.tsx';
import { VelnoDawnCubit } from './velno-dawn-cubit.ts';

export default function VelnoDawnRewardModalPage() {
  const texts = useLocalizations();
  const dawn = useBloc(VelnoDawnCubit);
  const reward = useBlocState(VelnoDawnCubit, (state) => state.pendingDailyReward);
  // Undefined before a claim has brought a reward and again after the dismissal, so there may be
  // nothing to draw.
  if (!reward) return null;
  // `resultingBalance` is missing if the balance couldn't be read after the claim; its line is
  // then left out, while a balance of 0 is shown.
  const { rewardAmount, daysRemaining, resultingBalance } = reward;
  return (
    <AppDialogScaffold
      title={texts.velnoDawnRewardTitle}
      height={480}
      dim="overGame"
      actions={
        <DialogActionButton dialogStyle="gold" onPressed={() => dawn.dismissDailyReward()}>
          {texts.velnoDawnGreat}
        </DialogActionButton>
      }
    >
      <div>
        <MarkedText isHeavy>
          {texts.velnoDawnRewardCreditedLine(marked(`+${rewardAmount} Velno Gems`))}
        </MarkedText>
        <MarkedText>{texts.velnoDawnRewardDaysRemainingLine(marked(daysRemaining))}</MarkedText>
      </div>
      {resultingBalance !== undefined && (
        <MarkedText>
          {texts.velnoDawnRewardBalanceLine(marked(`${resultingBalance} VG`))}
        </MarkedText>
      )}
    </AppDialogScaffold>
  );
}
