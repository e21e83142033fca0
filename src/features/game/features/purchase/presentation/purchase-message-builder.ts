/*
 * Turns the end of a purchase into words for the player. An error key is looked up in a table,
 * while a success is worded by successMessage according to the shop category, with services passed
 * on to serviceMessage. buildSuccessMessage then adds the notice about delayed credit. Apostrophes
 * act as marks only in messages with a highlight, so inserted values that may contain them are
 * protected there.
 */
import { StringCaseExtension } from '#core/text/string-case-extension.ts';
import type { CategoryType } from '#game/core/catalogue/category.ts';
import { productTypeOf } from '#game/core/catalogue/product.ts';
import type { PurchaseErrorKey } from '#game/core/purchase/domain/purchase-result.ts';
import { type AppLocalizations, singleApostrophes } from '#i18n/app-localizations.ts';
import { LiteralValue } from '#shared/widgets/text/literal-value.ts';
import type { ProductPurchaseState } from './product-purchase-cubit.ts';

/**
 * Typed lookups by PurchaseErrorKey rely on an entry for each key. A cancellation reads the same
 * as a generic error.
 */
const errorMessages = {
  network: 'networkErrorMessageConnection',
  generic: 'shopPurchaseErrorGeneric',
  cancelled: 'shopPurchaseErrorGeneric',
  slotsMax: 'shopPurchaseErrorSlotsMax',
  purchaseInProgress: 'shopPurchaseErrorPurchaseInProgress',
  nicknameInvalid: 'shopPurchaseErrorNicknameInvalid',
  familyNameInvalid: 'shopPurchaseErrorFamilyNameInvalid',
  cantChangeFamilyName: 'shopPurchaseErrorCantChangeFamilyName',
  simCardInvalid: 'shopPurchaseErrorSimCardInvalid',
  skuNotFound: 'shopPurchaseErrorSkuNotFound',
  insufficientFunds: 'shopPurchaseErrorInsufficientFunds',
} as const;

/** Where in the shop the player stands. */
interface Place {
  category?: CategoryType;
  subcategory?: string;
  /** Of the price's currency. */
  currencyTitle?: string;
}

export interface PurchaseMessage {
  text: string;
  /** How what stands between apostrophes is set off. */
  highlight?: 'accent' | 'bold';
}

/** What the player reads when a purchase has ended. */
export const PurchaseMessageBuilder = {
  buildErrorMessage: (key: PurchaseErrorKey | undefined, texts: AppLocalizations): string =>
    texts[errorMessages[key ?? 'generic']],

  buildSuccessMessage(
    state: ProductPurchaseState,
    place: Place,
    texts: AppLocalizations,
  ): PurchaseMessage {
    const { text, highlight } = successMessage(state, place, texts);
    // The leading blank belongs to the notice, so a message without one gets no trailing blank.
    const notice =
      state.purchaseProvider === 'google' ? ` ${texts.shopPurchaseGooglePlayDelayNotice}` : '';
    if (!highlight) return { text: text + notice };
    // The notice is joined on after singleApostrophes has run and is protected separately, so an
    // apostrophe in its wording does not open or close a highlight.
    return { text: singleApostrophes(text) + LiteralValue.protect(notice), highlight };
  },
};

const accent = (text: string): PurchaseMessage => ({ text, highlight: 'accent' });

function successMessage(
  state: ProductPurchaseState,
  { category, subcategory, currencyTitle = '' }: Place,
  texts: AppLocalizations,
): PurchaseMessage {
  const { product, grantDestination } = state;
  const title = product?.title ?? '';
  switch (category) {
    case 'currencies': {
      const quantity = String(product?.quantity ?? '');
      // A missing subcategory also counts as Velno Coins; only 'rs' leads to the message that
      // names a price.
      if (subcategory !== 'rs') {
        return accent(texts.shopPurchaseSuccessVelnoCoins(quantity, 'Velno Coins'));
      }
      const amount = StringCaseExtension.removeDecimalPart(product?.price?.amount ?? '');
      const currency = LiteralValue.protect(currencyTitle);
      return accent(texts.shopPurchaseSuccessReals(quantity, amount, currency));
    }
    case 'offers':
      // A title such as Rock'n'roll would otherwise break up the highlight around it.
      return accent(texts.shopPurchaseSuccessOffer(LiteralValue.protect(title)));
    case 'transport':
      // These texts carry no highlight, so the title goes in unprotected.
      return grantDestination === 'storage'
        ? { text: texts.shopPurchaseSuccessTransportStorage(title) }
        : { text: texts.shopPurchaseSuccessTransportInventory(title) };
    case 'skins_accessories': {
      // The table holds uncalled functions, and the title is filled in after the choice. Without a
      // grant destination the wording names no place.
      const message = {
        inventory: texts.shopPurchaseSuccessSkinsAccessoriesInventory,
        storage: texts.shopPurchaseSuccessSkinsAccessoriesStorage,
        none: texts.shopPurchaseSuccessSkinsAccessories,
      }[grantDestination ?? 'none'];
      return { text: message(title) };
    }
    case 'vip':
      return { text: texts.shopPurchaseSuccessVip(LiteralValue.protect(title)), highlight: 'bold' };
    case 'services':
      return serviceMessage(state, texts);
    default:
      return { text: texts.shopPurchaseSuccessDefault };
  }
}

/**
 * Builds every message first and then picks one by product type, so the input falls back to an
 * empty string even for services that take none. Without a product the default text is used.
 */
function serviceMessage(
  { product, userInputValue: input = '' }: ProductPurchaseState,
  texts: AppLocalizations,
): PurchaseMessage {
  return {
    uniqueSimCardNumber: accent(texts.shopPurchaseSuccessSimCard(input)),
    changeGameNickname: { text: texts.shopPurchaseSuccessNickname(input) },
    changeFamilyName: { text: texts.shopPurchaseSuccessFamilyName(input) },
    changeGameGender: accent(texts.shopPurchaseSuccessGender),
    additionalCarSlot: { text: texts.shopPurchaseSuccessCarSlot },
    additionalBusinessSlot: { text: texts.shopPurchaseSuccessBusinessSlot },
    unknown: { text: texts.shopPurchaseSuccessDefault },
  }[product ? productTypeOf(product) : 'unknown'];
}
