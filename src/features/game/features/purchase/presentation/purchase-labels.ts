/*
 * Listens to the purchase cubit and turns each final status into a label on the HUD, then resets
 * the cubit to idle. It draws nothing itself, but has to be mounted for the labels to appear and
 * the status to be reset.
 */
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { categoryTypeOf } from '#game/core/catalogue/category.ts';
import { titleByCode } from '#game/core/catalogue/currency.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { loadedOf } from '#game/features/shop/presentation/blocs/shop-state.ts';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { ProductPurchaseCubit } from './product-purchase-cubit.ts';
import styles from './purchase-labels.module.css';
import { PurchaseMessageBuilder } from './purchase-message-builder.ts';

/** Tells the player how a purchase has ended, and makes room for the next one. */
export function PurchaseLabels() {
  const texts = useLocalizations();
  const read = useReadBloc();
  useBlocListener(ProductPurchaseCubit, (state, previous) => {
    const { status } = state;
    // Changes that keep the status are skipped, so one outcome isn't told twice. Skipping idle
    // also ends the round that the reset below starts.
    if (status === previous.status || status === 'idle' || status === 'loading') return;
    const labels = read(ActionLabelCubit);
    if (status === 'success') {
      // The shop's current section and currency title go into the success text; if the shop isn't
      // loaded, the message is built without them.
      const shop = loadedOf(read(ShopCubit).state);
      const place = shop && {
        category: categoryTypeOf(shop.navigation.categoryCode),
        subcategory: shop.navigation.subCategoryCode,
        currencyTitle: titleByCode(shop.shop.currencies, state.product?.price?.code),
      };
      const message = PurchaseMessageBuilder.buildSuccessMessage(state, place ?? {}, texts);
      const styledPatterns = message.highlight && [StyledPattern.quotes(styles[message.highlight])];
      labels.showFromLauncher(5, 'addMoney', message.text, { styledPatterns });
    } else if (status === 'open') {
      // Without a provider nothing is shown, yet the status is still reset.
      if (state.purchaseProvider) {
        labels.showFromLauncher(5, 'info', texts.shopPurchaseGooglePlayDelayNotice);
      }
    } else if (status === 'error') {
      const text = PurchaseMessageBuilder.buildErrorMessage(state.errorMessage, texts);
      labels.showFromLauncher(5, 'warning', text);
    } else {
      // The one status left at this point is "unavailable".
      labels.showFromLauncher(5, 'info', texts.shopPurchaseUnavailable);
    }
    // Comes last, because the reset drops the product and the error that the messages are built
    // from.
    read(ProductPurchaseCubit).resetPurchaseStatus();
  });
  return null;
}
