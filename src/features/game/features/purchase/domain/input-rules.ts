/*
 * Ties each product type that needs a text to its purchase field, its error and its labelled
 * patterns. Every rule has its own label, so a text can be checked against each one separately.
 */
import type { ProductType } from '#game/core/catalogue/product.ts';
import type { PurchaseErrorKey } from '#game/core/purchase/domain/purchase-result.ts';
import type { AppLocalizations } from '#i18n/app-localizations.ts';

export type InputRule = readonly [label: string, pattern: RegExp];

interface ServiceInput {
  /** Where the purchase carries the text. */
  field: 'nickname' | 'familyName' | 'simNumber';
  errorKey: PurchaseErrorKey;
  /**
   * A function, since the labels come from the texts of the language in use.
   */
  rules(texts: AppLocalizations): InputRule[];
}

/** The services that take a text from the player. */
export const serviceInputs: Partial<Record<ProductType, ServiceInput>> = {
  changeGameNickname: {
    field: 'nickname',
    errorKey: 'nicknameInvalid',
    // The first rule is the full format and the others single out parts of it: John_Smith passes
    // all five, while John_Smith2 passes only the length.
    rules: (texts) => [
      [texts.shopInputRuleNameSurnameFormat, /^[A-Z][a-z]+_[A-Z][a-z]+$/],
      [texts.shopInputRuleLatinLetters, /^[A-Za-z_]*$/],
      [texts.shopInputRuleMaxLength(20), /^.{1,20}$/],
      [texts.shopInputRuleUnderscoreSpecial, /^[A-Za-z]*_[A-Za-z]*$/],
      [texts.shopInputRuleNoDigits, /^[^0-9]*$/],
    ],
  },
  changeFamilyName: {
    field: 'familyName',
    errorKey: 'familyNameInvalid',
    // Only the length counts: any characters but line breaks will do.
    rules: (texts) => [[texts.shopInputRuleLengthCharsRange(3, 20), /^.{3,20}$/]],
  },
  uniqueSimCardNumber: {
    field: 'simNumber',
    errorKey: 'simCardInvalid',
    // 042 passes the first two rules and fails the last, while an empty text passes only the
    // first.
    rules: (texts) => [
      [texts.shopInputRuleDigitsOnly, /^\d*$/],
      [texts.shopInputRuleLengthDigitsRange(2, 4), /^\d{2,4}$/],
      [texts.shopInputRuleNotStartWithZero, /^[1-9]/],
    ],
  },
};
