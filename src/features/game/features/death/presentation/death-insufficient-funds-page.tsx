/*
 * Fills the shared insufficient funds popup with the hospital price in reals. Closing and topping
 * up both go through the cubit, which owns the flag for this popup.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { CurrencyInsufficientFundsPopup } from '#shared/pages/insufficient-funds-popup.tsx';
import { woundedOf } from '../domain/death-phase.ts';
import { DeathScreenCubit } from './death-screen-cubit.ts';

export default function DeathInsufficientFundsPage() {
  const texts = useLocalizations();
  const cubit = useBloc(DeathScreenCubit);
  // Falls back to 0 once the player is no longer wounded, so the page can still render while it is
  // on its way out.
  const price = useBlocState(DeathScreenCubit, ({ phase }) => woundedOf(phase)?.hospitalPrice ?? 0);
  const close = () => cubit.onInsufficientFundsClose();
  // Unlike on the other death pages, the back gesture does the same as the close button.
  useBackGesture(close);
  return (
    <CurrencyInsufficientFundsPopup
      purchaseWording
      currencyName={texts.casinoChipsRealsCurrencyName}
      currencyIconUrl="assets/images/reals_currency.webp"
      price={IntExtension.separated(price)}
      treasureImage="assets/images/casino/casino_reals_pile.webp"
      topUpName={texts.currencyRealsTopUpCode}
      dim="overUi"
      onClose={close}
      onTopUp={() => cubit.onRealsTopUpTap()}
    />
  );
}
