/*
 * Shows the VIP page: the benefits at one side, and at the other the player's status above one
 * button for each duration. The remaining seconds in the loaded shop state decide whether the
 * texts speak of extending or of activating. Each VipButton works out its own price, icon and
 * colour and hands the tap to the shelf. Nothing is bought here directly; the confirmation belongs
 * to the shelf.
 */
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { StringCaseExtension } from '#core/text/string-case-extension.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { iconUrlByCode, type ShopCurrencyEntity } from '#game/core/catalogue/currency.ts';
import { type ProductEntityNew, productIdOf } from '#game/core/catalogue/product.ts';
import { ExtraBadges, ProductDiscountBadge } from '#game/core/catalogue/widgets/badges.tsx';
import { Struck } from '#game/core/catalogue/widgets/struck.tsx';
import { VipBenefits } from '#game/core/catalogue/widgets/vip-benefits.tsx';
import {
  isPurchaseInProgress,
  ProductPurchaseCubit,
} from '#game/features/purchase/presentation/product-purchase-cubit.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import type { ProductPriceEntity } from '#shared/models/product-values.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import type { ShopLoaded } from '../blocs/shop-state.ts';
import styles from './shop-vip-category-grid.module.css';
import { type Shelf, useAppearance } from './use-shelf.ts';

/** What VIP gives, beside the player's status and the durations on sale. */
export function ShopVipCategoryGrid(props: {
  products: readonly ProductEntityNew[];
  shelf: Shelf;
  /**
   * Supplies both the remaining VIP time and the currencies by which the buttons format their
   * prices.
   */
  state: ShopLoaded;
}) {
  const { products, shelf, state } = props;
  const texts = useLocalizations();
  // Less than one whole second counts as ended, so 0.5 shows the inactive texts.
  const isActive = state.vipSeconds >= 1;
  // The formatter is given milliseconds, so 90 seconds go in as 90000.
  const remaining = TimeFormatter.formatVipRemaining(state.vipSeconds * 1000);
  // The remaining time goes into the sentence and also serves as the phrase to be styled within
  // it, so both uses need the very same string. Buttons are keyed by product id, so the ids in the
  // list must differ.
  return (
    <div className={styles.page}>
      <ScrollEdgeFade className={styles.benefits}>
        <AppTextWithBorder className={styles.heading} borderWidth={14} borderOpacity={0.6}>
          {texts.shopVipBenefitsTitle}
        </AppTextWithBorder>
        <VipBenefits />
      </ScrollEdgeFade>
      <div className={styles.offer}>
        <AppImage
          src="assets/images/shop/shop_vip_badge.webp"
          fit="contain"
          className={styles.badge}
        />
        <div className={styles.status}>
          <AppTextWithBorder
            className={isActive ? styles.active : styles.inactive}
            borderWidth={12}
          >
            {isActive ? texts.shopVipActivated : texts.shopVipNotActivated}
          </AppTextWithBorder>
          {isActive && (
            <StyledText patterns={[StyledPattern.phrase(remaining, styles.time)]}>
              {texts.shopVipEndsIn(remaining)}
            </StyledText>
          )}
        </div>
        <p className={isActive ? styles.extend : undefined}>
          {isActive ? texts.shopVipSelectToExtend : texts.shopVipSelectToActivate}
        </p>
        <div className={styles.buttons}>
          {products.map((product) => (
            <VipButton
              key={productIdOf(product)}
              product={product}
              shelf={shelf}
              currencies={state.shop.currencies}
            />
          ))}
        </div>
      </div>
    </div>
  );
}

/**
 * One duration on sale, with its bonus days and label above the button and the discount in the
 * corner.
 */
function VipButton(props: {
  product: ProductEntityNew;
  shelf: Shelf;
  currencies: readonly ShopCurrencyEntity[];
}) {
  const { product, shelf, currencies } = props;
  const { isFree, badgeImage, bonus, discount } = product;
  const texts = useLocalizations();
  // Needed for the tap, which does nothing while a purchase is in progress.
  const purchases = useBloc(ProductPurchaseCubit);
  // Reported as an ordinary card and not as a large offer, so the event carries the amount and the
  // bonus too.
  useAppearance(shelf, product);

  // The decimal part is dropped only for a currency that is in the list and isn't fiat. Real money
  // keeps its decimals, and so does a code that the list doesn't know.
  const amountOf = ({ code, amount }: ProductPriceEntity) =>
    currencies.some((it) => it.code === code && it.type !== 'fiat')
      ? StringCaseExtension.removeDecimalPart(amount)
      : amount;
  // A free product shows the word for free even if it has a price. One that is neither free nor
  // priced gets no price line at all.
  const price = isFree ? texts.freePrice : product.price && amountOf(product.price);
  // Looked up once by the code of the current price and used for the old price too, so both are
  // shown in the same currency.
  const icon = iconUrlByCode(currencies, product.price?.code);
  // Being free comes before having a label: a free product with a badge image still loads
  // shop_vip_button_green.webp, while a paid one with that image gets bright_orange. The value is
  // part of the file name, so a new colour needs a picture of its own.
  const colour = isFree ? 'green' : badgeImage ? 'bright_orange' : 'orange';
  // The state of purchases is read at the moment of the tap, and the shelf is opened only if none
  // is in progress. The tap doesn't call pressed, so no card press is logged for these buttons.
  // The old price appears only beside a current one, and never on a free product.
  return (
    <div className={styles.column}>
      <div className={styles.labels}>
        {bonus?.type === 'add_days' && (
          <span className={styles.days}>
            <AppImage
              src="assets/images/shop/shop_vip_badge_purple.webp"
              fit="fill"
              className={styles.ground}
            />
            {texts.shopVipBonusDays(bonus.value)}
          </span>
        )}
        {badgeImage && (
          <AppImage src={badgeImage.url} fit="contain" alignment="left" className={styles.label} />
        )}
      </div>
      <AppButton
        className={isFree ? styles.free : styles.button}
        background={
          <AppImage
            src={`assets/images/shop/shop_vip_button_${colour}.webp`}
            fit="fill"
            className={styles.ground}
          />
        }
        onPressed={() => isPurchaseInProgress(purchases.state) || shelf.open(product)}
      >
        <AutoSizeText>{inCapitals(product.title, texts)}</AutoSizeText>
        {price && (
          <AutoSizeText>
            <span className={styles.prices}>
              {product.priceOld && !isFree && (
                <>
                  <AppImage
                    src={icon}
                    fit="contain"
                    width={28}
                    height={28}
                    className={styles.old}
                  />
                  <Struck kind="vipPrice">
                    <span className={styles.old}>{amountOf(product.priceOld)}</span>
                  </Struck>
                </>
              )}
              <AppImage src={icon} fit="contain" width={64} height={64} />
              {price}
            </span>
          </AutoSizeText>
        )}
      </AppButton>
      <ExtraBadges
        top={-16}
        right={-16}
        topRight={
          typeof discount === 'number' && <ProductDiscountBadge percent={discount} size={90} />
        }
      />
    </div>
  );
}
