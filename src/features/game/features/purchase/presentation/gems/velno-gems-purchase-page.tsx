/*
 * Lets the player type a number of coins and exchange them for gems. Until the balances are there,
 * only a spinner shows. The button's step then checks the amount in order: an invalid one gets a
 * warning, one above the balance leads to the top-up, and any other is confirmed on a pushed page
 * before the wallet exchanges it. Since each wait may outlast the page, the step looks again
 * whether it is shown before it goes on.
 */
import { useState } from 'react';
import { useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { AppDialogOverlay } from '#shared/widgets/app-dialog/app-dialog-overlay.tsx';
import { AppDialogTitle } from '#shared/widgets/app-dialog/app-dialog-title.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import { purchaseRoutes } from '../../routes.ts';
import { PriceButton } from '../price-button.tsx';
import { PurchaseMessageBuilder } from '../purchase-message-builder.ts';
import { useCoinTopUp } from './coin-top-up.ts';
import styles from './gem-pages.module.css';

const { separated } = IntExtension;

/** Exchanges premium coins for gems at the wallet's rate. */
export default function VelnoGemsPurchasePage({ pop }: { pop: Pop }) {
  const texts = useLocalizations();
  const read = useReadBloc();
  const { router, isShown, run } = usePageSteps();
  const { coinIconUrl, offerTopUp } = useCoinTopUp();
  const balances = useBlocState(PlayerBalanceCubit, (state) => state.balances);
  const [input, setInput] = useState('');

  // All hooks have to stand above this return, as their order must be the same in each render.
  if (!balances) {
    return (
      <AppDialogOverlay dim="overGame" onClose={() => pop()}>
        <div className={styles.waiting}>
          <CircularProgress size={144} />
        </div>
      </AppDialogOverlay>
    );
  }
  const { vc: coins, vgPerVc: rate } = balances;

  async function exchange() {
    // Empty or unreadable input counts as 0 and so gets the warning.
    const amount = parseInteger(input) ?? 0;
    const labels = read(ActionLabelCubit);
    if (amount <= 0) {
      return labels.showFromLauncher(3, 'warning', texts.shopGemsPurchaseInvalidAmount);
    }
    // With 0 coins, an entry of 1 is already above the balance and leads here. The offer is given
    // the whole amount, not the part that is missing.
    if (amount > coins) {
      if (!(await offerTopUp(separated(amount))) || !isShown()) return;
      // The coins are selected first, so a shop that is opened below already stands at them.
      read(ShopCubit).selectCurrencySubcategory('vc');
      const navigation = read(GameNavigationCubit);
      // An open shop keeps its address.
      if (!navigation.state.stack.addressOf('shop')) navigation.openScreen('shop');
      return pop();
    }
    // Below one gem a coin there is nothing to exchange, and no confirmation is asked.
    if (rate < 1) return;
    // Worked out once before the waits, so that the confirmation and the success label name the
    // same number: 5 coins at a rate of 40 are 200 gems in both.
    const gems = separated(amount * rate);
    const isConfirmed = await router.push(purchaseRoutes.confirmation, {
      title: texts.shopGemsPurchaseConfirmTitle,
      description: texts.shopGemsPurchaseConfirmDescription(separated(amount), gems),
      priceString: separated(amount),
      priceImageUrl: coinIconUrl,
    });
    // A confirmation closed without an answer counts as a refusal, and the typed amount stays.
    if (!isConfirmed || !isShown()) return;
    const outcome = await read(PlayerBalanceCubit).exchangeVcToVg(amount);
    // No outcome means nothing to tell: no label is shown and the page stays open.
    if (!outcome) return;
    if (outcome !== 'done') {
      const problem = PurchaseMessageBuilder.buildErrorMessage(outcome, texts);
      // The player hears of a problem even when the page has gone. The page isn't popped, so
      // another try is possible.
      return labels.showFromLauncher(3, 'warning', problem);
    }
    // Only a page that is still shown may pop; otherwise the pop would come after its end.
    if (!isShown()) return;
    labels.showFromLauncher(5, 'addMoney', texts.shopGemsPurchaseSuccess(gems));
    pop();
  }

  return (
    <AppDialogImage
      dim="overUi"
      onClose={() => pop()}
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
          price={texts.shopGemsPurchaseContinue}
          onPressed={() => run(exchange)}
        />
      }
    >
      <AppDialogTitle>{texts.shopGemsPurchaseTitle}</AppDialogTitle>
      <p className={styles.description}>
        <StyledText patterns={[StyledPattern.stars(styles.heavy)]}>
          {texts.shopGemsPurchaseDescription}
        </StyledText>
      </p>
      <p className={styles.rate}>{texts.shopGemsPurchaseRate(rate)}</p>
      <QuantityInput
        value={input}
        onChanged={setInput}
        // Without coins, any amount leads to the top-up.
        max={Math.max(coins, 1)}
        showStepButtons
        className={styles.amount}
      />
    </AppDialogImage>
  );
}
