/*
 * Asks whether to close a shortage of gems with coins. The missing gems and the wallet's rate give
 * the number of coins, and the balance of coins decides whether the button exchanges them or leads
 * to the top-up. Both ways run as page steps and end by popping: true only after a finished
 * exchange, false when the caller has to look at the balances again.
 */
import { useEffect, useState } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { AppDialogTitle } from '#shared/widgets/app-dialog/app-dialog-title.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PriceButton } from '../price-button.tsx';
import { PurchaseMessageBuilder } from '../purchase-message-builder.ts';
import { useCoinTopUp } from './coin-top-up.ts';
import styles from './gem-pages.module.css';

const { separated } = IntExtension;

interface Props {
  requiredVg: number;
  availableVg: number;
  availableVc: number;
  description?: string;
  pop: Pop<boolean>;
}

/** Offers to exchange just the coins that are missing; answers true when the gems are there. */
export default function InsufficientGemsPage({ requiredVg, pop, ...props }: Props) {
  const texts = useLocalizations();
  const read = useReadBloc();
  const analytics = getIt.get(AnalyticsInteractor);
  const { isShown, run } = usePageSteps();
  const { coinIconUrl, offerTopUp } = useCoinTopUp();
  // Read once and kept, so that the figures in the dialog don't move when the balances change
  // during the exchange. Without balances the rate is 0.
  const [rate] = useState(() => read(PlayerBalanceCubit).state.balances?.vgPerVc ?? 0);
  useEffect(() => analytics.logEvent(AnalyticsEventType.checkBalanceWindow), [analytics]);

  // Missing balances count as zero on both sides, so a first load that brings gems ends the
  // question too.
  useBlocListener(PlayerBalanceCubit, ({ balances, isExchanging }, previous) => {
    // Gems from elsewhere: fewer are missing, if any. Its own exchange leads on.
    if (!isExchanging && (balances?.vg ?? 0) > (previous.balances?.vg ?? 0)) pop(false);
  });

  // Rounded up, since part of a coin can't be exchanged: with 250 gems required, 100 there and a
  // rate of 40, 150 / 40 = 3.75 becomes 4 coins, which give 160 gems. A rate below 1 gives 0 coins
  // and spares the division by zero.
  const coins = rate < 1 ? 0 : Math.ceil((requiredVg - props.availableVg) / rate);
  const gems = separated(coins * rate);
  // Picks the button's action and turns the price red when the coins don't suffice.
  const canExchange = props.availableVc >= coins;

  async function exchange() {
    // With no usable rate the count of coins is 0, which would pass as affordable, so the exchange
    // stops here.
    if (rate < 1) return;
    analytics.logEvent(AnalyticsEventType.velnoGemsButtonPurchasePress, {
      source: 'ScreenShopMain',
    });
    const outcome = await read(PlayerBalanceCubit).exchangeVcToVg(coins);
    // The page may have gone during the wait; then neither a label nor a pop is due from it.
    if (!outcome || !isShown()) return;
    const labels = read(ActionLabelCubit);
    if (outcome !== 'done') {
      const problem = PurchaseMessageBuilder.buildErrorMessage(outcome, texts);
      labels.showFromLauncher(3, 'warning', problem);
      // What is missing is counted anew from the balances that are being loaded.
      return pop(false);
    }
    // The label names the gems that the coins bring, which can be more than were missing.
    labels.showFromLauncher(5, 'addMoney', texts.shopGemsPurchaseSuccess(gems));
    pop(true);
  }

  async function topUp() {
    // A top-up that is declined leaves this dialog open, and the player can still choose.
    analytics.logEvent(AnalyticsEventType.buttonVelnoCoinsBuy, { source: 'ScreenShopCases' });
    // Also when this question has ended under the offer.
    if (!(await offerTopUp('0'))) return;
    pop(false);
    read(ShopCubit).selectCurrencySubcategory('vc');
  }

  return (
    <AppDialogImage
      dim="overUi"
      onClose={() => pop(false)}
      image={
        <AppImage
          src="assets/images/shop/velno_gems_art.webp"
          fit="contain"
          width={620}
          height={620}
        />
      }
      priceSlot={
        <PriceButton
          isCompact
          price={separated(coins)}
          priceImageUrl={coinIconUrl}
          color={canExchange ? undefined : 'var(--color-text-red)'}
          onPressed={() => run(canExchange ? exchange : topUp)}
        />
      }
    >
      <AppDialogTitle>{texts.shopCaseInsufficientGemsTitle}</AppDialogTitle>
      <div className={styles.missing}>
        <AppImage src="assets/images/shop/currency_velno_gems.webp" width={64} height={64} />
        <span>{separated(requiredVg)}</span>
      </div>
      <p className={styles.description}>
        {props.description ?? texts.shopCaseInsufficientGemsDescription(separated(coins), gems)}
      </p>
    </AppDialogImage>
  );
}
