/*
 * Offers the two ways out of the summary: claiming the rewards, or spraying the selected ones for
 * the dust shown above the button. Spraying asks for a confirmation, lets the cubit send the
 * request, has balance and cases loaded anew and only then takes the sprayed rewards off the
 * screen. The page stays while rewards are left and is popped when none are. Screens can go away
 * during both waits, so each is followed by a check for closed cubits.
 */
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { usePage } from '#core/routing/router-hooks.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { useButtonRoom } from '#game/core/action-label/use-button-room.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import styles from './case-reward-summary-page.module.css';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { hasSprayableRewards, totalSprayDust } from './case-rewards-state.ts';
import { rewardsFlowRoutes } from './routes.ts';
import { CaseSalvageTotalPop } from './scenes/case-salvage-scene.tsx';

export function CaseSummaryButtons({ isSingle = false }) {
  const texts = useLocalizations();
  const page = usePage();
  const { isShown, run } = usePageSteps();
  const read = useReadBloc();
  const cubit = useBloc(CaseRewardsCubit);
  useButtonRoom({ right: 'calc(50% + 396px)' });
  // `canSpray` decides whether the spray button is there at all, `hasSelection` whether it can be
  // pressed. With sprayable rewards but none selected it stands there gray, with a total of 0.
  const { canSpray, hasSelection, total } = useBlocState(CaseRewardsCubit, (state) => ({
    canSpray: hasSprayableRewards(state),
    hasSelection: state.selectedForSpray.size > 0,
    total: totalSprayDust(state),
  }));

  async function claim() {
    if (!isShown()) return;
    cubit.claimRewards();
    read(ActionLabelCubit).showFromLauncher(5, 'notification', texts.shopCaseRewardsClaimedSuccess);
    // A single reward leaves through the closing wipe, which pops the flow at its end; several
    // leave at once.
    if (isSingle) cubit.startClosing();
    else page.pop();
  }

  async function confirmAndSpray() {
    // Read before the first wait, so that the later steps do not have to look them up from a
    // component that may be gone.
    const [cases, wallet, labels] = [
      read(ShopCasesCubit),
      read(PlayerBalanceCubit),
      read(ActionLabelCubit),
    ];
    // Taken from the cubit at the moment of the press, not from the last drawing.
    const dustAmount = totalSprayDust(cubit.state);
    const dust = IntExtension.separated(dustAmount);
    const isConfirmed = await page.router.push(rewardsFlowRoutes.sprayConfirmation, {
      title: texts.shopCaseSprayConfirmTitle,
      description: texts.shopCaseSprayConfirmDescription(dust),
      buttonLabel: texts.shopCaseSprayConfirmButton,
      dustAmount,
    });
    if (!isConfirmed || cubit.isClosed) return;

    const outcome = await cubit.spraySelected();
    if (cases.isClosed) return;
    // Done after a failure too, since a request that got no answer may still have turned the
    // rewards into dust. Nothing below waits for these loads.
    void wallet.loadBalances();
    void cases.loadCases();
    // Nothing was sent, because there was nothing to spray or a request was already running, so
    // there is nothing to tell.
    if (!outcome) return;
    if (outcome.kind !== 'done') {
      const { errorOccurred, networkErrorMessageConnection } = texts;
      // A refusal means that the back end did answer, so only the other failures are put down to
      // the connection.
      const problem = outcome.kind === 'refused' ? errorOccurred : networkErrorMessageConnection;
      return labels.showFromLauncher(5, 'warning', problem);
    }
    // The tutorial has to know before the flow closes, which is when it reports.
    cases.onRewardSprayed();
    cubit.finishSalvage();
    // Has to come after `finishSalvage`, which shortens the list: with 2 of 3 rewards sprayed one
    // is left and the page stays, with 3 of 3 it is popped.
    const staysOpen = !cubit.isClosed && cubit.state.result.rewards.length > 0;
    // Names the dust the cubit reports, which need not be the amount that was confirmed.
    const success = texts.shopCaseSpraySuccess(IntExtension.separated(outcome.answer));
    labels.showFromLauncher(5, 'notification', success);
    if (!staysOpen) page.pop();
  }

  const button = { viewType: 'compact', className: styles.button } as const;
  return (
    <div className={styles.buttons}>
      <PictureActionButton {...button} type="green" onPressed={() => run(claim)}>
        {texts.shopCaseRewardClaim}
      </PictureActionButton>
      {canSpray && (
        <div className={styles.spray}>
          <CaseSalvageTotalPop total={total}>
            <div className={styles.total}>
              <AppImage src="assets/images/dust_icon.webp" fit="contain" width={56} height={56} />
              <AppTextWithBorder>{`+${total}`}</AppTextWithBorder>
            </div>
          </CaseSalvageTotalPop>
          <PictureActionButton
            {...button}
            type={hasSelection ? 'purple' : 'gray'}
            aria-disabled={!hasSelection}
            onPressed={hasSelection ? () => run(confirmAndSpray) : undefined}
          >
            {texts.shopCaseRewardDisenchant}
          </PictureActionButton>
        </div>
      )}
    </div>
  );
}
