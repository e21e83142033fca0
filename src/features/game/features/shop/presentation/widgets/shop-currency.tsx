/*
 * Lists the currency items of a top bar, each with an amount and, where it makes sense, a plus
 * button. The items come from the loaded shop catalogue, while the amounts are joined from the
 * wallet and the shop's state. Pluses lead to a subcategory of the shop through `ShopCubit`, or,
 * for gems, to a purchase route.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { categoryTypeOf } from '#game/core/catalogue/category.ts';
import { subcategoryByCurrency } from '#game/core/catalogue/currency.ts';
import { type ShopSection, topBarCurrencies } from '#game/core/catalogue/shop.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { OverlayCurrencyItem } from '#shared/widgets/overlay-scaffold/overlay-currency-item.tsx';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { knownCoins, loadedOf } from '../blocs/shop-state.ts';

/** The player's money, for a top bar. Among the cases, gems take the place of the reals. */
export function ShopCurrency({ section }: { section: ShopSection }) {
  const router = useRouter();
  const cubit = useBloc(ShopCubit);
  // While this is empty, no catalogue currency is drawn; the gems item does not depend on it.
  const state = useBlocState(ShopCubit, loadedOf);
  const wallet = useBlocState(PlayerBalanceCubit);
  // Keyed by `currencyCode`, which is how the items below look up their amounts.
  const amounts = { velno: knownCoins(wallet, state), rsoft: state?.softBalance };
  // The code of the top-up subcategory now on the screen; outside the main section or a currency
  // category it matches none.
  const openTopUp =
    section === 'main' &&
    state &&
    categoryTypeOf(state.navigation.categoryCode) === 'currencies' &&
    state.navigation.subCategoryCode;

  function buyGems() {
    getIt
      .get(AnalyticsInteractor)
      .logEvent(AnalyticsEventType.velnoGemsButtonPurchasePress, { source: 'ScreenShopCases' });
    void router.push(purchaseRoutes.gemsPurchase);
  }

  return (
    <>
      {section === 'cases' && (
        <OverlayCurrencyItem
          icon="assets/images/shop/currency_velno_gems.webp"
          amount={wallet.balances?.vg}
          onPlus={buyGems}
        />
      )}
      {(state ? topBarCurrencies(state.shop) : [])
        .filter(({ currencyCode }) => section !== 'cases' || currencyCode === 'velno')
        .map(({ currencyCode, iconImage }) => {
          // When this equals `openTopUp`, the item loses its plus, as it would lead to where the
          // player already is.
          const topUp = subcategoryByCurrency[currencyCode];
          return (
            <OverlayCurrencyItem
              key={currencyCode}
              icon={iconImage?.url}
              amount={amounts[currencyCode]}
              onPlus={
                topUp === openTopUp ? undefined : () => cubit.selectCurrencySubcategory(topUp)
              }
            />
          );
        })}
    </>
  );
}
