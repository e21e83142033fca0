/*
 * Gives the cards of a category page one object to report to, which logs what they show and turns
 * a tap into one of three ways to buy. Most products go to a details page, VIP to a confirmation,
 * and the coin packs straight to the purchase. The first two check the balance beforehand and
 * offer a top-up if it falls short. Questions are opened through ask, which closes them when the
 * shop no longer sells the products as shown. After waiting, the code checks that the page is
 * still shown before it goes on.
 */
import { dequal } from 'dequal';
import { useEffect, useMemo, useState } from 'react';
import { merge, startWith } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { AppRoute, ArgsOf } from '#core/routing/app-route.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { allProductsOf, type CategoryType } from '#game/core/catalogue/category.ts';
import {
  type CurrencyCode,
  currencyCodeOf,
  subcategoryByCurrency,
  titleByCode,
  treasureByCurrency,
} from '#game/core/catalogue/currency.ts';
import {
  bonusOf,
  type ProductEntityNew,
  priceString,
  productIdOf,
  productTypeOf,
} from '#game/core/catalogue/product.ts';
import { currencyIconUrlOf, purchaseRouteFor, type ShopEntity } from '#game/core/catalogue/shop.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { ProductPurchaseCubit } from '#game/features/purchase/presentation/product-purchase-cubit.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { amountAsNumber } from '#shared/models/product-values.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { knownCoins, loadedOf, type ShopLoaded } from '../blocs/shop-state.ts';
import { whenIdle } from '../when-idle.ts';

/** What the cards of one category page tell it. */
export interface Shelf {
  /** Reported once for each product. A large offer says nothing of amount and bonus. */
  appeared(product: ProductEntityNew, isOffer?: boolean): void;
  /** The card itself was tapped, and so has been seen. */
  pressed(product: ProductEntityNew): void;
  /** The way to buying it, one at a time. */
  open(product: ProductEntityNew, variants?: readonly ProductEntityNew[]): void;
}

const source = 'ScreenShopMain';

/**
 * Compares by value, since a later shop state may hold other objects for the same product. A
 * product shown at 500 and now listed at 400 fails the test, as does one that is gone from all
 * categories.
 */
const isSoldAsShown = (shop: ShopEntity, product: ProductEntityNew) =>
  shop.categories
    .flatMap(allProductsOf)
    .some(
      (it) =>
        productIdOf(it) === productIdOf(product) &&
        it.isFree === product.isFree &&
        dequal(it.price, product.price),
    );

/**
 * The result stays the same object until the category, the subcategory or the texts change, which
 * matters because the memoised cards and the effect in useAppearance depend on it.
 */
export function useShelf(category: CategoryType | undefined, subcategory: string): Shelf {
  const texts = useLocalizations();
  const read = useReadBloc();
  // The state keeps the first value for as long as the component lives, so page is a stable
  // dependency and seenIds outlasts a rebuilt shelf. A product already reported isn't reported
  // again after a change of subcategory.
  const [page] = useState({ ...usePageSteps(), seenIds: new Set<string>() });

  return useMemo(() => {
    const analytics = getIt.get(AnalyticsInteractor);
    const cubit = read(ShopCubit);
    const tellUnavailable = () =>
      read(ActionLabelCubit).showFromLauncher(5, 'info', texts.shopPurchaseUnavailable);

    /** Opens a question about products, which ends unanswered with the prices that it tells. */
    async function ask<A extends object>(
      products: readonly ProductEntityNew[],
      route: AppRoute<A>,
      ...args: ArgsOf<A>
    ) {
      const question = page.router.open(route, ...args);
      const { router, answer } = question;
      const purchases = read(ProductPurchaseCubit);
      // The starting value makes the check run at once, which catches a shop that changed while
      // the balance was being looked up, before the question was open.
      const changes = merge(cubit.stream, purchases.stream).pipe(startWith(undefined));
      const ending = changes.subscribe(() => {
        // Without a loaded shop there is nothing to compare with, so the question stays open.
        const shop = loadedOf(cubit.state)?.shop;
        // A payment that has begun needs the page where it was asked for.
        if (!shop || purchases.state.pendingSku) return;
        // One changed product is enough to end the question, so with variants a new price on any
        // of them closes it.
        if (products.every((it) => isSoldAsShown(shop, it))) return;
        // Together with what it asks in its turn.
        while (router.stack.includes(question)) router.pop();
      });
      const result = await answer.promise;
      // The watching must stop with the answer, or it would go on for a question that is closed.
      ending.unsubscribe();
      return result;
    }

    /** The game's currency of which the player has too little. What nobody knows isn't checked. */
    async function lackedFor(state: ShopLoaded, product: ProductEntityNew, reals = Infinity) {
      // The balance matters only for a price in a currency of the game that is paid internally. In
      // the other cases the result is undefined, which callers read as nothing lacking.
      const currency = currencyCodeOf(product.price?.code);
      if (!currency || product.isFree || purchaseRouteFor(state.shop, product) !== 'internal') {
        return;
      }
      if (read(ProductPurchaseCubit).mayBeSold(product)) return;
      const wallet = read(PlayerBalanceCubit);
      // For rsoft the caller's own figure counts, and its default of Infinity means that no lack
      // is found. Otherwise the coins known already are taken, then the awaited balances, and
      // Infinity if those give nothing.
      const balance =
        currency === 'rsoft'
          ? reals
          : (knownCoins(wallet.state, state) ?? (await wallet.knownBalances())?.vc ?? Infinity);
      // A balance equal to the price is enough: at a price of 500 a player with 500 passes, and
      // one with 499 gets the currency back.
      return amountAsNumber(product.price) > balance ? currency : undefined;
    }

    // The price's code gives the name and the icon, while the currency itself picks the picture
    // and the subcategory to go to.
    async function offerTopUp({ shop }: ShopLoaded, product: ProductEntityNew, of: CurrencyCode) {
      const code = product.price?.code ?? '';
      const isAccepted = await ask([product], purchaseRoutes.insufficientFunds, {
        currencyName: titleByCode(shop.currencies, code) ?? code,
        currencyIconUrl: currencyIconUrlOf(shop, code) ?? '',
        price: priceString(product),
        treasureImage: treasureByCurrency[of],
      });
      // The player may have left the page during the question, and then a change of subcategory
      // would come out of place.
      if (isAccepted && page.isShown()) cubit.selectCurrencySubcategory(subcategoryByCurrency[of]);
    }

    // Runs its checks from the most specific to the general: the family name rule, then the
    // balance, then the details. Each wait is followed by a look at whether the page is still
    // shown.
    async function openDetails(
      state: ShopLoaded,
      product: ProductEntityNew,
      variants?: readonly ProductEntityNew[],
    ) {
      if (productTypeOf(product) === 'changeFamilyName') {
        const canChange = await cubit.canChangeFamilyName();
        if (!page.isShown()) return;
        const refusal = texts.shopPurchaseErrorCantChangeFamilyName;
        if (!canChange) return read(ActionLabelCubit).showFromLauncher(5, 'warning', refusal);
      }
      // No figure for rsoft is given, so a price in it isn't checked at this point.
      const lacked = await lackedFor(state, product);
      if (!page.isShown()) return;
      if (lacked) return offerTopUp(state, product, lacked);
      // Logged after the checks, so a refusal or an offered top-up doesn't count as opened
      // details.
      analytics.logEvent(AnalyticsEventType.pressPreviewButton, {
        item_id: productIdOf(product),
        item_name: product.title,
        button_name: 'open_details',
        source,
      });
      // All variants are watched for changes, not just the tapped one. A missing category becomes
      // an empty string, which is in none of the listed ones, so checkSoldOut is then false.
      await ask(variants ?? [product], purchaseRoutes.productDetails, {
        params: {
          product,
          purchaseRoute: purchaseRouteFor(state.shop, product),
          category,
          subcategory,
          checkSoldOut: ['transport', 'skins_accessories', 'offers'].includes(category ?? ''),
          variants,
        },
      });
    }

    // Asks no question and checks no balance. A product without a string as its storeItemId is
    // passed over silently.
    async function buyAtOnce({ shop }: ShopLoaded, product: ProductEntityNew) {
      if (typeof product.storeItemId !== 'string') return;
      const route = purchaseRouteFor(shop, product);
      if (route === 'unavailable') return tellUnavailable();
      analytics.logEvent(AnalyticsEventType.pressButtonBuy, {
        product_id: product.storeItemId,
        item_name: product.title,
        source,
      });
      await read(ProductPurchaseCubit).buyProduct(product, route);
    }

    // The route is settled first, so an unavailable product is refused before the balance is
    // looked at or anything is asked.
    async function confirmVip(state: ShopLoaded, product: ProductEntityNew) {
      const route = purchaseRouteFor(state.shop, product);
      if (route === 'unavailable') return tellUnavailable();
      // Unlike in openDetails, the soft balance is passed on, so a price in rsoft is checked as
      // well.
      const lacked = await lackedFor(state, product, state.softBalance);
      if (!page.isShown()) return;
      if (lacked) {
        analytics.logEvent(AnalyticsEventType.checkBalanceWindow);
        return offerTopUp(state, product, lacked);
      }
      const isConfirmed = await ask([product], purchaseRoutes.confirmation, {
        title: texts.shopConfirmTitle,
        description: texts.shopConfirmVip(product.title),
        priceString: product.isFree ? texts.freePrice : priceString(product),
        priceImageUrl: currencyIconUrlOf(state.shop, product.price?.code),
      });
      // The purchase needs both the player's yes and a page that is still shown; a question that
      // was closed for changed prices ends without a yes.
      if (isConfirmed && page.isShown())
        await read(ProductPurchaseCubit).buyProduct(product, route);
    }

    const isCoinShelf = category === 'currencies' && subcategory === 'vc';
    // VIP is decided first, then the coin shelf, and all else opens details. The variants reach
    // openDetails alone, as the other two take no such parameter.
    const lead = category === 'vip' ? confirmVip : isCoinShelf ? buyAtOnce : openDetails;

    return {
      appeared(product, isOffer) {
        const id = productIdOf(product);
        if (page.seenIds.has(id)) return;
        // Marked before logging, and by id, so the same product in a new object or on another card
        // stays silent.
        page.seenIds.add(id);
        // In the event the title of a bonus item comes before its value, and a product without a
        // bonus leaves both bonus fields undefined.
        const bonus = bonusOf(product);
        analytics.logEvent(AnalyticsEventType.cardAppears, {
          sku_id: id,
          item_name: product.title,
          item_id: product.code,
          price: product.price?.amount,
          sale: product.discount ?? undefined,
          timer: product.timeLimited?.endTime,
          ...(!isOffer && {
            amount_resources: product.quantity ?? undefined,
            bonus: bonus && (bonus.itemTitle ?? String(bonus.value)),
            bonus_type: bonus?.type,
          }),
        });
      },

      pressed(product) {
        cubit.forgetHints();
        analytics.logEvent(AnalyticsEventType.pressCard, {
          product_id: productIdOf(product),
          item_name: product.title,
          source,
        });
        // Only a product that carries the new badge and has a store id is marked, so other taps
        // cause no such call.
        if (product.storeItemId && product.hasNewBadge) cubit.markItemSeen(product.storeItemId);
      },

      open(product, variants) {
        // The state is read at the tap and not when the shelf was made, so prices and balances are
        // current. Before the shop has loaded a tap does nothing.
        const state = loadedOf(cubit.state);
        if (state) page.run(() => lead(state, product, variants));
      },
    };
  }, [category, subcategory, texts, read, page]);
}

/**
 * Waits for an idle moment so that the reports don't hold up the drawing of cards. A new product
 * object or a new shelf runs the effect again, and the ids seen on the page keep that from logging
 * twice. The void matters, as an effect may return nothing but a cleanup function.
 */
export function useAppearance(shelf: Shelf, product: ProductEntityNew, isOffer?: boolean): void {
  useEffect(() => void whenIdle(() => shelf.appeared(product, isOffer)), [shelf, product, isOffer]);
}
