/*
 * Builds the limits, picture and discount badges of a product in the measures of a card or a tile,
 * leaving a falsy value where there is nothing to show.
 */
import { type ProductEntityNew, saleEndOf } from '#game/core/catalogue/product.ts';
import {
  ProductBadge,
  ProductCounter,
  ProductDiscountBadge,
  ProductTimer,
} from '#game/core/catalogue/widgets/badges.tsx';

/** The badges that a product has, for a card to put into its corners. */
export function badgesOf(product: ProductEntityNew, size: 'card' | 'tile') {
  const { counterLimited, badgeImage, discount } = product;
  const isCard = size === 'card';
  const endsAt = saleEndOf(product);
  // The discount is compared with 0 because a bare `discount && …` would yield the number 0, which
  // React draws as text.
  return {
    limits: (endsAt || counterLimited) && (
      <>
        {endsAt && <ProductTimer endsAt={endsAt} />}
        {counterLimited && <ProductCounter text={counterLimited.text} width={isCard ? 216 : 168} />}
      </>
    ),
    picture: badgeImage && <ProductBadge url={badgeImage.url} height={isCard ? 72 : 56} />,
    discount: typeof discount === 'number' && discount > 0 && (
      <ProductDiscountBadge percent={discount} size={isCard ? 144 : 104} />
    ),
  };
}
