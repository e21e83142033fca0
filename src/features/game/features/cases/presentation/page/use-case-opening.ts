import { useRef } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { StackPage } from '#core/routing/stack-page.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { type CaseEntity, isOpenOnly, openingCostOf } from '../../domain/case-entities.ts';
import { caseDropRateRoute } from '../../routes.ts';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import { selectedCaseOf } from '../shop-cases-state.ts';

const { separated } = IntExtension;

export const gemIcon = 'assets/images/shop/currency_velno_gems.webp';

/** What the panel's buttons start, one at a time. */
export function useCaseOpening(chosen: CaseEntity) {
  const texts = useLocalizations();
  const read = useReadBloc();
  const cubit = useBloc(ShopCasesCubit);
  const { router, isShown, run } = usePageSteps();
  const analytics = getIt.get(AnalyticsInteractor);
  const { title: name, quantity: held, subtitle } = chosen;
  const question = useRef<{ page: StackPage; caseId: string; count: 1 | 10; cost: number }>(
    undefined,
  );
  useBlocListener(ShopCasesCubit, ({ cases }) => {
    if (!question.current) return;
    const { page, caseId, count, cost } = question.current;
    const now = cases.find((it) => it.caseId === caseId);
    // It ends with the price that it tells: one may have been granted, or used up elsewhere.
    if (!now || openingCostOf(now, count) !== cost) page.pop();
  });

  function confirmHeld(count: 1 | 10) {
    return router.open(
      purchaseRoutes.confirmation,
      count === 1
        ? {
            title: texts.shopCaseOpenConfirmTitle,
            description: texts.shopCaseOpenConfirmDescription(1),
            priceString: texts.shopCaseOpenConfirmButton,
          }
        : {
            title: texts.shopCaseOpenX10ConfirmTitle,
            description: texts.shopCaseOpenX10ConfirmDescription(name),
            priceString: texts.shopCaseOpenX10ConfirmButton,
          },
    );
  }

  async function confirmPurchase(count: 1 | 10, cost: number) {
    const balances = await read(PlayerBalanceCubit).knownBalances();
    if (!isShown()) return;
    if (!balances) {
      const text = texts.networkErrorMessageConnection;
      read(ActionLabelCubit).showFromLauncher(3, 'warning', text);
      return;
    }
    const { vg, vc, vgPerVc } = balances;
    const price = separated(cost);
    if (vg < cost) {
      analytics.logEvent(AnalyticsEventType.buttonVelnoGemBuy, { source: 'ScreenShopCases' });
      const coins = vgPerVc < 1 ? 0 : Math.ceil((cost - vg) / vgPerVc);
      return router.open(purchaseRoutes.insufficientGems, {
        requiredVg: cost,
        availableVg: vg,
        availableVc: vc,
        description:
          count === 10
            ? texts.shopCaseOpenX10InsufficientDescription(separated(cost - vg), separated(coins))
            : undefined,
      });
    }
    const ofTen =
      held < 1
        ? texts.shopCaseOpenX10ConfirmDescription(name)
        : texts.shopCaseOpenX10BuyMoreDescription(held, name, 10 - held, price);
    return router.open(purchaseRoutes.confirmation, {
      title: count === 1 ? texts.shopCasePurchaseConfirmTitle : texts.shopCaseOpenX10ConfirmTitle,
      description: count === 1 ? texts.shopCasePurchaseConfirmDescription(name) : ofTen,
      priceString: price,
      priceIconAsset: gemIcon,
    });
  }

  async function confirmAndOpen(count: 1 | 10) {
    if (!(await cubit.isLastOpeningSeen()) || !isShown()) return;
    if (count === 10) analytics.logEvent(AnalyticsEventType.pressButtonX10, { amount: 10 });
    const cost = openingCostOf(chosen, count);
    const isHeld = held >= count;
    const page = await (isHeld ? confirmHeld(count) : confirmPurchase(count, cost));
    if (!page) return;
    question.current = { page, caseId: chosen.caseId, count, cost };
    const isConfirmed = await page.answer.promise;
    question.current = undefined;
    // An address or the tutorial may have selected another case under the dialog.
    if (!isShown() || selectedCaseOf(cubit.state)?.caseId !== chosen.caseId) return;
    if (isConfirmed) await cubit.openCase(cost, count);
    else if (isHeld && count === 1) cubit.onOpenCaseDeclined();
  }

  async function showDropRates(description: string) {
    analytics.logEvent(AnalyticsEventType.casesInfoButtonPress);
    await router.push(caseDropRateRoute, { caseName: name, description });
  }

  return {
    open(count: 1 | 10) {
      if (held >= count || !isOpenOnly(chosen)) return run(() => confirmAndOpen(count));
      const isDaily = chosen.caseType === 'daily';
      const text = isDaily ? texts.shopCaseDailyNotOwned : texts.shopCaseSpecialNotOwned;
      read(ActionLabelCubit).showFromLauncher(5, 'warning', text);
    },
    showDropRates:
      typeof subtitle === 'string' ? () => run(() => showDropRates(subtitle)) : undefined,
  };
}
