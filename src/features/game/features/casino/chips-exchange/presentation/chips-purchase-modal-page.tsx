/*
 * Shows the exchange dialog for buying chips and supplies its confirm step. The page provides the
 * cubit, and the view below reads it. On confirm the player is asked to accept a fixed price, the
 * state is checked again once the answer is in, and true comes back only when the purchase may go
 * ahead. With too few reals a top-up is offered instead, and the result is false.
 */
import { useRef } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import type { StackPage } from '#core/routing/stack-page.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { realsPicture } from '../../core/presentation/casino-pictures.ts';
import { ChipsPurchaseCubit, canContinue } from './chips-exchange-cubits.ts';
import { ChipsExchangeDialog } from './chips-exchange-dialog.tsx';

export default function ChipsPurchaseModalPage() {
  return (
    <BlocProvider blocs={[ChipsPurchaseCubit]}>
      <ChipsPurchaseView />
    </BlocProvider>
  );
}

function ChipsPurchaseView() {
  const texts = useLocalizations();
  const router = useRouter();
  const cubit = useBloc(ChipsPurchaseCubit);

  // Filled by confirm and read by the listener, which closes the open question when the rate
  // changes, so that nobody accepts an outdated price.
  const question = useRef<StackPage>(undefined);
  useBlocListener(ChipsPurchaseCubit, ({ info }, previous) => {
    // It ends with the price that it tells.
    if (info?.realsPerChip !== previous.info?.realsPerChip) question.current?.pop();
  });

  async function confirm(): Promise<boolean> {
    const { enteredChips, info } = cubit.state;
    // Fixed at the moment of asking: 20 chips at 3 reals each cost 60. Without info the rate
    // counts as 0.
    const cost = enteredChips * (info?.realsPerChip ?? 0);
    // A function, because the balance is read anew at each call: first for the colour of the
    // price, then again after the answer.
    const hasEnoughReals = () => cubit.state.balance >= cost;
    const price = IntExtension.separated(cost);
    question.current = router.open(purchaseRoutes.confirmation, {
      title: texts.casinoChipsPurchaseConfirmTitle,
      description: texts.casinoChipsPurchaseConfirmBody(
        price,
        IntExtension.separated(enteredChips),
      ),
      priceString: price,
      priceIconAsset: realsPicture,
      priceColor: hasEnoughReals() ? undefined : 'var(--color-text-red)',
      descriptionHighlightColor: 'var(--color-text-orange)',
    });
    const isConfirmed = await question.current.answer.promise;
    // The cubit may have closed or its state changed during the wait, so a yes alone isn't enough.
    if (!isConfirmed || cubit.isClosed || !canContinue(cubit.state)) return false;
    if (hasEnoughReals()) return true;
    const wantsTopUp = await router.push(purchaseRoutes.insufficientFunds, {
      currencyIconUrl: realsPicture,
      currencyName: texts.casinoChipsRealsCurrencyName,
      price,
      treasureImage: 'assets/images/casino/casino_reals_pile.webp',
    });
    if (wantsTopUp && !cubit.isClosed) cubit.goToRealsTopUp();
    return false;
  }

  return (
    <ChipsExchangeDialog
      cubit={cubit}
      title={texts.casinoChipsPurchaseTitle}
      prompt={texts.casinoChipsPurchaseEnterAmount}
      action={texts.buy}
      confirm={confirm}
    />
  );
}
