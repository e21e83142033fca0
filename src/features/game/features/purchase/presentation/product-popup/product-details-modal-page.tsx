/*
 * Shows one of two popups, chosen by the shape of the parameters: a shop product to buy, or a
 * stored item to take in some quantity. The shop's popup leaves the purchase to a hook, which
 * supplies the input, its rules, the slots and the state of the button, and it closes when the
 * purchase cubit turns to success. An offer gets a banner, any other product a dialog, and both
 * share the buy button and the selection of bundle items. The storage's popup buys nothing and
 * just pops the chosen number.
 */
import { useEffect, useState } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { holdsSkins } from '#game/core/catalogue/category.ts';
import { priceOldString, saleEndOf } from '#game/core/catalogue/product.ts';
import {
  ExtraBadges,
  ProductBadge,
  ProductCounter,
  ProductDiscountBadge,
  ProductTimer,
} from '#game/core/catalogue/widgets/badges.tsx';
import { CustomOfferBannerView } from '#game/core/catalogue/widgets/custom-offer-banner-view.tsx';
import {
  OfferCtaButton,
  OfferRewardSlot,
  OfferRewardsInfo,
  OfferSaleBadge,
} from '#game/core/catalogue/widgets/offer-parts.tsx';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { PriceButton } from '../price-button.tsx';
import { ProductPurchaseCubit } from '../product-purchase-cubit.ts';
import {
  BundleItems,
  PopupContent,
  ProductPopupImage,
  SlotFacts,
  ValidationRulesInput,
} from './popup-parts.tsx';
import type { ShopProductPopupParams, StorageQuantityPopupParams } from './product-popup-params.ts';
import { ProductTooltipContent } from './product-tooltip-content.tsx';
import { type ProductPurchase, useProductPurchase } from './use-product-purchase.ts';

interface Props<P> {
  params: P;
  /** The storage's popup answers with the quantity to take. */
  pop: Pop<number>;
}

/**
 * The presence of a product key tells the two kinds of parameters apart, so the storage's
 * parameters must not gain one.
 */
export default function ProductDetailsModalPage({
  params,
  pop,
}: Props<ShopProductPopupParams | StorageQuantityPopupParams>) {
  return 'product' in params ? (
    <ShopPopup params={params} pop={pop} />
  ) : (
    <StorageQuantityPopup params={params} pop={pop} />
  );
}

/**
 * The box for the picture by kind of product. Skins are tall and services wide; what has no entry
 * of its own uses other.
 */
const pictureBoxes = {
  transport: { width: 860, height: 860 },
  services: { width: 696, height: 470 },
  skins: { width: 400, height: 800 },
  other: { width: 672, height: 672 },
};

function ShopPopup({ params, pop }: Props<ShopProductPopupParams>) {
  const { product, category, subcategory } = params;
  const texts = useLocalizations();
  // Pops without a number, so nobody waiting for a quantity mistakes it for an answer.
  const close = () => pop();
  // One text serves as the quantity when there are slots and as the typed value when there are
  // rules.
  const { input, setInput, rules, slots, button } = useProductPurchase(params, close);
  const [selected, setSelected] = useSelectedItem();
  // Only the step into success closes the popup; later changes while the status stays there don't
  // pop again.
  useBlocListener(ProductPurchaseCubit, ({ status }, previous) => {
    if (status === 'success' && previous.status !== 'success') close();
  });
  const { counterLimited: counter, badgeImage } = product;
  const items = product.items ?? [];
  // A missing discount counts as 0, for which no badge is shown.
  const discount = product.discount ?? 0;
  const endsAt = saleEndOf(product);

  // Offers leave here with a layout of their own. The hooks stand above, so that both layouts call
  // the same ones.
  if (product.layoutType === 'offer') {
    return (
      <CustomOfferBannerView
        // Without a banner of its own it is the very card that lies below it.
        dim={product.bannerImage ? 'none' : 'overGame'}
        bannerUrl={product.bannerImage?.url}
        imageUrl={product.bannerImage ? undefined : product.backgroundImage?.url}
        availability={counter?.text}
        endsAt={endsAt}
        badge={
          discount > 0 && <OfferSaleBadge text={texts.bannerSuperSaleBadge} percent={discount} />
        }
        cta={<BuyButton {...button} isOffer onClose={close} />}
        onTap={() => setSelected(undefined)}
        onClose={close}
      >
        <div data-bundle>
          <OfferRewardsInfo title={product.title} text={product.description} items={items}>
            {(item, index) => (
              <OfferRewardSlot
                reward={item}
                tooltip={index === selected && <ProductTooltipContent product={item} />}
                onTap={() => setSelected(index === selected ? undefined : index)}
              />
            )}
          </OfferRewardsInfo>
        </div>
      </CustomOfferBannerView>
    );
  }

  // Skins are only part of their category. They get their own picture box and default text, while
  // the rest of the category is treated as accessories.
  const isSkin = category === 'skins_accessories' && holdsSkins(subcategory);
  const kind = category === 'transport' || category === 'services' ? category : 'other';
  // Services skip the product image and use the background. Other kinds fall back to it only when
  // they have no image, and without either the dialog has no picture.
  const picture = (kind === 'services' ? null : product.productImage) ?? product.backgroundImage;
  // A description of mere spaces counts as none. Each default below fills only a gap, so their
  // order matters: a skin takes the skin text first, and the accessory text, which would also
  // match its category, no longer applies.
  let description = product.description?.trim() ? product.description : undefined;
  if (category === 'transport') description ??= texts.shopDefaultDescriptionTransport;
  if (isSkin) description ??= texts.shopDefaultDescriptionSkin;
  if (category === 'skins_accessories') description ??= texts.shopDefaultDescriptionAccessory;

  // Slots take the place of both the description and the bundle's items. Their quantity field is
  // locked only for business slots, while they load or once the limit is reached.
  return (
    <AppDialogImage
      dim="overUi"
      onClose={close}
      image={
        picture && (
          <ProductPopupImage
            rarity={product.rarity}
            src={picture.url}
            {...pictureBoxes[isSkin ? 'skins' : kind]}
          />
        )
      }
      priceSlot={<BuyButton {...button} onClose={close} />}
      badges={
        <ExtraBadges
          top={32}
          left={-16}
          right={16}
          bottom={120}
          topLeft={
            <>
              {endsAt !== undefined && <ProductTimer endsAt={endsAt} />}
              {counter && <ProductCounter text={counter.text} />}
              {badgeImage && <ProductBadge url={badgeImage.url} />}
            </>
          }
          bottomRight={discount > 0 && <ProductDiscountBadge percent={discount} />}
        />
      }
    >
      <PopupContent
        title={product.title}
        rarity={product.rarity}
        description={slots ? undefined : description}
      >
        {slots && <SlotFacts slots={slots} />}
        {slots && (
          <QuantityInput
            value={input}
            onChanged={setInput}
            max={slots.maxQuantity}
            enabled={!slots.isBusiness || !(slots.isLoading || slots.isAtLimit)}
          />
        )}
        {rules && (
          <ValidationRulesInput
            name={product.title}
            rules={rules}
            value={input}
            onChanged={setInput}
          />
        )}
        {!slots && items.length > 0 && (
          <BundleItems items={items} selected={selected} onSelect={setSelected} />
        )}
      </PopupContent>
    </AppDialogImage>
  );
}

/** The bundle's item whose tooltip is open, until a tap elsewhere. */
function useSelectedItem() {
  const [selected, setSelected] = useState<number>();
  // Listens in the capture phase, and so hears of a click even when a handler further down stops
  // it.
  useEffect(() => {
    const onClick = ({ target }: MouseEvent) => {
      // The click may land on a picture within the button, so the search goes up from there. Taps
      // on items are left to their own handlers: if the selection were cleared here first, a
      // second tap on the open item could open it again.
      const isOnItem = target instanceof Element && target.closest('[data-bundle] button');
      if (!isOnItem) setSelected(undefined);
    };
    document.addEventListener('click', onClick, true);
    return () => document.removeEventListener('click', onClick, true);
  }, []);
  // The const assertion keeps this a pair; otherwise it would widen to an array of either type.
  return [selected, setSelected] as const;
}

type BuyButtonProps = ProductPurchase['button'] & { isOffer?: boolean; onClose: () => void };

/**
 * When the product is sold out, the button closes the popup instead of buying, in both layouts.
 */
function BuyButton({ chosen, isOffer, ...button }: BuyButtonProps) {
  const { shopPurchaseCloseButton: close } = useLocalizations();
  if (button.isSoldOut) {
    return isOffer ? (
      <OfferCtaButton label={close} onPressed={button.onClose} />
    ) : (
      <PriceButton price={close} onPressed={button.onClose} />
    );
  }
  const prices = {
    price: button.priceText,
    oldPrice: priceOldString(chosen),
    onPressed: button.press,
  };
  if (isOffer)
    return <OfferCtaButton {...prices} isFree={chosen.isFree} isEnabled={button.isActive} />;
  // Colour and activity are separate: a price beyond the wallet turns red, but whether the button
  // reacts is up to isActive alone.
  return (
    <PriceButton
      {...prices}
      priceImageUrl={button.priceImageUrl}
      type={chosen.isFree ? 'green' : 'gold'}
      color={button.isAffordable ? undefined : 'var(--color-text-red)'}
      active={button.isActive}
    />
  );
}

function StorageQuantityPopup({ params, pop }: Props<StorageQuantityPopupParams>) {
  const { item, maxQuantity } = params;
  const { storageTakeAction } = useLocalizations();
  // Starts at one, so that a single item can be taken without typing.
  const [input, setInput] = useState('1');
  // Empty or unreadable input becomes 0, and the button then does nothing: '3' pops 3, while ''
  // leaves the popup open.
  const quantity = parseInteger(input) ?? 0;
  const picture = item.productImage ?? item.backgroundImage;
  // Closing pops no number, which tells the caller that nothing is to be taken.
  return (
    <AppDialogImage
      dim="overUi"
      onClose={() => pop()}
      image={<ProductPopupImage rarity={item.rarity} src={picture?.url} {...pictureBoxes.other} />}
      priceSlot={
        <DialogActionButton dialogStyle="green" onPressed={() => quantity > 0 && pop(quantity)}>
          {storageTakeAction}
        </DialogActionButton>
      }
    >
      <PopupContent title={item.title} rarity={item.rarity} description={item.description}>
        <QuantityInput value={input} onChanged={setInput} max={maxQuantity} />
      </PopupContent>
    </AppDialogImage>
  );
}
