/*
 * Gives the gem pages the coin's icon and a way to send the player to the page for insufficient
 * funds. Both draw on the currency that the shop's state holds.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { byCurrencyCode, treasureByCurrency } from '#game/core/catalogue/currency.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { loadedOf } from '#game/features/shop/presentation/blocs/shop-state.ts';
import { purchaseRoutes } from '../../routes.ts';

/** The premium coin as the catalogue shows it, and the offer to get more of it. */
export function useCoinTopUp() {
  const router = useRouter();
  // Until the shop is loaded the list is empty and there is no coin; the offer then opens with an
  // empty name and icon.
  const coin = useBlocState(ShopCubit, (state) =>
    byCurrencyCode(loadedOf(state)?.shop.currencies ?? [], 'velno'),
  );
  return {
    coinIconUrl: coin?.iconImage?.url,
    // Takes the price as finished text. The promise settles when the offer is popped, with
    // undefined if it gave no answer.
    offerTopUp(price: string): Promise<boolean | undefined> {
      getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.checkBalanceWindow);
      return router.push(purchaseRoutes.insufficientFunds, {
        currencyName: coin?.title ?? '',
        currencyIconUrl: coin?.iconImage?.url ?? '',
        price,
        treasureImage: treasureByCurrency.velno,
      });
    },
  };
}
