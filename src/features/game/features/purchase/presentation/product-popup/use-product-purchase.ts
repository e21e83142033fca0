/*
 * Holds the input of a product's popup and derives from it the variant, quantity, price and limits
 * that the popup shows. A press runs either the purchase or the offer to top up. The purchase
 * passes through the slot count, the input rules, the service check and, for services, a
 * confirmation page before the cubit gets the order. These steps wait for answers, so the popup
 * may be gone when one arrives; isShown() is asked again before the flow goes on.
 */
import { useEffect, useState } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import {
  currencyCodeOf,
  subcategoryByCurrency,
  titleByCode,
  treasureByCurrency,
} from '#game/core/catalogue/currency.ts';
import { getOption, type ProductType, productTypeOf } from '#game/core/catalogue/product.ts';
import { currencyIconUrlOf, getProducts } from '#game/core/catalogue/shop.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import type { PurchaseErrorKey } from '#game/core/purchase/domain/purchase-result.ts';
import { ShopCubit } from '#game/features/shop/presentation/blocs/shop-cubit.ts';
import { knownCoins, loadedOf } from '#game/features/shop/presentation/blocs/shop-state.ts';
import { ItemMoveCategory } from '#game/features/storage/domain/item-move.ts';
import { serviceInputs } from '../../domain/input-rules.ts';
import { canAfford, totalPriceText } from '../../domain/total-price.ts';
import { purchaseRoutes } from '../../routes.ts';
import { ProductPurchaseCubit } from '../product-purchase-cubit.ts';
import { PurchaseMessageBuilder } from '../purchase-message-builder.ts';
import type { ShopProductPopupParams } from './product-popup-params.ts';

/**
 * Caps the quantity offered in the popup and is checked again in buy() against a fresh count.
 */
export const businessSlotLimit = 2;
const carSlotsAtOnce = 50;
const slotCountDelay = 3000;

/**
 * A type that isn't listed here has no slot type, which turns off the slot count, the starting
 * input of 1 and the quantity.
 */
const slotTypes: Partial<Record<ProductType, 'auto' | 'business'>> = {
  additionalCarSlot: 'auto',
  additionalBusinessSlot: 'business',
};

/** What the player has chosen in a product's popup, and what its button does with that. */
export function useProductPurchase(params: ShopProductPopupParams, close: () => void) {
  const { product, purchaseRoute: route, category, subcategory } = params;
  const texts = useLocalizations();
  const read = useReadBloc();
  const purchase = useBloc(ProductPurchaseCubit);
  const analytics = getIt.get(AnalyticsInteractor);
  const { router, isShown, run } = usePageSteps();
  const shop = useBlocState(ShopCubit, loadedOf);
  const velnoCoins = knownCoins(useBlocState(PlayerBalanceCubit), shop);

  const type = productTypeOf(product);
  const slotType = slotTypes[type];
  const service = serviceInputs[type];
  const rules = service?.rules(texts);
  const [input, setInput] = useState(slotType ? '1' : '');
  // Some keyboards add a blank behind a word.
  const text = input.trim();
  // For a slot product loading begins as true, so a business slot can't be bought before the first
  // count is in.
  const [slots, setSlots] = useState<{ isLoading: boolean; owned?: number }>({
    isLoading: !!slotType,
  });

  // The first count is asked for after three seconds. Closing the popup earlier clears the timer,
  // and the request is never sent.
  useEffect(() => {
    if (!slotType) return;
    const timer = setTimeout(async () => {
      setSlots({ isLoading: false, owned: await purchase.getOwnedSlotsCount(slotType) });
    }, slotCountDelay);
    return () => clearTimeout(timer);
  }, [purchase, slotType]);

  // The variant decides price and sku; texts, rules and stock stay the product's.
  const chosen =
    params.variants?.find((it) => getOption(it, 'phone_len') === String(text.length)) ?? product;
  // A text of six characters picks the variant whose phone_len is "6"; when no variant fits, these
  // values come from the product itself.
  const { storeItemId, price, isFree } = chosen;
  // The first test matters for a product without a store item id: two undefined values would
  // otherwise count as a match.
  const isPending = useBlocState(ProductPurchaseCubit, ({ pendingSku }) =>
    Boolean(pendingSku && pendingSku === storeItemId),
  );

  // A payment provider sells one at a time.
  const isCounted = slotType && route !== 'fiat';
  // An input that parseInteger can't read counts as 1, so the price still has a quantity to work
  // with.
  const quantity = isCounted ? (parseInteger(input) ?? 1) : 1;
  const owned = slots.owned ?? 0;
  const isBusiness = slotType === 'business';
  // With one business slot owned, 2 - 1 leaves one to buy; with three owned, the result is held at
  // 0 instead of -1.
  const maxQuantity = isBusiness ? Math.max(businessSlotLimit - owned, 0) : carSlotsAtOnce;
  const isAtLimit = isBusiness && !slots.isLoading && maxQuantity === 0;
  // Loading locks business slots alone, because their limit depends on the count. Car slots have a
  // fixed maximum per purchase.
  const isLocked = isPending || isAtLimit || (isBusiness && slots.isLoading);

  const priceText = isFree ? texts.freePrice : totalPriceText(price, quantity);
  const priceImageUrl = shop && currencyIconUrlOf(shop.shop, price?.code);
  // Balances matter on the internal route only. A free product, or a shop that hasn't loaded, also
  // passes, so the player isn't sent to the top-up offer without known balances.
  const isAffordable =
    route !== 'internal' ||
    isFree ||
    !shop ||
    canAfford(price, quantity, { ...shop, velnoCoins }) ||
    purchase.mayBeSold(chosen);
  const onShelf =
    shop && params.checkSoldOut
      ? getProducts(shop.shop, shop.navigation.categoryCode, shop.navigation.subCategoryCode)
      : [];
  // A product that isn't found on the shelf, or has no counter, leaves this undefined; the button
  // then reads it as one left, which is not sold out.
  const stock = onShelf.find((it) => it.storeItemId === product.storeItemId)?.counterLimited;

  function refuse(key: PurchaseErrorKey) {
    const text = PurchaseMessageBuilder.buildErrorMessage(key, texts);
    read(ActionLabelCubit).showFromLauncher(5, 'warning', text);
  }

  async function buy() {
    if (!storeItemId || (slotType && !text)) return;
    if (slotType) {
      setSlots((known) => ({ ...known, isLoading: true }));
      // The count shown in the popup may be old by now, so it is taken again before the order.
      const owned = await purchase.getOwnedSlotsCount(slotType);
      if (!isShown()) return;
      setSlots({ isLoading: false, owned });
      // An unknown count stops a business slot, since the limit can't be checked. With one owned
      // and two wanted, 1 + 2 is over 2 and is refused.
      if (isBusiness) {
        if (owned === undefined) return refuse('generic');
        if (owned + quantity > businessSlotLimit) return refuse('slotsMax');
      }
    }
    // Logged ahead of the input rules, so a press with a badly formed text counts as well.
    analytics.logEvent(AnalyticsEventType.pressButtonBuy, {
      product_id: storeItemId,
      item_name: chosen.title,
      source: 'ScreenShopMain',
    });
    // A service needs a text that matches all of its patterns; an empty one is refused even if
    // there are no patterns.
    if (service && !(text && rules?.every(([, pattern]) => pattern.test(text)))) {
      return refuse(service.errorKey);
    }

    const validation = await purchase.validateService(product, text);
    if (!isShown()) return;
    // A failure without an error key ends the purchase without a label from here.
    if (validation.kind === 'failure' && validation.errorKey) refuse(validation.errorKey);
    if (validation.kind !== 'success') return;

    if (category === 'services' && type !== 'unknown') {
      const isConfirmed = await router.push(purchaseRoutes.confirmation, {
        title: texts.shopConfirmTitle,
        description: {
          uniqueSimCardNumber: texts.shopConfirmSimCard(text),
          changeGameNickname: texts.shopConfirmNickname(text),
          changeFamilyName: texts.shopConfirmFamilyName(text),
          changeGameGender: texts.shopConfirmGender,
          additionalCarSlot: texts.shopConfirmCarSlot(quantity),
          additionalBusinessSlot: texts.shopConfirmBusinessSlot(quantity),
        }[type],
        priceString: priceText,
        priceImageUrl,
      });
      // Closing the confirmation answers false, which ends the flow before anything is ordered.
      if (!isConfirmed || !isShown()) return;
    }

    // Without a category no storage move is passed, and the cubit then skips its check for room.
    // The move's quantity is what the product contains, while purchaseQuantity is how many times
    // it is bought.
    await purchase.buyProduct(chosen, route, {
      extra: text ? { ...(service && { [service.field]: text }) } : undefined,
      inventoryItemToValidate: category && {
        category: ItemMoveCategory.fromCategoryType(category, subcategory),
        clientObjectId: chosen.clientObjectId,
        ignoreSlotLimit: chosen.ignoreSlotLimit,
        quantity: chosen.quantity ?? 1,
      },
      purchaseQuantity: quantity,
      userInputValue: text || undefined,
    });
  }

  // A price whose currency has no known code can't be topped up here, so the press ends without a
  // page.
  async function offerTopUp() {
    const currency = currencyCodeOf(price?.code);
    if (!price || !currency) return;
    analytics.logEvent(AnalyticsEventType.checkBalanceWindow);
    const wantsTopUp = await router.push(purchaseRoutes.insufficientFunds, {
      currencyName: titleByCode(shop?.shop.currencies ?? [], price.code) ?? price.code,
      currencyIconUrl: priceImageUrl ?? '',
      price: priceText,
      treasureImage: treasureByCurrency[currency],
    });
    if (!wantsTopUp || !isShown()) return;
    // The popup closes first, then the shop behind it turns to the section that sells the
    // currency.
    close();
    read(ShopCubit).selectCurrencySubcategory(subcategoryByCurrency[currency]);
  }

  // An unavailable route is answered with a label although isActive is false, so the press still
  // tells the player why nothing happens.
  function press() {
    if (isLocked) return;
    if (route !== 'unavailable') run(isAffordable ? buy : offerTopUp);
    else read(ActionLabelCubit).showFromLauncher(5, 'info', texts.shopPurchaseUnavailable);
  }

  return {
    input,
    setInput,
    rules,
    slots: slotType && {
      isBusiness,
      isLoading: slots.isLoading,
      isAtLimit,
      owned,
      maxQuantity: isCounted ? maxQuantity : Math.min(maxQuantity, 1),
    },
    button: {
      chosen,
      priceText,
      priceImageUrl,
      isAffordable,
      isSoldOut: (stock?.left ?? 1) < 1,
      isActive: route !== 'unavailable' && !isLocked,
      press,
    },
  };
}

export type ProductPurchase = ReturnType<typeof useProductPurchase>;
